import { wait } from '@/core/async/wait'
import { log } from '@/core/diagnostics/log'
import { seconds } from '@/core/time/durations'
import type { AppLifecycle } from '@/platform/appLifecycle/AppLifecycle'
import type { PushTags } from '@/platform/push/PushTags'

interface Needs {
  /** Nothing in a build without the push service. */
  tags: PushTags | undefined
  lifecycle: Pick<AppLifecycle, 'isInForeground'>
  /** Until a sign-out is over, the push service takes all that it is told for the reader who leaves. */
  whenSignedOut?: () => Promise<void>
  /** What fails without a network is told when there is one again. */
  reloadAfterLoss?: (load: () => unknown) => unknown
}

/** The push service takes in what it was told before it is told more. */
const pause = 0.5 * seconds
const queuePause = 2 * seconds

/**
 * The one door to the tags that notifications are aimed by. What can't be told yet waits here until the device can
 * receive notifications. No failure reaches a caller.
 */
export class TagsService {
  /** By name; nothing for a tag that must go. */
  private readonly pending = new Map<string, string | undefined>()
  private isProcessing = false

  constructor(private readonly needs: Needs) {}

  sendTags(tags: Readonly<Record<string, string>>): Promise<void> {
    return this.apply(new Map(Object.entries(tags)))
  }

  deleteTags(names: readonly string[]): Promise<void> {
    return this.apply(new Map(names.map((name) => [name, undefined])))
  }

  /** The push service hasn't heard of one of them yet. */
  isWaiting(names: readonly string[]): boolean {
    return names.some((name) => this.pending.has(name))
  }

  /** Nothing when they can't be had now. */
  async getTags(): Promise<Record<string, string> | undefined> {
    if (!(await this.isReady())) return undefined
    try {
      const told = await this.needs.tags?.read()
      return told && this.withPending(told)
    } catch (error) {
      log.debug(`TAGS_SERVICE: ❌ Error leyendo tags de OneSignal: ${error}`)
      return undefined
    }
  }

  /** What still waits is newer than what the push service knows. */
  private withPending(told: Record<string, string>): Record<string, string> {
    const changed = new Map([...Object.entries(told), ...this.pending])
    return Object.fromEntries([...changed].filter((tag): tag is [string, string] => tag[1] !== undefined))
  }

  /** Also for whoever hears that the device can receive notifications from now on. */
  async processPendingQueue(): Promise<void> {
    if (this.isProcessing || !this.needs.tags) return
    this.isProcessing = true
    await wait(queuePause)
    if (await this.isReady()) await this.flush()
    else
      log.debug(
        'TAGS_SERVICE: ⚠️ OneSignal no está listo, tags permanecerán en queue hasta próximo intento manual',
      )
    this.isProcessing = false
  }

  /** What waits was said of a reader who has left. */
  forgetPending() {
    this.pending.clear()
  }

  private readonly retry = () => void this.processPendingQueue()

  private async apply(changes: ReadonlyMap<string, string | undefined>) {
    const named = [...changes].map(([name, value]) => [name.trim(), value] as const).filter(([name]) => name)
    if (named.length === 0 || !this.needs.tags) return
    if (log.isEnabled) log.debug(`TAGS_SERVICE: ${JSON.stringify(Object.fromEntries(named))}`)
    for (const [name, value] of named) this.pending.set(name, value)
    if (await this.isReady()) await this.flush(named.map(([name]) => name))
    else void this.processPendingQueue()
  }

  /** All that waits, or only these. What fails goes on waiting. */
  private async flush(names: Iterable<string> = this.pending.keys()) {
    const told = [...names].filter((name) => this.pending.has(name))
    const values = told.map((name) => [name, this.pending.get(name)] as const)
    const added = values.filter((entry): entry is [string, string] => entry[1] !== undefined)
    const gone = values.filter(([, value]) => value === undefined).map(([name]) => name)
    const { tags } = this.needs
    const isSent = await this.tell('enviando', added.length, () => tags?.add(Object.fromEntries(added)))
    const isDeleted = isSent && (await this.tell('eliminando', gone.length, () => tags?.remove(gone)))
    if (!isDeleted) return
    // Meanwhile somebody may have wished otherwise.
    for (const [name, value] of values) if (this.pending.get(name) === value) this.pending.delete(name)
  }

  private async tell(action: string, count: number, work: () => Promise<void> | undefined) {
    if (count === 0) return true
    try {
      await work()
      await wait(pause)
      return true
    } catch (error) {
      log.debug(`TAGS_SERVICE: ❌ Error ${action} tags directamente: ${error}`)
      this.needs.reloadAfterLoss?.(this.retry)
      return false
    }
  }

  private async isReady(): Promise<boolean> {
    await this.needs.whenSignedOut?.()
    if (!this.needs.lifecycle.isInForeground) return false
    try {
      return (await this.needs.tags?.isSubscribed()) === true
    } catch {
      return false
    }
  }
}
