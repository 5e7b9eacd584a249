/** Services listen to the page that they live in. Nothing ever happens to this one. */
const events = new EventTarget()
Object.assign(globalThis, {
  window: events,
  addEventListener: () => {},
  removeEventListener: () => {},
})
