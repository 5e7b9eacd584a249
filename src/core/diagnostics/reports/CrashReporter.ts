import type { CrashReport, CrashReportSink } from '@/platform/crashReports/CrashReportSink'
import type { RuntimeInfo } from '@/platform/runtimeInfo/RuntimeInfo'
import { redactForReport } from '../secrets/redact'
import { isBlockedKey, normaliseKey } from './contextSanitising'

/**
 * The one door to the crash-report service. Whatever passes it has lost its secrets, and no failure
 * of the service ever comes back through it.
 */
export class CrashReporter {
  private lastReport: Promise<void> = Promise.resolve()
  /** The keys that the last report brought along; the next one must not carry them. */
  private reportKeys: string[] = []

  constructor(private readonly crashReporterIfInitialized: () => CrashReportSink | undefined) {}

  get isAvailable(): boolean {
    try {
      return this.crashReporterIfInitialized() !== undefined
    } catch {
      return false
    }
  }

  log(line: string): void {
    void this.quietly((sink) => sink.log(redactForReport(line)))
  }

  /** All at once: a phone answers each of them late, and a start sets dozens. One that is refused is left out. */
  async setCustomKeys(keys: Readonly<Record<string, string>>): Promise<void> {
    await Promise.all(Object.entries(keys).map(([key, value]) => this.setCustomKey(key, value)))
  }

  private setCustomKey(key: string, value: string): Promise<void> {
    return this.quietly((sink) => sink.setKey(key, safeKeyValue(key, value)))
  }

  setUserIdentifier(identifier: string): Promise<void> {
    return this.quietly((sink) => sink.setUser(redactForReport(identifier)))
  }

  enableCollection(): Promise<void> {
    return this.quietly((sink) => sink.enableCollection())
  }

  /**
   * Reports are sent one after the other, so that each carries only its own keys. `standing` gives
   * the value that a key has when no report sets it.
   */
  send(
    report: CrashReport,
    keys: Readonly<Record<string, string>>,
    standing: (key: string) => string | undefined,
  ): Promise<void> {
    this.lastReport = this.lastReport.then(async () => {
      const leftovers = this.reportKeys.filter((key) => !(key in keys))
      this.reportKeys = Object.keys(keys)
      const restored = Object.fromEntries(leftovers.map((key) => [key, standing(key) ?? '']))
      await this.setCustomKeys({ ...restored, ...keys })
      if (report.reason !== '') this.log(`Error reason: ${report.reason}`)
      await this.quietly((sink) =>
        sink.recordError({
          ...report,
          message: redactForReport(report.message),
          reason: redactForReport(report.reason),
          stack: redactForReport(report.stack),
        }),
      )
    })
    return this.lastReport
  }

  private async quietly(action: (sink: CrashReportSink) => Promise<void>): Promise<void> {
    try {
      const sink = this.crashReporterIfInitialized()
      if (sink) await action(sink)
    } catch {
      // A report that cannot be written has nobody left to be reported to.
    }
  }
}

/** Under a name that promises a secret only flags and small numbers pass. */
function safeKeyValue(key: string, value: string): string {
  const isHarmless = /^(|true|false|unknown|\d{1,3})$/.test(value)
  return isBlockedKey(normaliseKey(key)) && !isHarmless ? '[REDACTED]' : redactForReport(value)
}

/** Done once, as soon as the crash-report service can be reached; the car entry points do it as well. */
export async function setUpCrashReporting(
  crashReporter: CrashReporter,
  runtime: Pick<RuntimeInfo, 'frameworkVersion' | 'engineVersion'>,
  buildKeys: Readonly<Record<string, string>>,
): Promise<void> {
  if (!crashReporter.isAvailable) return
  await crashReporter.enableCollection()
  await crashReporter.setCustomKeys({
    framework_version: runtime.frameworkVersion ?? 'unknown',
    engine_revision: runtime.engineVersion ?? 'unknown',
    ...buildKeys,
  })
}
