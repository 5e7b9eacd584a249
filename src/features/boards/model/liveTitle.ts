/** "EN VIVO | Avanza la remoción": the mark of a live report, and its headline. */
export function splitLiveTitle(title: string): { mark: string; headline: string } {
  const [, mark = '', headline = title.trim()] = /^\s*(en vivo\s*\|)\s*(.+)$/is.exec(title) ?? []
  return { mark: mark.trim(), headline }
}
