import type { PreferencesStore } from './PreferencesStore'

/**
 * One of the browser's two storages under the app's own prefix. Private windows block it, and it can
 * be full: what it refuses is kept in memory, so the page works the same until it closes.
 */
export class WebStorageArea implements PreferencesStore {
  private readonly refused = new Map<string, string>()

  constructor(
    /** Merely naming a blocked storage throws, so it is asked for each time. */
    private readonly storage: () => Storage,
    private readonly prefix: string,
  ) {}

  read(key: string): string | undefined {
    return this.refused.get(key) ?? this.attempt((storage) => storage.getItem(this.prefix + key)) ?? undefined
  }

  keys(): string[] {
    const stored = this.attempt((storage) => Object.keys(storage)) ?? []
    const own = stored
      .filter((key) => key.startsWith(this.prefix))
      .map((key) => key.slice(this.prefix.length))
    return [...new Set([...own, ...this.refused.keys()])]
  }

  async write(key: string, text: string): Promise<boolean> {
    const store = () =>
      this.attempt((storage) => {
        storage.setItem(this.prefix + key, text)
        return true
      })
    if (store() || (this.makeRoom() && store())) {
      this.refused.delete(key)
      return true
    }
    this.refused.set(key, text)
    // An older text must not come back with the next visit.
    this.attempt((storage) => storage.removeItem(this.prefix + key))
    return false
  }

  async remove(key: string): Promise<void> {
    this.refused.delete(key)
    this.attempt((storage) => storage.removeItem(this.prefix + key))
  }

  /** The news comes again; what a reader has asked and written doesn't. */
  private makeRoom() {
    return this.attempt((storage) => {
      for (const name of ['front-page', 'translations']) storage.removeItem(`kovarelo-kept.${name}`)
      return true
    })
  }

  private attempt<T>(action: (storage: Storage) => T): T | undefined {
    try {
      return action(this.storage())
    } catch {
      return undefined
    }
  }
}
