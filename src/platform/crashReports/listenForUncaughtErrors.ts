import type { UncaughtErrorListener } from './UncaughtErrorListener'

/** The browser goes on showing them in its console. */
export function listenForUncaughtErrors(listener: UncaughtErrorListener): void {
  globalThis.addEventListener('error', (event) => listener.onError(event.error ?? event.message))
  globalThis.addEventListener('unhandledrejection', (event) => listener.onRejection(event.reason))
}
