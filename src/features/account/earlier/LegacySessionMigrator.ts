import { within } from '@/core/async/within'
import { log } from '@/core/diagnostics/log'
import { ApiException, isRefusal } from '@/core/network/failures/ApiException'
import type { KeptSession, NewSession } from '@/core/session/KeptSession'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import { slugify } from '@/core/text/slugify'
import { seconds } from '@/core/time/durations'
import type { AuthDatasource } from '../data/AuthDatasource'
import { type AuthSessionTokens, decodeToken } from '../data/sessions'
import { type AuthReporter, reportAuthError } from '../session/reportAuthError'
import { type EarlierSession, earlierSessionFrom, isJwtShaped, normalizeLegacyToken } from './earlierPayload'

interface Needs {
  readEarlierSession: () => Promise<unknown>
  accounts: Pick<AuthDatasource, 'convertLegacyToken' | 'fetchLegacyIdentity'>
  kept: KeptSession
  preferences: Pick<SharedPreferencesService, 'getNumber' | 'getBool' | 'setNumber' | 'setBool'>
  reporter: AuthReporter
  /** What a new session makes known to the rest of the app, and can wait until the first screen. */
  announce: () => Promise<unknown>
}

const attemptsKey = 'legacyMigrationAttempts'
/** For whoever looks at the device. What decides are the attempts. */
const completedKey = 'legacyMigrationCompleted'
const announcementKey = 'legacyNeedsServiceBootstrap'
const mostAttempts = 3
const patience = 8 * seconds

/** A reader who was signed in to the app before this one stays signed in. */
export class LegacySessionMigrator {
  constructor(private readonly needs: Needs) {}

  /** The first screen waits for it, but not for ever. */
  async migrate(): Promise<void> {
    const { kept, preferences } = this.needs
    if ((preferences.getNumber(attemptsKey) ?? 0) >= mostAttempts) return
    if (kept.isSignedIn) return this.finish()
    let isLate = false
    const attempt = this.attempt(() => isLate)
    isLate = !(await within(patience, attempt))
  }

  /** After the first screen has been drawn. */
  async runPendingServiceBootstrap(): Promise<void> {
    const { preferences, announce } = this.needs
    if (!preferences.getBool(announcementKey)) return
    await announce().catch((error) => this.report(error, 'Legacy migration service bootstrap failure'))
    await preferences.setBool(announcementKey, false)
  }

  private async attempt(isLate: () => boolean): Promise<void> {
    const { kept, preferences, readEarlierSession } = this.needs
    let earlier: EarlierSession | undefined
    try {
      earlier = earlierSessionFrom(await readEarlierSession())
    } catch (error) {
      return this.report(error, 'Legacy session channel platform exception')
    }
    // Nothing there: the next start looks again, which costs nothing.
    if (!earlier) return void preferences.setBool(completedKey, true)
    const converted = new Set<string>()
    try {
      const session = await this.sessionFrom(earlier, converted)
      if (isLate() || kept.isSignedIn) return
      if (!session) return this.finish()
      const isKept = kept.keep(session)
      if (earlier.siteSession) kept.siteSession = earlier.siteSession
      void preferences.setBool(announcementKey, true)
      // An app that ends before that looks again.
      await isKept
      this.finish()
    } catch (error) {
      log.debug(`[LEGACY_MIGRATION] Error decoding legacy access token: ${error}`)
      this.report(error, 'Legacy migration final failure', {
        // Also one that came by the cookie: none fails before its conversion was tried.
        has_access_token: String(earlier.accessToken !== undefined || converted.size > 0),
        conversion_attempts: String(converted.size),
      })
      if (!isLate() && hasAnswered(error)) this.registerFailedAttempt()
    }
  }

  /** Nothing when there is neither a token nor a cookie. */
  private async sessionFrom(
    earlier: EarlierSession,
    converted: Set<string>,
  ): Promise<NewSession | undefined> {
    const { accounts } = this.needs
    let { accessToken, refreshToken } = earlier
    const convert = async (token: string) => {
      if (converted.has(token)) return false
      converted.add(token)
      const tokens = await accounts.convertLegacyToken(token).catch(this.refuseConversion)
      accessToken = normalizeLegacyToken(tokens.accessToken) ?? accessToken
      refreshToken = normalizeLegacyToken(tokens.refreshToken) ?? refreshToken
      return true
    }

    if (accessToken && !isJwtShaped(accessToken)) await convert(accessToken)
    let fallback = earlier.accessToken
    if (!accessToken && earlier.siteSession) {
      const identity = await accounts.fetchLegacyIdentity(earlier.siteSession)
      accessToken = normalizeLegacyToken(identity.accessToken)
      refreshToken = normalizeLegacyToken(identity.refreshToken) ?? refreshToken
      fallback = identity.rawAccessToken || fallback
      // The cookie isn't kept by itself: pages of the site would know a reader whom the app doesn't.
      if (!accessToken) throw new ApiException('Unable to obtain an access token', { kind: 'format' })
    }
    if (!accessToken) return undefined
    const decode = (): NewSession => {
      const tokens: AuthSessionTokens = { accessToken: accessToken ?? '', refreshToken: refreshToken ?? '' }
      const session = decodeToken(tokens)
      return { ...session, refreshToken: tokens.refreshToken || session.areaRefreshToken }
    }
    try {
      return decode()
    } catch (error) {
      // A token of the older kind may only look like one of today's.
      if (await convert(fallback || accessToken)) return decode()
      throw error
    }
  }

  /** Where one reader's token is refused, the update may sign out all of them. */
  private readonly refuseConversion = (error: unknown): never => {
    if (isRefusal(error)) {
      const { statusCode } = error as ApiException
      // In words of its own: those of the server are what readers with a wrong password meet.
      const refusal = new Error(`tokenToJwt status ${statusCode}`)
      this.report(refusal, 'Legacy migration tokenToJwt failure', { status_code: String(statusCode) })
    }
    throw error
  }

  private registerFailedAttempt() {
    const { preferences } = this.needs
    const attempts = (preferences.getNumber(attemptsKey) ?? 0) + 1
    if (attempts >= mostAttempts) return this.finish()
    log.debug(`[LEGACY_MIGRATION] Will retry migration. Attempts: ${attempts}/${mostAttempts}`)
    void preferences.setNumber(attemptsKey, attempts)
  }

  /** Nothing of the earlier app is looked for again. */
  finish() {
    void this.needs.preferences.setNumber(attemptsKey, mostAttempts)
    void this.needs.preferences.setBool(completedKey, true)
  }

  private report(error: unknown, reason: string, context?: Readonly<Record<string, string>>) {
    const isKnown = error instanceof ApiException
    reportAuthError(this.needs.reporter, error, slugify(reason).replaceAll('-', '_'), reason, {
      feature: 'legacy_session_migration',
      originLayer: 'native_bridge',
      userImpact: 'degraded_experience',
      severity: 'P3',
      isRecovered: true,
      reportPolicy: isKnown ? 'breadcrumb_only' : 'report',
      suppressionReason: isKnown ? 'legacy_session_known_recovered_failure' : undefined,
      context,
    })
  }
}

/** Three starts in a tunnel must not cost anybody their session. */
const hasAnswered = (error: unknown) =>
  !(error instanceof ApiException) || error.kind === 'format' || isRefusal(error)
