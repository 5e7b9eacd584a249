import type { PreferencesStore } from './PreferencesStore'

/** Remembers until the app closes: for tests, and for drawings of pages. */
export class MemoryPreferences implements PreferencesStore {
  private readonly texts: Map<string, string>

  constructor(texts: Record<string, string> = {}) {
    this.texts = new Map(Object.entries(texts))
  }

  read(key: string) {
    return this.texts.get(key)
  }

  keys() {
    return [...this.texts.keys()]
  }

  async write(key: string, text: string) {
    this.texts.set(key, text)
    return true
  }

  async remove(key: string) {
    this.texts.delete(key)
  }
}
