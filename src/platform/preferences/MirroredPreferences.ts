import type { AsyncStorageStatic } from '@react-native-async-storage/async-storage'
import type { PreferencesStore } from './PreferencesStore'

/** The phone's own store, which answers late. */
export type SlowStorage = Pick<
  AsyncStorageStatic,
  'getAllKeys' | 'getItem' | 'multiGet' | 'setItem' | 'removeItem'
>

/** What the reader's next phone begins with. */
export interface Luggage {
  read(): Promise<string>
  write(text: string): Promise<unknown>
}

/**
 * The look, the order of the sections and the guides that were seen. What readers have asked or kept stays on this phone,
 * and so do the names by which outside services know it, or the two would get each other's notifications.
 */
const goesAlong =
  /^(?:theme_mode|font_size_article|translation_enabled|translation_target_language|isFirstLogin|cintillo_\w+)$|tutorial|onboarding|coach_mark|_seen_/

/** Reads a slow storage once and answers from memory; changes follow to the storage one after another. */
export class MirroredPreferences implements PreferencesStore {
  private lastChange: Promise<unknown> = Promise.resolve()

  private constructor(
    private readonly storage: SlowStorage,
    private readonly luggage: Luggage,
    private readonly texts: Map<string, string>,
  ) {}

  /** Rejects when the storage can't be read. */
  static async open(storage: SlowStorage, luggage: Luggage): Promise<MirroredPreferences> {
    const keys = await storage.getAllKeys()
    const texts = new Map<string, string>()
    for (const [key, text] of await storage.multiGet(keys).catch(() => readEach(storage, keys))) {
      if (text !== null) texts.set(key, text)
    }
    const preferences = new MirroredPreferences(storage, luggage, texts)
    if (texts.size === 0) await preferences.unpack()
    return preferences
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
      await this.pack(key)
      return true
    })
  }

  remove(key: string) {
    this.texts.delete(key)
    return this.afterEarlierChanges(async () => {
      await this.storage.removeItem(key)
      await this.pack(key)
    })
  }

  private async pack(changed: string) {
    if (!goesAlong.test(changed)) return
    const packed = [...this.texts].filter(([key]) => goesAlong.test(key))
    await this.luggage.write(JSON.stringify(packed)).catch(() => {})
  }

  /** On a phone where the app has never been. */
  private async unpack() {
    try {
      for (const [key, text] of JSON.parse(await this.luggage.read())) this.write(key, text).catch(() => {})
    } catch {
      // Most readers bring nothing.
    }
  }

  private afterEarlierChanges<T>(change: () => Promise<T>): Promise<T> {
    const result = this.lastChange.then(change, change)
    this.lastChange = result
    return result
  }
}

/** Android gives no text back that is longer than 2 MB, nor any other that is asked for with it. */
async function readEach(storage: SlowStorage, keys: readonly string[]) {
  const pair = async (key: string) => [key, await storage.getItem(key)] as const
  const answers = await Promise.allSettled(keys.map(pair))
  const readable = answers.flatMap((answer) => (answer.status === 'fulfilled' ? [answer.value] : []))
  if (readable.length === 0) throw new Error('Nothing that is kept can be read')
  return readable
}
