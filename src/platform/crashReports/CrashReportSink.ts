export interface CrashReport {
  /** The error's type name: reports are grouped by it. */
  readonly name: string
  readonly message: string
  readonly reason: string
  readonly stack: string
  readonly fatal: boolean
}

/**
 * The service that collects crash reports. A report carries every key and every log line written
 * before it. Each operation may fail; the callers in core decide what that means.
 */
export interface CrashReportSink {
  recordError(report: CrashReport): Promise<void>
  log(line: string): Promise<void>
  setKey(key: string, value: string): Promise<void>
  /** The empty text forgets the user. */
  setUser(identifier: string): Promise<void>
  enableCollection(): Promise<void>
}
