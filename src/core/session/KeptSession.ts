import { computed, makeObservable } from 'mobx'
import type { SecureSessionStorage } from '@/core/storage/SecureSessionStorage'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import { type UserProfile, userProfileToJson } from '@/core/storage/UserProfile'
import { parseJsonLeniently } from '@/core/text/json'
import { awaitsReader, isDeviceKey } from './deviceKeys'
import type { ReaderPlan } from './ReaderPlan'

/** What a sign-in or a renewal brings. */
export interface NewSession {
  /** Opens the account itself. */
  accessToken: string
  refreshToken: string
  /** Opens what the reader keeps: saved articles, playlist. */
  areaToken: string
  areaRefreshToken: string
  /** Says what the reader subscribes to. */
  subscriptionToken: string
  /** The reader's id with the subscriptions. */
  subscriberId: string
  reader: UserProfile
  plan: ReaderPlan | undefined
  /** The identity server opened it, not the account API. */
  isFromIdentityServer: boolean
}

/** Says who renews the session: the identity server or the account API. */
export const identityServerKey = 'loggedWithKeycloak'
const leavingKey = 'is_signing_out'
const unheardKey = 'signed_out_unheard'
const awaitedKey = 'awaited_reader'

/** What a new reader must not find of the former one. */
const othersSecrets = {
  ssoSession: '',
  documentType: '',
  documentNumber: '',
  clubBeneficiaries: '',
  clubRequest: '',
  accountBeforeClub: '',
}

/** The session as the device keeps it: the one truth about who reads. */
export class KeptSession {
  constructor(
    private readonly storage: SecureSessionStorage,
    private readonly preferences: SharedPreferencesService,
  ) {
    makeObservable(this, { reader: computed, isSignedIn: computed, plan: computed })
  }

  get reader(): UserProfile | undefined {
    return this.preferences.getSavedUser()
  }

  /** A session counts only with both its token and its reader. */
  get isSignedIn(): boolean {
    return this.storage.get('accessTokenUser') !== '' && this.reader !== undefined
  }

  get plan(): ReaderPlan | undefined {
    return parseJsonLeniently(this.storage.get('userPlan')) as ReaderPlan | undefined
  }

  get isFromIdentityServer(): boolean {
    return this.preferences.getBool(identityServerKey) ?? false
  }

  get accessToken() {
    return this.storage.get('accessTokenUser')
  }
  get refreshToken() {
    return this.storage.get('refreshToken')
  }
  get areaToken() {
    return this.storage.get('accessTokenDecodeJwt')
  }
  get subscriptionToken() {
    return this.storage.get('accessTokenPiano')
  }
  /** The reader's id with the subscriptions; empty without one. */
  get subscriberId() {
    return this.storage.get('piano_user_id')
  }
  get siteSession() {
    return this.storage.get('ssoSession')
  }
  set siteSession(text: string) {
    this.storage.set('ssoSession', text)
  }

  /** By which the app knows again the sign-in for which its reader is in the browser. */
  get browserWish() {
    return this.storage.get('browserWish')
  }
  set browserWish(text: string) {
    this.storage.set('browserWish', text)
  }

  /** The reader has signed out, and something of them may still be here: the next start takes it away. */
  get isLeaving(): boolean {
    return this.preferences.getBool(leavingKey) ?? false
  }
  beginLeaving() {
    if (!this.isLeaving) void this.preferences.setBool(leavingKey, true)
  }
  hasLeft(): Promise<void> {
    return this.preferences.remove(leavingKey)
  }

  /**
   * Somebody has signed out here and the identity server never heard of it: it would let in whoever comes next, as them,
   * by what the system's browser remembers.
   */
  get isUnheard(): boolean {
    return this.preferences.getBool(unheardKey) ?? false
  }
  set isUnheard(isUnheard: boolean) {
    void (isUnheard ? this.preferences.setBool(unheardKey, true) : this.preferences.remove(unheardKey))
  }

  /** The session ends by itself: what only its reader has stays until they are back, or somebody else comes. */
  awaitReader() {
    if (this.reader) void this.preferences.setText(awaitedKey, this.reader.uid)
  }

  /** Whose session has ended by itself, until somebody signs in. */
  get awaited(): string | undefined {
    return this.preferences.getText(awaitedKey)
  }

  private receive(uid: string) {
    if (this.awaited === undefined) return
    if (this.awaited !== uid) void this.preferences.clear((key) => !awaitsReader(key))
    void this.preferences.remove(awaitedKey)
  }

  /** All of it at once: never one reader's token beside another's name. Resolves when it would outlast a restart. */
  keep(session: NewSession): Promise<void> {
    const isSameReader = this.storage.get('uidUser') === session.reader.uid
    this.receive(session.reader.uid)
    void this.preferences.setBool(identityServerKey, session.isFromIdentityServer)
    this.storage.setAll({
      accessTokenUser: session.accessToken,
      refreshToken: session.refreshToken,
      accessTokenDecodeJwt: session.areaToken,
      refreshTokenDecodeJwt: session.areaRefreshToken,
      accessTokenPiano: session.subscriptionToken,
      piano_user_id: session.subscriberId,
      uidUser: session.reader.uid,
      userData: JSON.stringify(userProfileToJson(session.reader)),
      userPlan: session.plan ? JSON.stringify(session.plan) : '',
      ...(!isSameReader && othersSecrets),
    })
    return this.storage.isWritten
  }

  /** The identity server gives new tokens first and the reader's data later: these must not get lost in between. */
  renewTokens(accessToken: string, refreshToken: string) {
    this.storage.setAll({
      accessTokenUser: accessToken,
      accessTokenDecodeJwt: accessToken,
      ...(refreshToken && { refreshToken, refreshTokenDecodeJwt: refreshToken }),
    })
  }

  changeReader(reader: UserProfile) {
    this.storage.set('userData', JSON.stringify(userProfileToJson(reader)))
  }

  /**
   * Resolves when the device has forgotten the reader; its own settings stay. An app that finishes a sign-out at its start
   * asks for it before the account's code is there: nothing of that may be needed here.
   */
  async forget(): Promise<void> {
    const isAwaited = this.awaited !== undefined
    // First: whoever hears that the reader has left looks at once for what is there now.
    const isCleared = this.preferences.clear((key) => isDeviceKey(key) || (isAwaited && awaitsReader(key)))
    this.storage.clear()
    await isCleared
    await this.storage.isWritten
  }
}
