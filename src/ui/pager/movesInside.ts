/** Something between the two still scrolls that way by itself. */
export function movesInside(from: Element, room: Element, distance: number) {
  for (let at: Element | null = from; at && at !== room; at = at.parentElement) {
    const rest = distance > 0 ? at.scrollHeight - at.clientHeight - at.scrollTop : at.scrollTop
    if (rest > 1 && /auto|scroll/.test(getComputedStyle(at).overflowY)) return true
  }
  return false
}
