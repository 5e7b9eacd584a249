let isDone = false

/**
 * The app's own requests say by themselves who asks, where that matters. With cookies Android would begin with the engine
 * of its web views, for which the first news would have to wait, and the site's cookies would go along.
 */
export function sendNoCookies() {
  if (isDone) return
  isDone = true
  const { fetch } = globalThis
  globalThis.fetch = (address, init) => fetch(address, { credentials: 'omit', ...init })
}
