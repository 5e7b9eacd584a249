import { log } from '../log'
import type { CrashReporter } from './CrashReporter'
import { sanitiseContextMap, sanitiseCustomKeys } from './contextSanitising'
import { DIAGNOSTICS_SCHEMA_VERSION, type ErrorDescriptor } from './ErrorDescriptor'
import { errorName, errorStack, errorText } from './errorText'
import type { ReportedFailure } from './failureJudgement'
import { RecentFailures } from './RecentFailures'
import type { ErrorReportPolicy } from './reportWords'

interface ReportOptions {
  /** What failed, in a few words: "App navigation failure". */
  readonly reason?: string
  /** Whether the caller considers it a crash; known noise of network and platform never is. */
  readonly fatal?: boolean
}

interface EventOptions {
  readonly descriptor?: ErrorDescriptor
  readonly fields?: Readonly<Record<string, unknown>>
  readonly policy?: ErrorReportPolicy
  readonly suppressionReason?: string
}

/**
 * Every failure of the app is reported here. Some become crash reports; noise, repeats and what a
 * descriptor asks to keep quiet become breadcrumbs, which show what happened before the next report.
 * None of it ever fails its caller.
 */
export class ErrorReporter {
  private readonly recentFailures: RecentFailures
  private readonly contextKeys = new Map<string, string>()

  constructor(
    private readonly crashReporter: CrashReporter,
    private readonly buildKeys: () => Readonly<Record<string, string>>,
    clock: () => number = Date.now,
  ) {
    this.recentFailures = new RecentFailures(clock)
  }

  /** Settles when the failure has been dealt with; there is no need to wait for it. */
  async recordError(error: unknown, descriptor: ErrorDescriptor, options: ReportOptions = {}): Promise<void> {
    if (!this.crashReporter.isAvailable) return
    const { reason = '', fatal = false } = options
    const stack = errorStack(error)
    const failure: ReportedFailure = { error, descriptor, reason, stack, requestedFatal: fatal }
    const calledFrom = stack || (new Error().stack ?? '')
    try {
      const judging = await import('./judging')
      const judgement = judging.judgeFailure(failure)
      log.debug(`ErrorReporter: ${judging.verdictOf(judgement)}`)
      if (!judging.isReportWanted(failure, judgement, this, this.recentFailures)) return
      await this.crashReporter.send({
        name: errorName(error),
        message: errorText(error),
        reason,
        stack: calledFrom,
        fatal: judgement.effectiveFatal,
        ...judging.reportKeys(failure, judgement, this.buildKeys()),
      })
    } catch (fault) {
      log.debug(`ErrorReporter: Error not reported: ${fault}`)
    }
  }

  /** Writes a breadcrumb. Fields win over the descriptor's keys, and these over policy and reason. */
  logDiagnosticEvent(event: string, options: EventOptions = {}): void {
    const { descriptor, fields, policy = 'breadcrumb_only', suppressionReason } = options
    const context = sanitiseContextMap({
      diagnostics_schema_version: DIAGNOSTICS_SCHEMA_VERSION,
      report_policy: policy,
      suppression_reason: suppressionReason?.trim() || undefined,
      ...descriptor?.toMap(),
      ...fields,
    })
    this.crashReporter.log(`${event} | ${JSON.stringify(context)}`)
  }

  logEventWithFields(event: string, fields: Readonly<Record<string, unknown>>): void {
    this.logDiagnosticEvent(event, { fields })
  }

  /** What `applyContextKeys` last set. */
  contextKey(key: string): string | undefined {
    return this.contextKeys.get(key)
  }

  /** For facts that hold until they are set again; every later report carries them. */
  applyContextKeys(keys: Readonly<Record<string, unknown>>): Promise<void> {
    const texts = sanitiseCustomKeys(keys)
    for (const [key, text] of Object.entries(texts)) this.contextKeys.set(key, text)
    return this.setCustomKeys(texts)
  }

  clearContextKeys(keys: readonly string[]): Promise<void> {
    for (const key of keys) this.contextKeys.delete(key)
    return this.setCustomKeys(Object.fromEntries(keys.map((key) => [key, ''])))
  }

  /** For ready-made keys: they are written as they are and not remembered. */
  setCustomKeys(keys: Readonly<Record<string, string>>): Promise<void> {
    return this.crashReporter.setCustomKeys(keys)
  }

  /** "resumed" is in front; every other state is behind. */
  setLifecycleKeys(state: string): Promise<void> {
    return this.applyContextKeys({ app_lifecycle_state: state, app_in_foreground: state === 'resumed' })
  }

  setLocaleKey(locale: string): Promise<void> {
    return this.applyContextKeys({ device_locale: locale || 'unknown' })
  }

  /** The identifier is a pseudonym; the empty text forgets it. */
  setUserIdentifier(identifier: string): Promise<void> {
    return this.crashReporter.setUserIdentifier(identifier)
  }

  /** At logout nothing of the reader stays in later reports. */
  async clearUserKeys(): Promise<void> {
    await this.setUserIdentifier('')
    await this.setCustomKeys({ user_type: '', subscription_type: '', notifications_enabled: '' })
  }
}
