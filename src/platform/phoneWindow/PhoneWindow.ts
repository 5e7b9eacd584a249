/** An app's own window, made small by the phone so that it stays in sight above other apps. */
export interface PhoneWindow {
  /** Ends with the returned function. */
  subscribe(listener: (isSmall: boolean) => void): () => void
  /** Whoever leaves the app from now on takes its window along, in these proportions. `undefined` ends that. */
  follow(shape: number | undefined): void
}
