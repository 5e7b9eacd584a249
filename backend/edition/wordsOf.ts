const signs: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', nbsp: ' ' }

/** What a person reads of a piece of HTML. */
export function wordsOf(html: string): string {
  return html
    .replace(/<\/(?:p|li|h\d)>|<br\s*\/?>/g, ' ')
    .replace(/<[^>]*>/g, '')
    .replace(/&(\w+);/g, (whole, name) => signs[name] ?? whole)
    .replace(/\s+/g, ' ')
    .trim()
}
