interface WindowSize {
  readonly width: number
  readonly height: number
}

/** What the app runs on and in. A version that the device does not tell is absent. */
export interface RuntimeInfo {
  /** "android", "ios" or "web". */
  readonly platform: string
  readonly frameworkVersion: string | undefined
  readonly engineVersion: string | undefined
  /** A language tag: "es-CO". */
  readonly locale: string
  readonly window: WindowSize
  /** Ends with the returned function. */
  onWindowChange(listener: (window: WindowSize) => void): () => void
}
