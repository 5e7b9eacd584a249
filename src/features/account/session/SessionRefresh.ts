import { log } from '@/core/diagnostics/log'
import { errorName, errorText } from '@/core/diagnostics/reports/errorText'
import { isForWantOfConnection } from '@/core/network/failures/ApiException'
import type { KeptSession, NewSession } from '@/core/session/KeptSession'
import type { AuthDatasource } from '../data/AuthDatasource'
import { classifyRefreshFailure, type RefreshFailureKind, refreshFailureReason } from '../data/authFailures'
import { subscriberIdOf } from '../data/jwt'
import type { KeycloakRopcClient } from '../identity/KeycloakRopcClient'
import { type AuthReporter, reportAuthError } from './reportAuthError'

interface Needs {
  kept: KeptSession
  accounts: Pick<AuthDatasource, 'requestTokenRefresh' | 'fetchSsoUserInfo'>
  identity: Pick<KeycloakRopcClient, 'refresh'>
  reporter: AuthReporter
  /** The session has ended where it was opened. */
  onEnded: () => Promise<void>
}

const ownerOf = { invalidSession: 'backend', transient: 'network', unexpected: 'unknown' } as const

/** Renews the reader's session. Whoever asks while a renewal is on its way gets its outcome. */
export class SessionRefresh {
  /** Why the last renewal brought nothing. */
  failure: unknown
  private running: { outcome: Promise<boolean>; force: boolean } | undefined
  /** By which the session that is being renewed is known: the identity server gives it another one on the way. */
  private token = ''

  constructor(private readonly needs: Needs) {}

  /** True when the session is new. Without a network it stays as it is, and the next wish tries again. */
  async run({ force = false } = {}): Promise<boolean> {
    while (this.running) {
      const { outcome, force: isForced } = this.running
      const isRenewed = await outcome
      if (isForced || !force) return isRenewed
    }
    const outcome = this.renew(force).finally(() => {
      this.running = undefined
    })
    this.running = { outcome, force }
    return outcome
  }

  private async renew(force: boolean): Promise<boolean> {
    const { kept } = this.needs
    const { refreshToken, isFromIdentityServer } = kept
    this.failure = undefined
    if (refreshToken === '') return false
    this.token = refreshToken
    try {
      const session = isFromIdentityServer
        ? await this.fromIdentityServer(refreshToken)
        : await this.needs.accounts.requestTokenRefresh(refreshToken, force)
      if (!session || !this.isCurrent) return false
      void kept.keep(session)
      return true
    } catch (error) {
      this.failure = error
      const kind = classifyRefreshFailure(error, isFromIdentityServer)
      this.report(error, kind, isFromIdentityServer)
      if (kind === 'invalidSession' && this.isCurrent) await this.needs.onEnded()
      return false
    }
  }

  /** Somebody else may have signed in meanwhile, here or in another window: their session is not ours to change. */
  private get isCurrent(): boolean {
    return this.needs.kept.refreshToken === this.token
  }

  private async fromIdentityServer(refreshToken: string): Promise<NewSession | undefined> {
    const { kept, accounts, identity } = this.needs
    const tokens = await identity.refresh(refreshToken)
    if (!this.isCurrent) return undefined
    const renewed = { ...tokens, refreshToken: tokens.refreshToken || refreshToken }
    this.token = renewed.refreshToken
    kept.renewTokens(renewed.accessToken, renewed.refreshToken)
    const session = await accounts.fetchSsoUserInfo(renewed)
    // What the reader subscribes to isn't always said again, nor does every token name them.
    const { subscriptionToken, subscriberId } = kept
    const isSaid = session.subscriptionToken !== ''
    return {
      ...session,
      subscriptionToken: isSaid
        ? session.subscriptionToken
        : subscriberIdOf(subscriptionToken) && subscriptionToken,
      subscriberId: (isSaid && session.subscriberId) || subscriberId || session.subscriberId,
    }
  }

  private report(error: unknown, kind: RefreshFailureKind, isFromIdentityServer: boolean) {
    const reason = refreshFailureReason(error)
    const hasEnded = kind === 'invalidSession'
    if (hasEnded)
      log.debug(`[KV-DEBUG][REFRESH_SESSION] 🚪 Logout automático por sesión/payload inválido: ${reason}`)
    else log.debug(`[KV-DEBUG][REFRESH_SESSION] Sesión local conservada tras fallo ${reason}: ${error}`)
    const cause = { refresh_error_type: errorName(error), refresh_error_message: errorText(error) }
    if (kind === 'transient' && !isFromIdentityServer && isForWantOfConnection(error))
      return this.needs.reporter.logDiagnosticEvent('refresh_session_recoverable_connectivity_failure', {
        fields: { ...cause, auto_logout_triggered: 'false', session_preserved: 'true' },
      })
    const [action, title, severity] = isFromIdentityServer
      ? (['keycloak_refresh_session', 'Keycloak refresh session failed', 'P4'] as const)
      : (['refresh_session', 'Refresh session failed', 'P3'] as const)
    // Sessions of the identity server end as a matter of course, and whoever is leaving loses nothing.
    const isExpected = hasEnded && (isFromIdentityServer || this.needs.kept.isLeaving)
    reportAuthError(this.needs.reporter, error, action, title, {
      failureReason: reason,
      owner: ownerOf[kind],
      userImpact: hasEnded ? 'session_lost' : 'degraded_experience',
      recoveryState: hasEnded ? 'recovered_with_fallback' : 'user_retry_required',
      severity: hasEnded ? 'P2' : severity,
      isRecovered: hasEnded,
      reportPolicy: kind === 'transient' || isExpected ? 'breadcrumb_only' : 'report',
      // A key that names a token wouldn't get through, whatever it says.
      context: {
        auto_logout_triggered: String(hasEnded),
        ...(isFromIdentityServer ? { keycloak_failure_type: kind, keycloak_failure_reason: reason } : cause),
      },
    })
  }
}
