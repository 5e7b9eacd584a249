const counts = 5_000

/**
 * Tells whether the reader has just done something in this very page. Browsers alone don't: a new frame can inherit the
 * tap that has opened it.
 */
export function watchTaps(page: Window = window): () => boolean {
  let touchedAt = Number.NEGATIVE_INFINITY
  const touch = () => {
    touchedAt = Date.now()
  }
  for (const kind of ['pointerdown', 'keydown'])
    page.addEventListener(kind, touch, { capture: true, passive: true })
  return () => Date.now() - touchedAt < counts && page.navigator.userActivation?.isActive !== false
}
