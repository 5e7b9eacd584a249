import type { CacheLifetimes } from '@/core/config/CacheLifetimes'
import { log } from '@/core/diagnostics/log'
import { days, minutes, seconds } from '@/core/time/durations'
import { secured } from '@/platform/requests/secured'
import { WorkQueue } from './WorkQueue'
import { withTimeLimit } from './withTimeLimit'

export type AudioAvailability = 'available' | 'unavailable' | 'error'

interface AvailabilityResult {
  readonly kind: AudioAvailability
  /** Milliseconds since the epoch. */
  readonly checkedAt: number
}

type Probe = (url: string) => Promise<AvailabilityResult>

const checksAtOnce = 2
const rememberedAnswers = 256
const probeTimeout = 8 * seconds

/** For car screens, which run without the remote configuration. */
const builtInLifetimes = {
  audioAvailability: (isAvailable: boolean) => (isAvailable ? 7 * days : 30 * minutes),
}

/** Tells which audio files can really be played, for long lists, without flooding the network. */
export class UrlAvailabilityChecker {
  private readonly answers = new Map<string, { result: AvailabilityResult; expiresAt: number }>()
  private readonly running = new Map<string, Promise<AvailabilityResult>>()
  private readonly queue = new WorkQueue(checksAtOnce)

  constructor(
    private readonly probe: Probe,
    private readonly lifetimes: Pick<CacheLifetimes, 'audioAvailability'> = builtInLifetimes,
    private readonly clock: () => number = Date.now,
  ) {}

  async isAvailable(address: string, options: { forceRefresh?: boolean } = {}): Promise<boolean> {
    try {
      return (await this.check(address, options)).kind === 'available'
    } catch {
      return false
    }
  }

  /** True only for an address that has answered already: nobody is asked. */
  isKnownAvailable(address: string): boolean {
    const known = this.answers.get(address.trim())
    return known?.result.kind === 'available' && known.expiresAt >= this.clock()
  }

  async check(address: string, { forceRefresh = false } = {}): Promise<AvailabilityResult> {
    const url = address.trim()
    if (url === '') return { kind: 'unavailable', checkedAt: this.clock() }
    const known = this.answers.get(url)
    if (known && !forceRefresh && known.expiresAt >= this.clock()) return known.result

    const running = this.running.get(url)
    if (running) return running
    const check = this.queue.run(() => this.probeAndRemember(url)).finally(() => this.running.delete(url))
    this.running.set(url, check)
    return check
  }

  private async probeAndRemember(url: string): Promise<AvailabilityResult> {
    const result = await this.probe(url)
    this.remember(url, result)
    return result
  }

  private remember(url: string, result: AvailabilityResult) {
    const lifetime = this.lifetimes.audioAvailability(result.kind === 'available')
    this.answers.set(url, { result, expiresAt: this.clock() + lifetime })
    while (this.answers.size > rememberedAnswers) {
      const byAge = [...this.answers].sort(([, a], [, b]) => a.result.checkedAt - b.result.checkedAt)
      this.answers.delete(byAge[0]![0])
    }
  }
}

/** Asks the audio server itself. Some refuse a HEAD request: those are asked for the first two bytes. */
export function audioProbe(
  request: (url: string, init: RequestInit) => Promise<Response> = (url, init) => fetch(secured(url), init),
  clock: () => number = Date.now,
): Probe {
  const statusOf = async (url: string, method: string, headers: Record<string, string>) =>
    (await withTimeLimit(probeTimeout, (signal) => request(url, { method, headers, signal }))).status
  return async (url) => {
    const checkedAt = clock()
    try {
      let status = await statusOf(url, 'HEAD', { Accept: 'audio/*' })
      if (status === 405 || status === 501) {
        status = await statusOf(url, 'GET', { Range: 'bytes=0-1', Accept: 'audio/*' })
      }
      return { kind: availabilityOf(status), checkedAt }
    } catch (error) {
      log.debug(`[AUDIO_CHECK] Error probing ${url} -> ${error}`)
      return { kind: 'error', checkedAt }
    }
  }
}

function availabilityOf(status: number): AudioAvailability {
  if (status >= 200 && status <= 299) return 'available'
  return status === 404 || status === 410 ? 'unavailable' : 'error'
}
