import { log } from '@/core/diagnostics/log'
import type { StartupSession } from '@/core/diagnostics/startup/StartupSession'

/** How far a launch has come, and when. The names are read in crash reports: they never change. */
export class StartupPhases {
  readonly times = new Map<string, number>()
  private readonly startedAt: number
  private hasSession = false

  constructor(
    private readonly session: Pick<StartupSession, 'begin' | 'recordPhase'>,
    private readonly clock: () => number = Date.now,
  ) {
    this.startedAt = clock()
  }

  get elapsedMs() {
    return Math.floor(this.clock() - this.startedAt)
  }

  record(phase: string) {
    const ms = this.note(phase)
    if (this.hasSession) void this.session.recordPhase(phase, ms)
  }

  /** Only noted here: the session learns of it in its own way. */
  note(phase: string): number {
    const ms = this.elapsedMs
    this.times.set(phase, ms)
    log.debug(`[STARTUP] ${phase} @ ${ms}ms`)
    return ms
  }

  /** From here on each phase reaches the crash reports as well. */
  async beginSession() {
    await this.session.begin(this.times)
    this.hasSession = true
  }
}
