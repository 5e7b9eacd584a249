import type { CrashReport } from '../crashReports/CrashReportSink'

/**
 * What the app would have told its crash, performance and analytics services, kept in memory where
 * those services are not configured. Tests and a developer's console read it; nothing leaves it.
 */
interface NotedReport {
  readonly at: number
  readonly name: string
  readonly message: string
  readonly reason: string
  readonly fatal: boolean
  readonly stack: string
  /** Its own, and those that stood when it was made. */
  readonly keys: Readonly<Record<string, string>>
  /** The breadcrumbs written before it, oldest first. */
  readonly breadcrumbs: readonly string[]
}

interface NotedTrace {
  readonly name: string
  readonly startedAt: number
  readonly durationMs: number
  readonly attributes: Readonly<Record<string, string>>
  readonly metrics: Readonly<Record<string, number>>
}

interface NotedEvent {
  readonly at: number
  /** Who was told, in whose words. */
  readonly service: string
  readonly name: string
  readonly parameters: Readonly<Record<string, unknown>>
}

const LIMITS = { reports: 50, breadcrumbs: 200, traces: 200, events: 500 }

export class DiagnosticsNotebook {
  readonly reports: NotedReport[] = []
  readonly breadcrumbs: string[] = []
  readonly traces: NotedTrace[] = []
  readonly events: NotedEvent[] = []
  readonly keys: Record<string, string> = {}
  user = ''
  /** By what notifications and campaigns would choose the reader. */
  readonly tags: Record<string, string> = {}
  readonly profile: Record<string, unknown> = {}

  constructor(private readonly clock: () => number = Date.now) {}

  /** The phases of this launch with their milliseconds, oldest first: "env_ready:41". */
  get startupTimeline(): readonly string[] {
    return this.keys.startup_timeline ? this.keys.startup_timeline.split('>') : []
  }

  noteReport({ keys, details, ...report }: CrashReport) {
    const noted = {
      ...report,
      at: this.clock(),
      keys: { ...this.keys, ...keys, ...details },
      breadcrumbs: [...this.breadcrumbs],
    }
    keepLast(this.reports, noted, LIMITS.reports)
  }

  noteBreadcrumb(line: string) {
    keepLast(this.breadcrumbs, line, LIMITS.breadcrumbs)
  }

  noteTrace(trace: Omit<NotedTrace, 'durationMs'>) {
    keepLast(this.traces, { ...trace, durationMs: this.clock() - trace.startedAt }, LIMITS.traces)
  }

  noteEvent(name: string, parameters: Readonly<Record<string, unknown>> = {}, service = 'Firebase') {
    keepLast(this.events, { at: this.clock(), service, name, parameters }, LIMITS.events)
  }

  now(): number {
    return this.clock()
  }
}

function keepLast<T>(list: T[], item: T, limit: number) {
  list.push(item)
  if (list.length > limit) list.splice(0, list.length - limit)
}
