export interface CrashReport {
  /** The error's type name: reports are grouped by it. */
  readonly name: string
  readonly message: string
  readonly reason: string
  readonly stack: string
  readonly fatal: boolean
  /** What each report says of itself, under the same few names. */
  readonly keys: Readonly<Record<string, string>>
  /** What only some have to say. */
  readonly details: Readonly<Record<string, string>>
}

/**
 * The service that collects crash reports. A report carries its own keys, all that were set before it, and the
 * log lines that were written until then. Each operation may fail; the callers in core decide what that means.
 */
export interface CrashReportSink {
  recordError(report: CrashReport): Promise<void>
  log(line: string): Promise<void>
  /** What holds until it is set again. */
  setKeys(keys: Readonly<Record<string, string>>): Promise<void>
  /** The empty text forgets the user. */
  setUser(identifier: string): Promise<void>
  enableCollection(): Promise<void>
}
