/**
 * A signal that stops a request after a while, or when the outer signal does. Phones lack the built-in
 * ways to time and combine signals. `end` stops what is left of the request and frees the timer.
 */
export function timeLimitSignal(milliseconds: number, outer?: AbortSignal) {
  const controller = new AbortController()
  const abort = () => controller.abort()
  const timer = setTimeout(abort, milliseconds)
  outer?.addEventListener('abort', abort)
  return {
    signal: controller.signal,
    end() {
      clearTimeout(timer)
      outer?.removeEventListener('abort', abort)
      controller.abort()
    },
  }
}
