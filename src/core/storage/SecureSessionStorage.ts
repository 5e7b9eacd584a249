import { observable, runInAction } from 'mobx'
import { log } from '@/core/diagnostics/log'
import type { PreferencesStore } from '@/platform/preferences/PreferencesStore'
import type { SecureStore } from '@/platform/secureStore/SecureStore'

/** Everything that makes up a reader's session. */
const sessionKeys = [
  'accessTokenUser',
  'refreshToken',
  'accessTokenDecodeJwt',
  'refreshTokenDecodeJwt',
  'ssoSession',
  'userData',
  'documentType',
  'documentNumber',
  'clubBeneficiaries',
  'clubRequest',
  'accountBeforeClub',
  'uidUser',
  'accessTokenPiano',
  'piano_user_id',
  'userPlan',
  'browserWish',
] as const

export type SessionKey = (typeof sessionKeys)[number]

/** Written by the sign-in library itself. */
const signInLibraryKey = 'keycloak-refresh-token'
const ranBeforeKey = 'keycloak:hasRunBefore'

/**
 * The signed-in reader's secrets: served from memory, kept in the device's secure store. What was set last
 * holds for the running app even when the device could not keep it. Observable: whatever shows the reader follows.
 */
export class SecureSessionStorage {
  private readonly values = observable.map<SessionKey, string>({}, { deep: false })
  private lastWrite: Promise<void> = Promise.resolve()
  private loading: Promise<void> | undefined

  constructor(private readonly secureStore: SecureStore) {}

  /** Empty when there is none. */
  get(key: SessionKey): string {
    return this.values.get(key) ?? ''
  }

  /** Holds at once; the device follows. An empty text clears the value. */
  set(key: SessionKey, value: string) {
    this.setAll({ [key]: value })
  }

  /** Several values that only make sense together: nobody sees some of them without the others. */
  setAll(values: Readonly<Partial<Record<SessionKey, string>>>) {
    const entries = Object.entries(values) as [SessionKey, string][]
    runInAction(() => {
      for (const [key, value] of entries) this.values.set(key, value)
    })
    for (const [key, value] of entries) this.write(key, value)
  }

  clear() {
    this.setAll(Object.fromEntries(sessionKeys.map((key) => [key, ''])))
  }

  /** Resolves when the device has what was set so far. */
  get isWritten(): Promise<void> {
    return this.lastWrite
  }

  /** Loads the session, after taking over what earlier versions left in the plain preferences. */
  initialize(preferences: PreferencesStore): Promise<void> {
    this.loading ??= this.inOrder(() => this.load(preferences))
    return this.loading
  }

  private async load(preferences: PreferencesStore) {
    await this.forgetRemovedInstallation(preferences)
    // All at once: the first frame waits for them, and a keychain takes its time for each.
    this.begin(await Promise.all(sessionKeys.map((key) => this.readAndMigrateKey(key, preferences))))
    this.secureStore.follow?.((read) => this.adopt(read))
  }

  /** Apart from `load`, or what lives on there would hold these values after the reader has left. */
  private begin(values: readonly (string | undefined)[]) {
    runInAction(() => {
      for (const [index, key] of sessionKeys.entries()) {
        const value = values[index]
        // A reader who signed in meanwhile keeps the new session.
        if (value !== undefined && !this.values.has(key)) this.values.set(key, value)
      }
    })
  }

  /** Another window of the same browser has signed somebody in or out: here it is so too. */
  private adopt(read: (key: string) => string | undefined) {
    runInAction(() => {
      for (const key of sessionKeys) this.values.set(key, read(key) ?? '')
    })
  }

  /** A keychain outlives the app. Whoever installs it anew must not find the former reader signed in. */
  private async forgetRemovedInstallation(preferences: PreferencesStore) {
    if (!this.secureStore.outlivesInstallation || preferences.read(ranBeforeKey) === 'true') return
    const isFreshInstallation = preferences.keys().length === 0
    try {
      if (isFreshInstallation) {
        for (const key of [...sessionKeys, signInLibraryKey]) await this.secureStore.delete(key)
      }
      await preferences.write(ranBeforeKey, 'true')
    } catch (error) {
      log.debug(`SecureSessionStorage: Error initializing secure storage: ${error}`)
    }
  }

  private async readAndMigrateKey(
    key: SessionKey,
    preferences: PreferencesStore,
  ): Promise<string | undefined> {
    try {
      const leftover = preferences.read(key)
      let value = await this.secureStore.read(key)
      if (!value && leftover) {
        await this.secureStore.write(key, leftover)
        value = leftover
      }
      if (value && leftover !== undefined) await preferences.remove(key)
      return value
    } catch (error) {
      log.debug(`SecureSessionStorage: Error migrating key "${key}": ${error}`)
      return undefined
    }
  }

  private write(key: SessionKey, value: string) {
    void this.inOrder(async () => {
      try {
        await this.secureStore.write(key, value)
      } catch (error) {
        log.debug(`SecureSessionStorage: Error writing key "${key}": ${error}`)
      }
    })
  }

  /** `step` never rejects, so one that fails can't stop the next. */
  private inOrder(step: () => Promise<void>): Promise<void> {
    this.lastWrite = this.lastWrite.then(step)
    return this.lastWrite
  }
}
