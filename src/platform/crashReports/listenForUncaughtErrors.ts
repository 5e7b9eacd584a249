import type { UncaughtErrorListener } from './UncaughtErrorListener'

/** Until the returned function is called. The browser goes on showing them in its console. */
export function listenForUncaughtErrors(listener: UncaughtErrorListener): () => void {
  const onError = (event: ErrorEvent) => listener.onError(event.error ?? event.message)
  const onRejection = (event: PromiseRejectionEvent) => listener.onRejection(event.reason)
  window.addEventListener('error', onError)
  window.addEventListener('unhandledrejection', onRejection)
  return () => {
    window.removeEventListener('error', onError)
    window.removeEventListener('unhandledrejection', onRejection)
  }
}
