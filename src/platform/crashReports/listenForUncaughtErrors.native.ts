import type { UncaughtErrorListener } from './UncaughtErrorListener'

interface PromiseRejectionTracker {
  enablePromiseRejectionTracker?(options: {
    allRejections: boolean
    onUnhandled(id: number, reason: unknown): void
  }): void
}

/**
 * Until the returned function is called. An uncaught error counts as handled: the app lives on. While developing,
 * React Native's own handler still shows it on the screen.
 */
export function listenForUncaughtErrors(listener: UncaughtErrorListener): () => void {
  const showError = ErrorUtils.getGlobalHandler()
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    listener.onError(error)
    if (__DEV__) showError(error, isFatal)
  })

  const { HermesInternal } = globalThis as { HermesInternal?: PromiseRejectionTracker }
  HermesInternal?.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled(_id, reason) {
      listener.onRejection(reason)
      if (__DEV__) showError(reason, false)
    },
  })
  // The engine keeps one listener for promises: the next one takes its place.
  return () => ErrorUtils.setGlobalHandler(showError)
}
