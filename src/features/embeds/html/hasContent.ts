/** Whether cleaned HTML still has anything to show: words, pictures, frames, or a place that a known script fills. */
export function hasContent(html: string): boolean {
  if (/<(?:iframe|img|video|audio|svg|script)\b/.test(html)) return true
  const words = html.replace(/<style>[\s\S]*?<\/style>/g, '').replace(/<[^>]*>|&nbsp;/g, '')
  return words.trim() !== ''
}
