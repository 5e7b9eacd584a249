/** Both widths are rounded, and a word that is the least bit too wide would be cut. */
const almost = 0.99

const waiting = new Set<HTMLElement>()

/**
 * Shrinks texts whose longest word has no room. The browser lays out the whole page for whoever measures after somebody
 * has written, so all texts are written at once and measured at once.
 */
export function fitTogether(text: HTMLElement | null, soon: (act: () => void) => void) {
  if (!text) return
  if (waiting.size === 0) soon(fitAll)
  waiting.add(text)
}

function fitAll() {
  const texts = [...waiting]
  waiting.clear()
  for (const { style } of texts) style.zoom = ''
  const zooms = texts.map(({ clientWidth, scrollWidth }) =>
    clientWidth > 0 && scrollWidth > clientWidth ? `${(almost * clientWidth) / scrollWidth}` : '',
  )
  texts.forEach(({ style }, index) => {
    style.zoom = zooms[index]!
  })
  // Measured in other letters than those that are on their way: their words may be wider, in as many lines.
  const { fonts } = document
  if (fonts?.status !== 'loading') return
  // Each is asked by itself, since Safari's `fonts.ready` only ever tells of the first ones. Those that take long count as
  // failed there, and come all the same.
  const coming = [...fonts].map((face) => face.status === 'unloaded' || face.loaded)
  void Promise.allSettled(coming).then(() => {
    for (const text of texts) fitTogether(text, requestAnimationFrame)
  })
}
