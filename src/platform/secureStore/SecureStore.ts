/** Keeps secrets between visits. Every operation may reject with the device's own error. */
export interface SecureStore {
  /** A phone's keychain keeps its items when the app is removed. */
  readonly outlivesInstallation: boolean
  read(key: string): Promise<string | undefined>
  write(key: string, text: string): Promise<void>
  delete(key: string): Promise<void>
  /** Tells of changes that another window of the app has made; an empty text for what is gone. */
  follow?(listener: (changes: ReadonlyMap<string, string>) => void): void
}
