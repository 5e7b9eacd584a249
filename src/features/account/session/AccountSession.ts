import { computed, makeObservable, reaction } from 'mobx'
import { within } from '@/core/async/within'
import { log } from '@/core/diagnostics/log'
import { ApiException } from '@/core/network/failures/ApiException'
import type { KeptSession, NewSession } from '@/core/session/KeptSession'
import { type ReaderCredential, readerTokens } from '@/core/session/ReaderCredential'
import type { ReaderSession } from '@/core/session/ReaderSession'
import { seconds } from '@/core/time/durations'
import type { AuthDatasource } from '../data/AuthDatasource'
import type { LogoutCleanUp } from './LogoutCleanUp'
import type { ReaderRequests } from './ReaderRequests'
import type { SessionRefresh } from './SessionRefresh'

interface Needs {
  kept: KeptSession
  keepsCookies: () => boolean
  forgetGuest: () => Promise<unknown>
  accounts: Pick<AuthDatasource, 'getSsoSession' | 'forget'>
  refresh: SessionRefresh
  requests: ReaderRequests
  cleanUp: LogoutCleanUp
  /** Leads the reader through the sign-in and back; true when they are signed in then. */
  askToSignIn: () => Promise<boolean>
  onBegin: () => void
  onLogout: () => unknown
}

const patience = 4 * seconds

/** The reader's session, from the sign-in to the sign-out. */
export class AccountSession implements ReaderSession {
  /** On its way since the sign-in: only the site's own pages wait for it. */
  private siteSessionOpened: Promise<unknown> = Promise.resolve()

  constructor(private readonly needs: Needs) {
    makeObservable(this, { isSignedIn: computed, reader: computed, plan: computed, siteSession: computed })
  }

  get isSignedIn() {
    return this.needs.kept.isSignedIn
  }

  get reader() {
    return this.isSignedIn ? this.needs.kept.reader : undefined
  }

  get plan() {
    return this.isSignedIn ? this.needs.kept.plan : undefined
  }

  get siteSession() {
    return this.needs.kept.siteSession
  }

  fetch(address: string, init?: RequestInit, credential?: ReaderCredential) {
    return this.needs.requests.fetch(address, init, credential)
  }

  async ensureSignedIn(): Promise<boolean> {
    return this.isSignedIn || this.needs.askToSignIn()
  }

  onChange(listener: (isSignedIn: boolean) => void): () => void {
    return reaction(
      () => this.reader?.uid,
      (reader, former) => {
        if (former !== undefined) listener(false)
        if (reader !== undefined) listener(true)
      },
    )
  }

  /** A sign-in has succeeded. What is left of an earlier reader goes first. */
  async begin(session: NewSession): Promise<void> {
    const { kept, keepsCookies, forgetGuest, accounts, cleanUp, onBegin } = this.needs
    if (!keepsCookies()) throw new ApiException('Tu navegador no guarda cookies. Permítelas para ingresar.')
    onBegin()
    await cleanUp.isDone
    const former = kept.reader?.uid
    const isOther = former !== undefined && former !== session.reader.uid
    if (isOther || kept.isLeaving) await cleanUp.clearLocalSession()
    else if (former === undefined) await within(patience, forgetGuest())
    accounts.forget()
    cleanUp.forgetSignOut()
    await within(patience, kept.keep(session))
    this.siteSessionOpened = this.openSiteSession()
  }

  /** New tokens and the reader's newest data. */
  async callRefreshSession({ force = false } = {}): Promise<boolean> {
    const isRenewed = await this.needs.refresh.run({ force })
    if (isRenewed && (this.needs.kept.isFromIdentityServer || this.siteSession === ''))
      await this.openSiteSession()
    return isRenewed
  }

  /** Resolves when nothing knows an earlier reader any more; at once while nobody leaves. */
  async whenSignedOut(): Promise<void> {
    // Whoever hears that a reader leaves hears it a moment before the clean-up has begun.
    await Promise.resolve()
    await this.needs.cleanUp.isDone
  }

  async logout(): Promise<void> {
    log.debug('[KV-DEBUG][AUTH_LOGOUT] 🔐 Iniciando proceso de logout')
    const { kept, cleanUp, onLogout } = this.needs
    // Whoever closes the app before a slow network has answered has signed out all the same.
    kept.beginLeaving()
    await onLogout()
    // An answer after the sign-out would leave its cookie behind.
    await within(patience, this.siteSessionOpened)
    await cleanUp.remoteLogout()
    await cleanUp.clearLocalSession()
    log.debug('[KV-DEBUG][AUTH_LOGOUT] ✅ Logout completado')
  }

  /** At the start: tells the newspaper of a sign-out that it could not hear of. */
  finishLogout(): Promise<void> {
    return this.needs.cleanUp.finishLogout()
  }

  /**
   * So that the site's own pages know the reader too. Without it they ask them to sign in, and no more. False when none came:
   * one that was there before stays, but may have ended.
   */
  async openSiteSession(): Promise<boolean> {
    const { kept, accounts } = this.needs
    const { refreshToken } = kept
    try {
      const session = await accounts.getSsoSession(readerTokens.profile(kept), kept.isFromIdentityServer)
      if (session === '' || kept.refreshToken !== refreshToken) return false
      kept.siteSession = session
      return true
    } catch (error) {
      log.debug(`[KV-DEBUG][AUTH_SSO] ❌ Error obteniendo sso_session: ${error}`)
      return false
    }
  }
}
