const counts = 5_000

/**
 * Tells whether the reader has just done something in this very page. Browsers alone don't: a new frame can inherit the
 * tap that has opened it. Of a player's own buttons they tell nobody: given the player, it finds out by itself.
 */
export function watchTaps(page: Window = window): (player?: HTMLMediaElement) => boolean {
  let touchedAt = Number.NEGATIVE_INFINITY
  const touch = () => {
    touchedAt = Date.now()
  }
  const options = { capture: true, passive: true }
  for (const kind of ['pointerdown', 'keydown']) page.addEventListener(kind, touch, options)
  // All that is heard of a finger on a player's button. A mouse gives the player the focus instead.
  const reach = ({ pointerType }: PointerEvent) => pointerType === 'touch' && touch()
  page.addEventListener('pointerover', reach, options)
  return (player) => {
    const isActive = page.navigator.userActivation?.isActive
    if (player && isActive && page.document.activeElement === player) return true
    return Date.now() - touchedAt < counts && isActive !== false
  }
}
