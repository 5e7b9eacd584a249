import { action, makeObservable, observable, runInAction } from 'mobx'
import { log } from '@/core/diagnostics/log'
import {
  ApiException,
  failureKindOf,
  isForWantOfConnection,
  isRefusal,
} from '@/core/network/failures/ApiException'
import { describeRequestError } from '@/core/network/failures/describeRequestError'
import type { SocialSignIn } from '@/platform/socialSignIn/SocialAccount'
import type { AuthProvider } from '../AuthProvider'
import { type AuthDatasource, client } from '../data/AuthDatasource'
import type { AuthSessionTokens } from '../data/sessions'

export type SocialLoginProvider = 'google' | 'apple'

/** `blocked`: the address belongs to an account that is opened in another way. `unreachable`: nobody has looked. */
type SocialLoginOutcome =
  | { kind: 'success' }
  | { kind: 'cancelled' }
  | { kind: 'blocked' | 'unreachable' | 'failed'; message: string }

interface Needs {
  auth: Pick<AuthProvider, 'loginWithSocial' | 'loginWithIdentityTokens' | 'failure'>
  accounts: Pick<AuthDatasource, 'exchangeSocialAccount'>
  /** Whose keys this build has. */
  known: readonly SocialLoginProvider[]
  /** The makers' own sign-in on this device. */
  kits: Partial<Record<SocialLoginProvider, SocialSignIn>>
  isIdentityServerInUse: () => boolean
  /** Through the identity server's own pages; nothing when the reader changes their mind. */
  authorize: (provider: SocialLoginProvider) => Promise<AuthSessionTokens | undefined>
}

export const companyNames = { google: 'Google', apple: 'Apple' } as const

const otherWay =
  'Este correo ya está registrado con otro método de inicio de sesión. Ingresa con tu correo y contraseña o usa el método original.'

/** Signing in with an account of Google or Apple. */
export class SocialAuthProvider {
  /** The other company's window is open, or what it said is being looked at. */
  isOpen = false
  /** Its reader has come back from the browser when nobody waited for them any more: the app was ended, or opened beside it. */
  interrupted: SocialLoginProvider | undefined = undefined

  constructor(private readonly needs: Needs) {
    makeObservable(this, { isOpen: observable, interrupted: observable, goOn: action })
  }

  /** The page of the sign-in does it. */
  goOn(interrupted: SocialLoginProvider | undefined) {
    this.interrupted = interrupted
  }

  /** A button for what can't work here isn't shown. */
  get offered(): SocialLoginProvider[] {
    const { known, kits, isIdentityServerInUse } = this.needs
    return known.filter((provider) => kits[provider] || isIdentityServerInUse())
  }

  /** At the identity server where the newspaper uses it, else or after a failure there on the device itself. */
  async signIn(provider: SocialLoginProvider): Promise<SocialLoginOutcome> {
    // One window at a time: the second tap asks for nothing new.
    if (this.isOpen) return { kind: 'cancelled' }
    this.setOpen(true)
    this.goOn(undefined)
    return this.tryWays(provider).finally(() => this.setOpen(false))
  }

  private setOpen(isOpen: boolean) {
    runInAction(() => {
      this.isOpen = isOpen
    })
  }

  private async tryWays(provider: SocialLoginProvider): Promise<SocialLoginOutcome> {
    const { isIdentityServerInUse, kits } = this.needs
    if (!isIdentityServerInUse()) return this.guarded(() => this.withDevice(provider))
    const first = await this.guarded(() => this.withIdentityServer(provider))
    const isOver = first.kind === 'success' || first.kind === 'cancelled'
    if (isOver || !kits[provider]) return first
    log.debug(`[LOGIN_VIEW][SOCIAL] ${companyNames[provider]} SSO failed, attempting legacy API flow.`)
    // Once: whoever has just seen a company's window fail isn't shown it again unasked.
    const second = await this.guarded(() => this.withDevice(provider))
    // Why the first way is closed is worth knowing, unless the second was open.
    return first.kind === 'blocked' && second.kind !== 'success' ? first : second
  }

  private async withIdentityServer(provider: SocialLoginProvider): Promise<SocialLoginOutcome> {
    const { auth, authorize } = this.needs
    const tokens = await authorize(provider)
    if (!tokens) return { kind: 'cancelled' }
    if (await auth.loginWithIdentityTokens(tokens, companyNames[provider])) return { kind: 'success' }
    throw auth.failure
  }

  private async withDevice(provider: SocialLoginProvider): Promise<SocialLoginOutcome> {
    const { auth, accounts, kits } = this.needs
    const kit = kits[provider]
    if (!kit) throw new ApiException('')
    try {
      const account = await kit.signIn()
      if (!account) return { kind: 'cancelled' }
      const session = await accounts.exchangeSocialAccount(provider, {
        code: account.code,
        idprofile: account.id,
        identityToken: account.identityToken,
        email: account.email,
        username: account.name,
        client_id: client,
        socialnetwork: provider,
      })
      if (await auth.loginWithSocial(session, companyNames[provider])) return { kind: 'success' }
      throw auth.failure
    } finally {
      await kit.signOut().catch((error) => log.debug(`Error al cerrar sesión: ${error}`))
    }
  }

  private async guarded(attempt: () => Promise<SocialLoginOutcome>): Promise<SocialLoginOutcome> {
    try {
      return await attempt()
    } catch (error) {
      log.debug(`[LOGIN_VIEW][SOCIAL] ${error}`)
      return socialFailure(error)
    }
  }
}

const blockedPhrases =
  /ya existe|ya está registrado|already registered|existing user|otro m[eé]todo|other (login )?method/i

/** "unknown_error": what an ill identity server says of itself. */
const bareCode = /^\w*_\w*$/

export function socialFailure(error: unknown): SocialLoginOutcome {
  const kind = failureKindOf(error)
  const { message = '', statusCode } = error instanceof ApiException ? error : ({} as Partial<ApiException>)
  if (statusCode === 409 || blockedPhrases.test(message)) return { kind: 'blocked', message: otherWay }
  const isReadable = message !== '' && !bareCode.test(message) && kind !== 'format'
  const isForReaders = isForWantOfConnection(error) || isReadable
  return {
    kind: kind && !isRefusal(error) ? 'unreachable' : 'failed',
    message: isForReaders
      ? describeRequestError(error)
      : 'No pudimos completar el inicio de sesión. Inténtalo nuevamente.',
  }
}
