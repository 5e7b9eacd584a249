import type { CacheLifetimes } from '@/core/config/CacheLifetimes'
import { log } from '@/core/diagnostics/log'
import { seconds } from '@/core/time/durations'
import { secured } from '@/platform/requests/secured'
import { WorkQueue } from './WorkQueue'
import { withTimeLimit } from './withTimeLimit'

export type AudioAvailability = 'available' | 'unavailable' | 'error'

/** Rejects when nobody has answered. */
type Probe = (url: string) => Promise<AudioAvailability>

const checksAtOnce = 2
const rememberedAnswers = 256
const probeTimeout = 8 * seconds

/** Tells which audio files can really be played, for long lists, without flooding the network. */
export class UrlAvailabilityChecker {
  /** The oldest first. */
  private readonly answers = new Map<string, { kind: AudioAvailability; expiresAt: number }>()
  private readonly running = new Map<string, Promise<AudioAvailability>>()
  private readonly queue = new WorkQueue(checksAtOnce)

  constructor(
    private readonly probe: Probe,
    private readonly lifetimes: Pick<CacheLifetimes, 'audioAvailability'>,
    private readonly clock: () => number = Date.now,
  ) {}

  async isAvailable(address: string, options: { forceRefresh?: boolean } = {}): Promise<boolean> {
    return (await this.check(address, options)) === 'available'
  }

  /** True only for an address that has answered already: nobody is asked. */
  isKnownAvailable(address: string): boolean {
    return this.known(address.trim()) === 'available'
  }

  async check(address: string, { forceRefresh = false } = {}): Promise<AudioAvailability> {
    const url = address.trim()
    if (url === '') return 'unavailable'
    const known = (!forceRefresh && this.known(url)) || this.running.get(url)
    if (known) return known
    const check = this.queue.run(() => this.probeAndRemember(url)).finally(() => this.running.delete(url))
    this.running.set(url, check)
    return check
  }

  private known(url: string): AudioAvailability | undefined {
    const answer = this.answers.get(url)
    return answer && answer.expiresAt >= this.clock() ? answer.kind : undefined
  }

  private async probeAndRemember(url: string): Promise<AudioAvailability> {
    let kind: AudioAvailability
    try {
      kind = await this.probe(url)
    } catch (error) {
      log.debug(`[AUDIO_CHECK] Error probing ${url} -> ${error}`)
      // A lost network says nothing of the recording: the next who wants to hear it asks anew.
      return 'error'
    }
    const expiresAt = this.clock() + this.lifetimes.audioAvailability(kind === 'available')
    this.answers.delete(url)
    this.answers.set(url, { kind, expiresAt })
    if (this.answers.size > rememberedAnswers) this.answers.delete(this.answers.keys().next().value!)
    return kind
  }
}

/** Asks the audio server itself. Some refuse a HEAD request: those are asked for the first two bytes. */
export function audioProbe(
  request: (url: string, init: RequestInit) => Promise<Response> = (url, init) => fetch(secured(url), init),
): Probe {
  const statusOf = async (url: string, method: string, headers: Record<string, string>) =>
    (await withTimeLimit(probeTimeout, (signal) => request(url, { method, headers, signal }))).status
  return async (url) => {
    let status = await statusOf(url, 'HEAD', { Accept: 'audio/*' })
    if (status === 405 || status === 501) {
      status = await statusOf(url, 'GET', { Range: 'bytes=0-1', Accept: 'audio/*' })
    }
    return availabilityOf(status)
  }
}

function availabilityOf(status: number): AudioAvailability {
  if (status >= 200 && status <= 299) return 'available'
  return status === 404 || status === 410 ? 'unavailable' : 'error'
}
