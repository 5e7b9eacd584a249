import type { UncaughtErrorListener } from './UncaughtErrorListener'

interface PromiseRejectionTracker {
  enablePromiseRejectionTracker?(options: {
    allRejections: boolean
    onUnhandled(id: number, reason: unknown): void
  }): void
}

/** React Native's own, which would end the app. */
const showError = ErrorUtils.getGlobalHandler()

/**
 * An uncaught error counts as handled: the app lives on. While developing, React Native's own handler still shows it on the
 * screen. Whoever has listened goes on until another one comes: an app without a window may still be heard in a car.
 */
export function listenForUncaughtErrors(listener: UncaughtErrorListener): () => void {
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
  return () => {}
}
