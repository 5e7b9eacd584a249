import { wait } from '@/core/async/wait'
import { log } from '@/core/diagnostics/log'
import type { PreferencesStore } from '@/platform/preferences/PreferencesStore'
import type { SecureSessionStorage } from './SecureSessionStorage'
import { type UserProfile, userProfileFromJson } from './UserProfile'

const maxAttempts = 3

/**
 * The app's small settings. Reads give nothing while the store isn't open or a key isn't set, so a caller
 * always names its default: `preferences.getBool('notifications') ?? true`. Writes never fail their caller.
 */
export class SharedPreferencesService {
  private store: PreferencesStore | undefined
  private opening: Promise<void> | undefined
  private missingUserLogged = false

  constructor(
    private readonly openStore: () => Promise<PreferencesStore>,
    private readonly session: SecureSessionStorage,
  ) {}

  get isReady(): boolean {
    return this.store !== undefined
  }

  /** Opens the store and loads the reader's session. Rejects after three failed attempts. */
  ensureInitialized(): Promise<void> {
    this.opening ??= this.open().catch((error) => {
      this.opening = undefined
      throw error
    })
    return this.opening
  }

  getBool(key: string): boolean | undefined {
    const text = this.store?.read(key)
    return text === 'true' ? true : text === 'false' ? false : undefined
  }

  getNumber(key: string): number | undefined {
    const text = this.store?.read(key)
    const number = Number(text || Number.NaN)
    return Number.isNaN(number) ? undefined : number
  }

  getText(key: string): string | undefined {
    return this.store?.read(key)
  }

  getTextList(key: string): string[] | undefined {
    try {
      const list: unknown = JSON.parse(this.store?.read(key) ?? '')
      return Array.isArray(list) ? list.map(String) : undefined
    } catch {
      return undefined
    }
  }

  /** False when the device didn't keep the value. Writes reach it in the order of the calls. */
  setBool(key: string, value: boolean): Promise<boolean> {
    return this.save('bool', key, String(value))
  }

  setNumber(key: string, value: number): Promise<boolean> {
    return this.save('number', key, String(value))
  }

  setText(key: string, value: string): Promise<boolean> {
    return this.save('text', key, value)
  }

  setTextList(key: string, value: readonly string[]): Promise<boolean> {
    return this.save('list', key, JSON.stringify(value))
  }

  async remove(key: string): Promise<void> {
    try {
      await this.store?.remove(key)
    } catch (error) {
      log.debug(`SharedPreferencesService: Error removing "${key}": ${error}`)
    }
  }

  /** At sign-out: what belongs to the reader goes, what belongs to the device stays. */
  async clear(isKept: (key: string) => boolean): Promise<void> {
    const gone = this.store?.keys().filter((key) => !isKept(key)) ?? []
    await Promise.all(gone.map((key) => this.remove(key)))
  }

  /** The signed-in reader, or nothing. */
  getSavedUser(): UserProfile | undefined {
    const text = this.session.get('userData')
    if (text === '') {
      if (!this.missingUserLogged) {
        log.debug('[KV-DEBUG][PREFS_USER] 📰 Usuario solicitado: No hay datos guardados')
      }
      this.missingUserLogged = true
      return undefined
    }
    try {
      const user = userProfileFromJson(JSON.parse(text))
      this.missingUserLogged = false
      return user
    } catch {
      log.debug('[KV-DEBUG][PREFS_USER] ❌ Error al cargar usuario')
      return undefined
    }
  }

  private async open() {
    for (let attempt = 1; ; attempt++) {
      try {
        const store = await this.openStore()
        await this.session.initialize(store)
        this.store = store
        return
      } catch (error) {
        log.debug(`SharedPreferences initialization failed (attempt ${attempt}/${maxAttempts})`)
        if (attempt === maxAttempts) {
          throw new Error(`Failed to initialize SharedPreferences after ${maxAttempts} attempts: ${error}`)
        }
        await wait(attempt * 500)
      }
    }
  }

  private async save(kind: string, key: string, text: string): Promise<boolean> {
    if (!this.store) return false
    try {
      return await this.store.write(key, text)
    } catch (error) {
      log.debug(`SharedPreferencesService: Error saving ${kind} "${key}": ${error}`)
      return false
    }
  }
}
