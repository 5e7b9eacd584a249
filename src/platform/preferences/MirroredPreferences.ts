import type { AsyncStorageStatic } from '@react-native-async-storage/async-storage'
import type { PreferencesStore } from './PreferencesStore'

/** The phone's own store, which answers late. */
export type SlowStorage = Pick<AsyncStorageStatic, 'getAllKeys' | 'multiGet' | 'setItem' | 'removeItem'>

/** Reads a slow storage once and answers from memory; changes follow to the storage one after another. */
export class MirroredPreferences implements PreferencesStore {
  private lastChange: Promise<unknown> = Promise.resolve()

  private constructor(
    private readonly storage: SlowStorage,
    private readonly texts: Map<string, string>,
  ) {}

  /** Rejects when the storage can't be read. */
  static async open(storage: SlowStorage): Promise<MirroredPreferences> {
    const texts = new Map<string, string>()
    for (const [key, text] of await storage.multiGet(await storage.getAllKeys())) {
      if (text !== null) texts.set(key, text)
    }
    return new MirroredPreferences(storage, texts)
  }

  read(key: string) {
    return this.texts.get(key)
  }

  keys() {
    return [...this.texts.keys()]
  }

  write(key: string, text: string) {
    this.texts.set(key, text)
    return this.afterEarlierChanges(async () => {
      await this.storage.setItem(key, text)
      return true
    })
  }

  remove(key: string) {
    this.texts.delete(key)
    return this.afterEarlierChanges(() => this.storage.removeItem(key))
  }

  private afterEarlierChanges<T>(change: () => Promise<T>): Promise<T> {
    const result = this.lastChange.then(change, change)
    this.lastChange = result
    return result
  }
}
