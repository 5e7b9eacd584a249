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

  /** What every later report is to tell. */
  setCustomKeys(keys: Readonly<Record<string, string>>): Promise<void> {
    return this.quietly((sink) => sink.setKeys(safeKeys(keys)))
  }

  setUserIdentifier(identifier: string): Promise<void> {
    return this.quietly((sink) => sink.setUser(redactForReport(identifier)))
  }

  enableCollection(): Promise<void> {
    return this.quietly((sink) => sink.enableCollection())
  }

  /** One after the other, so that each carries only its own keys. */
  send(report: CrashReport): Promise<void> {
    this.lastReport = this.lastReport.then(async () => {
      if (report.reason !== '') this.log(`Error reason: ${report.reason}`)
      await this.quietly((sink) =>
        sink.recordError({
          ...report,
          message: redactForReport(report.message),
          reason: redactForReport(report.reason),
          stack: redactForReport(report.stack),
          keys: safeKeys(report.keys),
          details: safeKeys(report.details),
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

function safeKeys(keys: Readonly<Record<string, string>>): Record<string, string> {
  return Object.fromEntries(Object.entries(keys).map(([key, value]) => [key, safeKeyValue(key, value)]))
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
