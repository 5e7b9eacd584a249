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

/**
 * The push service refuses more than a hundred changes in one request. Phones make one of all that they were told within five
 * seconds, and forget what was refused: so many are told at once, and no more before those have left.
 */
const mostAtOnce = 50
const pauseAfter = (changes: number) => Math.max(0.5 * seconds, (6 * seconds * changes) / mostAtOnce)
const queuePause = 2 * seconds

/**
 * The one door to the tags that notifications are aimed by. What can't be told yet waits here until the device can
 * receive notifications. No failure reaches a caller.
 */
export class TagsService {
  /** By name; nothing for a tag that must go. */
  private readonly pending = new Map<string, string | undefined>()
  private isProcessing = false
  private turn: Promise<unknown> = Promise.resolve()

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

  /** All that waits, or only these, some at a time. */
  private async flush(names: readonly string[] = [...this.pending.keys()]) {
    for (let start = 0; start < names.length; start += mostAtOnce) {
      const some = names.slice(start, start + mostAtOnce)
      this.turn = this.turn.then(() => this.tell(some))
      await this.turn
    }
  }

  /** What fails, or finds the app asleep, goes on waiting. */
  private async tell(names: readonly string[]) {
    const { tags, reloadAfterLoss } = this.needs
    if (!tags || !(await this.isReady())) return
    const values = names
      .filter((name) => this.pending.has(name))
      .map((name) => [name, this.pending.get(name)] as const)
    const added = values.filter((entry): entry is [string, string] => entry[1] !== undefined)
    const unwanted = values.filter(([, value]) => value === undefined).map(([name]) => name)
    try {
      const known = unwanted.length > 0 ? await tags.read() : {}
      const gone = unwanted.filter((name) => Object.hasOwn(known, name))
      if (added.length > 0) await tags.add(Object.fromEntries(added))
      if (gone.length > 0) await tags.remove(gone)
      // Meanwhile somebody may have wished otherwise.
      for (const [name, value] of values) if (this.pending.get(name) === value) this.pending.delete(name)
      const changes = added.length + gone.length
      if (changes > 0) await wait(pauseAfter(changes))
    } catch (error) {
      log.debug(`TAGS_SERVICE: ❌ Error enviando tags directamente: ${error}`)
      reloadAfterLoss?.(this.retry)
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
