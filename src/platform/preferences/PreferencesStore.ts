/** Small texts that a device keeps between visits. Once open, it answers at once. */
export interface PreferencesStore {
  read(key: string): string | undefined
  keys(): string[]
  /**
   * `read` gives the new text from the call on. Texts reach the device in the order of the calls.
   * False when the device doesn't take it and it holds for this visit only.
   */
  write(key: string, text: string): Promise<boolean>
  remove(key: string): Promise<void>
}
