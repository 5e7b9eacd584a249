import type { ErrorReporter } from '../reports/ErrorReporter'
import { hashSha256Hex } from '../reports/hashSha256Hex'
import { routePathKey } from '../reports/routeKeys'
import { StartupTimeline } from './StartupTimeline'

const SESSION_KEYS = [
  'startup_session_id',
  'startup_type',
  'startup_status',
  'startup_phase',
  'startup_elapsed_ms',
  'startup_timeline',
  'startup_trigger',
  'startup_trigger_source',
  'startup_trigger_url_path',
  'startup_trigger_url_hash',
  'startup_first_frame_ms',
  'startup_first_route_path',
  'startup_first_route_source',
  'startup_pending_deeplink',
  'startup_error_phase',
]

/**
 * Makes a launch that fails or takes too long visible in the crash reports: how far it came, when, and
 * what set it off. Phases are followed until the reader sees the first screen after the splash.
 */
export class StartupSession {
  private id: string | undefined
  private isFinished = false
  private startedAt = 0
  /** What had already passed when the session began. */
  private baseElapsedMs = 0
  private readonly timeline = new StartupTimeline()

  constructor(
    private readonly reporter: Pick<
      ErrorReporter,
      'applyContextKeys' | 'clearContextKeys' | 'contextKey' | 'logEventWithFields'
    >,
    private readonly clock: () => number = Date.now,
    private readonly random: () => number = Math.random,
  ) {}

  get isInProgress(): boolean {
    return this.id !== undefined && !this.isFinished
  }

  private get isTracking(): boolean {
    return this.id !== undefined && !this.reporter.contextKey('startup_first_route_path')
  }

  private get elapsedMs(): number {
    return this.baseElapsedMs + this.clock() - this.startedAt
  }

  /** `phaseTimes` holds the phases recorded so far with their milliseconds, in their order. */
  async begin(phaseTimes: ReadonlyMap<string, number>): Promise<void> {
    this.id = `startup_cold_start_${Math.floor(this.clock())}_${Math.floor(this.random() * 2 ** 32)}`
    this.isFinished = false
    this.startedAt = this.clock()
    this.baseElapsedMs = Math.max(0, ...phaseTimes.values())
    this.timeline.clear()
    for (const [phase, ms] of phaseTimes) this.timeline.append(phase, ms)

    const facts = {
      startup_session_id: this.id,
      startup_type: 'cold_start',
      startup_phase: [...phaseTimes.keys()].at(-1) ?? 'started',
      startup_elapsed_ms: this.baseElapsedMs,
      startup_timeline: this.timeline.text,
      startup_trigger: 'app_launch',
      startup_trigger_source: 'main',
    }
    await this.reporter.clearContextKeys(SESSION_KEYS)
    await this.reporter.applyContextKeys({
      ...facts,
      startup_status: 'in_progress',
      startup_pending_deeplink: false,
    })
    this.reporter.logEventWithFields('startup_session_started', facts)
  }

  async recordPhase(
    phase: string,
    elapsedMs = this.elapsedMs,
    extra: Readonly<Record<string, unknown>> = {},
  ) {
    if (!this.isTracking) return
    const startup_elapsed_ms = Math.max(0, elapsedMs)
    this.timeline.append(phase, startup_elapsed_ms)
    const facts = { startup_phase: phase, startup_elapsed_ms, ...extra }
    await this.reporter.applyContextKeys({ ...facts, startup_timeline: this.timeline.text })
    this.reporter.logEventWithFields('startup_phase', { startup_session_id: this.id, ...facts })
  }

  /** A link started the app, or arrived while it was starting. */
  async recordTrigger({ link, source, isPending }: { link: string; source: string; isPending: boolean }) {
    if (!this.isTracking) return
    const facts = {
      startup_trigger: 'deep_link',
      startup_trigger_source: source || undefined,
      startup_pending_deeplink: isPending,
      startup_elapsed_ms: this.elapsedMs,
      startup_trigger_url_path: routePathKey(link.replace(/^[a-z][a-z0-9+.-]*:(\/\/[^/?#]*)?/i, '')),
      startup_trigger_url_hash: hashSha256Hex(link).slice(0, 16),
    }
    await this.reporter.applyContextKeys(facts)
    this.reporter.logEventWithFields('startup_trigger', { startup_session_id: this.id, ...facts })
  }

  /** The first screen after the splash; from then on the start-up is no longer followed. */
  async recordFirstRoute(location: string, source: string | undefined): Promise<void> {
    const path = routePathKey(location)
    if (!this.isTracking || path === '/') return
    const facts = {
      startup_first_route_path: path,
      startup_first_route_source: source || undefined,
      startup_elapsed_ms: this.elapsedMs,
    }
    await this.reporter.applyContextKeys({ startup_phase: 'first_route_observed', ...facts })
    this.reporter.logEventWithFields('startup_first_route', { startup_session_id: this.id, ...facts })
  }

  async markCompleted(elapsedMs: number): Promise<void> {
    if (this.id === undefined) return
    await this.finish('first_frame_rendered', elapsedMs, 'startup_completed', {
      keys: { startup_status: 'completed', startup_first_frame_ms: elapsedMs },
    })
  }

  /** Only a launch that is still under way can fail. */
  async markFailed(elapsedMs: number): Promise<void> {
    if (!this.isInProgress) return
    await this.finish('run_zoned_guarded', elapsedMs, 'startup_failed', {
      keys: { startup_status: 'failed', startup_error_phase: 'run_zoned_guarded' },
      fields: { reason: 'Unhandled async error' },
    })
  }

  private async finish(
    phase: string,
    elapsedMs: number,
    event: string,
    { keys, fields }: { keys: Record<string, unknown>; fields?: Record<string, unknown> },
  ) {
    this.isFinished = true
    this.timeline.append(phase, elapsedMs)
    const facts = {
      startup_phase: phase,
      startup_elapsed_ms: elapsedMs,
      startup_timeline: this.timeline.text,
    }
    await this.reporter.applyContextKeys({ ...facts, ...keys })
    this.reporter.logEventWithFields(event, { startup_session_id: this.id, ...facts, ...fields })
  }
}
