const { documentElement: page } = document

const measure = () => ({
  window: { width: page.clientWidth, height: page.clientHeight, scale: devicePixelRatio, fontScale: 1 },
  screen: { width: screen.width, height: screen.height, scale: devicePixelRatio, fontScale: 1 },
})

const listeners = new Set()
let sizes
const update = () => {
  const next = measure()
  const { width, height, scale } = next.window
  const before = sizes?.window
  if (before?.width === width && before.height === height && before.scale === scale) return
  sizes = next
  for (const listener of [...listeners]) listener(sizes)
}
addEventListener('resize', update)
// iPhones that are turned may tell of it before the page has its new size.
visualViewport?.addEventListener('resize', update)

/**
 * Stands in the browser build where the toolkit measures the window. It takes the part of it that is seen, and pages would be
 * arranged anew whenever a phone's keyboard comes and goes.
 */
module.exports = {
  get(which) {
    sizes ??= measure()
    return sizes[which]
  },
  addEventListener(_change, listener) {
    listeners.add(listener)
    return { remove: () => listeners.delete(listener) }
  },
  removeEventListener: (_change, listener) => listeners.delete(listener),
}
