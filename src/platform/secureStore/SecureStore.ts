/** Keeps secrets between visits. Every operation may reject with the device's own error. */
export interface SecureStore {
  /** A phone's keychain keeps its items when the app is removed. */
  readonly outlivesInstallation: boolean
  read(key: string): Promise<string | undefined>
  write(key: string, text: string): Promise<void>
  delete(key: string): Promise<void>
  /** Tells that another window of the app may have changed something, with a way to read what is there by now. */
  follow?(listener: (read: (key: string) => string | undefined) => void): void
}
