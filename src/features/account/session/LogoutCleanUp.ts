import { within } from '@/core/async/within'
import { log } from '@/core/diagnostics/log'
import { errorName } from '@/core/diagnostics/reports/errorText'
import type { Connection } from '@/core/network/connection/Connection'
import { ApiException, isRefusal } from '@/core/network/failures/ApiException'
import type { KeptSession } from '@/core/session/KeptSession'
import { seconds } from '@/core/time/durations'
import type { signOutMark as browserMark } from '@/platform/signOutMark/signOutMark'
import type { AuthDatasource } from '../data/AuthDatasource'
import { type AuthReporter, reportAuthError } from './reportAuthError'

/** Something that knows the reader and must forget them, by the name that reports give it. */
export type LogoutStep = readonly [name: string, run: () => unknown]

interface Needs {
  kept: KeptSession
  accounts: Pick<AuthDatasource, 'logout' | 'logoutAddress' | 'forget'>
  reporter: AuthReporter
  /** Brings new tokens; true when it could. */
  renew: () => Promise<boolean>
  connection?: Pick<Connection, 'reloadOnReturn'>
  steps: readonly LogoutStep[]
  /** Stays on the device until the newspaper knows of the sign-out. */
  signOutMark: Pick<typeof browserMark, 'isSet' | 'set' | 'clear'>
}

const patience = 8 * seconds
const stepPatience = 5 * seconds

/** Makes the app forget a reader. A step that fails stops none of the others. */
export class LogoutCleanUp {
  private running: Promise<void> | undefined

  constructor(private readonly needs: Needs) {}

  /** Tells the newspaper that the session is over. The reader is signed out here whatever it answers. */
  async remoteLogout(): Promise<void> {
    const { accounts, kept, reporter, connection, signOutMark } = this.needs
    // There may have been another one before, of somebody else.
    const { accessToken, isUnheard } = kept
    const onHeard = () => {
      kept.isUnheard = isUnheard
    }
    kept.isUnheard = true
    signOutMark.set()
    try {
      const isDone = await within(patience, this.endSession())
      if (!isDone) throw new ApiException('', { kind: 'timeout' })
      signOutMark.clear()
      onHeard()
      log.debug('[KV-DEBUG][AUTH_LOGOUT] 📡 Logout remoto completado')
    } catch (error) {
      log.debug(`[KV-DEBUG][AUTH_LOGOUT] ⚠️ Error cerrando sesión en backend: ${error}`)
      connection?.reloadOnReturn(error, () => this.endLate(accessToken, onHeard), this)
      const status = error instanceof ApiException ? (error.statusCode ?? 0) : 0
      const failureReason = logoutFailureCode(error, status)
      reportAuthError(reporter, error, 'remote_logout', 'Remote logout failed', {
        originLayer: 'app_data',
        endpointTemplate: accounts.logoutAddress,
        httpStatus: status || undefined,
        failureReason,
        owner: status === 0 ? 'network' : status < 500 ? 'app' : 'backend',
        ...harmless,
        reportPolicy: 'breadcrumb_only',
        suppressionReason: 'remote_logout_local_cleanup_continued',
        context: {
          http_method: 'POST',
          logout_local_cleanup: 'continued',
          logout_failure_type: failureReason === 'sso_logout_timeout' ? 'timeout' : errorName(error),
          logout_timeout_ms: String(patience),
        },
      })
    }
  }

  /** A token of yesterday can't end the session; the one that follows it can. */
  private async endSession(): Promise<void> {
    const { accounts, kept, renew } = this.needs
    try {
      await accounts.logout(kept.accessToken)
    } catch (error) {
      const isOutdated = error instanceof ApiException && error.statusCode === 401
      if (!isOutdated) throw error
      await accounts.logout((await renew()) ? kept.accessToken : '')
    }
  }

  /** A sign-out that was under way when the app ended, or of which the newspaper hasn't heard for want of a connection. */
  async finishLogout(): Promise<void> {
    const { kept, signOutMark } = this.needs
    if (kept.isLeaving) await this.clearLocalSession()
    if (signOutMark.isSet()) await this.endLate('')
  }

  /** The token is all that was kept for it, and it doesn't say whose it was. */
  private async endLate(accessToken: string, onHeard?: () => void): Promise<void> {
    const { accounts, connection, kept, signOutMark } = this.needs
    // Without one, the browser's cookies say whose session ends: by now that of somebody else.
    if (accessToken === '' && kept.isSignedIn) return
    const end = (token: string) => accounts.logout(token).catch((error: unknown) => error)
    let failure = await end(accessToken)
    // Browsers hold cookies that only the server can take away, whatever became of the token.
    if (isRefusal(failure) && accessToken !== '' && !kept.isSignedIn) failure = await end('')
    if (!failure) onHeard?.()
    // Also when the newspaper doesn't know the token any more.
    if (!failure || isRefusal(failure)) signOutMark.clear()
    else connection?.reloadOnReturn(failure, () => this.endLate(accessToken, onHeard), this)
  }

  /** A new session has taken the place of the one that was left. */
  forgetSignOut(): void {
    this.needs.signOutMark.clear()
  }

  /** Resolves when nothing of the reader is left. A sign-in waits for it. */
  clearLocalSession(): Promise<void> {
    this.running ??= this.clear().finally(() => {
      this.running = undefined
    })
    return this.running
  }

  get isDone(): Promise<void> {
    return this.running ?? Promise.resolve()
  }

  private async clear() {
    const { kept, accounts, steps } = this.needs
    kept.beginLeaving()
    // The screens show nobody from this moment on; the rest follows.
    const forgotten = kept.forget()
    accounts.forget()
    for (const [name, step] of steps) await this.runLogoutStep(name, step)
    await this.runLogoutStep('clearSensitiveTokens', () => forgotten)
    await kept.hasLeft()
  }

  private async runLogoutStep(name: string, step: () => unknown) {
    try {
      // Some of them tell a server, which may never answer.
      if (!(await within(stepPatience, Promise.resolve(step()))))
        throw new Error('The step goes on by itself')
    } catch (error) {
      log.debug(`[KV-DEBUG][AUTH_LOGOUT] ⚠️ Error en ${name}: ${error}`)
      reportAuthError(this.needs.reporter, error, 'logout_step', `Logout step failed: ${name}`, {
        ...harmless,
        context: { logout_step: name },
      })
    }
  }
}

const harmless = {
  userImpact: 'degraded_experience',
  recoveryState: 'recovered_with_fallback',
  severity: 'P3',
  isRecovered: true,
} as const

function logoutFailureCode(error: unknown, status: number): string {
  if (error instanceof ApiException && error.kind === 'timeout') return 'sso_logout_timeout'
  return status === 0 ? 'sso_logout_exception' : `sso_logout_http_${status}`
}
