import type { SecureStore } from './SecureStore'

/** Remembers until the app closes: for tests, and for drawings of pages. */
export class MemorySecureStore implements SecureStore {
  readonly texts: Map<string, string>

  constructor(
    texts: Record<string, string> = {},
    readonly outlivesInstallation = false,
  ) {
    this.texts = new Map(Object.entries(texts))
  }

  async read(key: string) {
    return this.texts.get(key)
  }

  async write(key: string, text: string) {
    this.texts.set(key, text)
  }

  async delete(key: string) {
    this.texts.delete(key)
  }
}
