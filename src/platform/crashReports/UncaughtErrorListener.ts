/** Hears of what no code of the app has caught. */
export interface UncaughtErrorListener {
  onError(error: unknown): void
  /** A promise failed and nobody was waiting for it. */
  onRejection(reason: unknown): void
}
