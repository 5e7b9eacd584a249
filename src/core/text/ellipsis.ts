/** At most `limit` characters and an ellipsis. A sign of two halves, such as an emoji, is never cut in two. */
export function truncateWithEllipsis(text: string, limit: number): string {
  const trimmed = text.trim()
  if (trimmed.length <= limit) return trimmed
  return `${trimmed.slice(0, limit).replace(/[\uD800-\uDBFF]$/, '')}…`
}
