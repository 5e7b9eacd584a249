/** Whether the reader has the app before them. */
export interface AppLifecycle {
  readonly isInForeground: boolean
  /** Ends with the returned function. */
  subscribe(listener: (isInForeground: boolean) => void): () => void
}
