const { documentElement: page } = document

const measure = () => ({
  window: { width: page.clientWidth, height: page.clientHeight, scale: devicePixelRatio, fontScale: 1 },
  screen: { width: screen.width, height: screen.height, scale: devicePixelRatio, fontScale: 1 },
})

const listeners = new Set()
let sizes
addEventListener('resize', () => {
  sizes = measure()
  for (const listener of [...listeners]) listener(sizes)
})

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
