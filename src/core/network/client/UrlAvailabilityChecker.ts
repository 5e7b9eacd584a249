import type { CacheLifetimes } from '@/core/config/CacheLifetimes'
import { log } from '@/core/diagnostics/log'
import { seconds } from '@/core/time/durations'
import { secured } from '@/platform/requests/secured'
import type { Connection } from '../connection/Connection'
import { ApiException, isOutage } from '../failures/ApiException'
import { WorkQueue } from './WorkQueue'
import { withTimeLimit } from './withTimeLimit'

export type AudioAvailability = 'available' | 'unavailable' | 'error'

/** Rejects when nobody has answered. */
type Probe = (url: string) => Promise<AudioAvailability>
/** Gives whether there was an answer. */
type Question = () => Promise<boolean>

const checksAtOnce = 2
const rememberedAnswers = 256
const probeTimeout = 8 * seconds

/** Tells which audio files can really be played, for long lists, without flooding the network. */
export class UrlAvailabilityChecker {
  /** The oldest first. */
  private readonly answers = new Map<string, { kind: AudioAvailability; expiresAt: number }>()
  private readonly running = new Map<string, Promise<AudioAvailability | undefined>>()
  private readonly queue = new WorkQueue(checksAtOnce)
  /** What nobody has answered yet. */
  private readonly open = new Set<Question>()
  private stopWaiting = () => {}

  constructor(
    private readonly probe: Probe,
    private readonly lifetimes: Pick<CacheLifetimes, 'audioAvailability'>,
    private readonly connection: Pick<Connection, 'whenBack'>,
    private readonly clock: () => number = Date.now,
  ) {}

  /**
   * Tells once whether it can be played, as soon as somebody has said so: what can't be asked now is asked again when the
   * connection returns. The returned function calls it off.
   */
  whenKnown(
    address: string,
    tell: (isAvailable: boolean) => void,
    options: { forceRefresh?: boolean } = {},
  ): () => void {
    const ask: Question = async () => {
      const answer = await this.check(address, options)
      const isWanted = this.open.delete(ask)
      if (isWanted && answer) tell(answer === 'available')
      else if (isWanted) this.open.add(ask)
      return answer !== undefined
    }
    this.open.add(ask)
    void ask().then((isAnswered) => isAnswered || this.wait())
    return () => {
      this.open.delete(ask)
      if (this.open.size === 0) this.stopWaiting()
    }
  }

  /** The longest waiting finds out whether there is anybody to ask; only then do the others come. */
  private wait() {
    this.stopWaiting()
    if (this.open.size === 0) return
    this.stopWaiting = this.connection.whenBack(async () => {
      const [first, ...others] = this.open
      const isBack = !first || (await first())
      const answers = isBack ? await Promise.all(others.map((ask) => ask())) : []
      if (!isBack || answers.includes(false)) this.wait()
    }, this)
  }

  /** True only for an address that has answered already: nobody is asked. */
  isKnownAvailable(address: string): boolean {
    return this.known(address.trim()) === 'available'
  }

  /** Nothing when nobody could be asked. */
  async check(address: string, { forceRefresh = false } = {}): Promise<AudioAvailability | undefined> {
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

  private async probeAndRemember(url: string): Promise<AudioAvailability | undefined> {
    let kind: AudioAvailability
    try {
      kind = await this.probe(url)
    } catch (error) {
      log.debug(`[AUDIO_CHECK] Error probing ${url} -> ${error}`)
      // That says nothing of the recording: the next who wants to hear it asks anew.
      return undefined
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
  const failure = ApiException.forStatus(status)
  if (isOutage(failure)) throw failure
  return status === 404 || status === 410 ? 'unavailable' : 'error'
}
