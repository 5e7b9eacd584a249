/**
 * What the small film and the small player keep from being touched: whatever lies below them and can't be scrolled clear.
 * Runs in the page.
 */
export function covered(): string[] {
  const touched =
    'a[href], button, input, textarea, [role=button], [role=link], [role=tab], [role=switch], [role=slider]'
  /** The smallest part of the page that has both. */
  const around = (button: string, rest: string) => {
    let at = document.querySelector(`[aria-label="${button}"]`)
    while (at && !at.querySelector(rest)) at = at.parentElement
    return at
  }
  const floating = [
    around('Cerrar el video', 'iframe'),
    around('Cerrar el reproductor', '[aria-label^="Abrir el reproductor"]'),
  ].filter((each) => each !== null)
  const found = new Set<string>()
  for (const element of document.querySelectorAll(touched)) {
    // Dialogs lie above everything.
    if (element.closest('[inert], [aria-hidden=true], dialog, [role=dialog]')) continue
    if (floating.some((each) => each.contains(element))) continue
    if (!element.checkVisibility({ opacityProperty: true, visibilityProperty: true })) continue
    const place = element.getBoundingClientRect()
    let { left, top, right, bottom } = place
    /** How far it can still be scrolled. */
    let [up, down] = [0, 0]
    for (let at = element.parentElement; at; at = at.parentElement) {
      const { overflowX, overflowY } = getComputedStyle(at)
      if (!/auto|scroll|hidden|clip/.test(overflowX + overflowY)) continue
      if (/auto|scroll/.test(overflowY)) {
        up += at.scrollHeight - at.clientHeight - at.scrollTop
        down += at.scrollTop
      }
      const room = at.getBoundingClientRect()
      left = Math.max(left, room.left)
      right = Math.min(right, room.right)
      top = Math.max(top, room.top)
      bottom = Math.min(bottom, room.bottom)
    }
    if (right - left < 4 || bottom - top < 4) continue
    // A picture or film as large as the page is touched beside them.
    if (place.width > 300 && place.height > 300) continue
    for (const each of floating) {
      const over = each.getBoundingClientRect()
      const width = Math.min(right, over.right) - Math.max(left, over.left)
      const height = Math.min(bottom, over.bottom) - Math.max(top, over.top)
      if (width < 3 || height < 3) continue
      if (up >= bottom - over.top || down >= over.bottom - top) continue
      const name = element.getAttribute('aria-label') ?? element.textContent ?? ''
      found.add(`${name.trim().slice(0, 50)} (${Math.round(width)} × ${Math.round(height)})`)
    }
  }
  return [...found]
}
