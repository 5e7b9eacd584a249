/** Whether the reader has the app before them. */
export interface AppLifecycle {
  readonly isInForeground: boolean
  /** Ends with the returned function. */
  subscribe(listener: (isInForeground: boolean) => void): () => void
}

export interface DeviceLifecycle extends AppLifecycle {
  /** `inactive` is an iPhone in between: a call comes in, or the reader looks for another app. */
  readonly state: 'resumed' | 'inactive' | 'paused'
}
