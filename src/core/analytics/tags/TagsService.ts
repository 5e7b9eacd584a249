import { wait } from '@/core/async/wait'
import { log } from '@/core/diagnostics/log'
import type { Connection } from '@/core/network/connection/Connection'
import { seconds } from '@/core/time/durations'
import type { AppLifecycle } from '@/platform/appLifecycle/AppLifecycle'
import type { PushTags } from '@/platform/push/PushTags'

interface Needs {
  /** Nothing in a build without the push service. */
  tags: PushTags | undefined
  lifecycle: Pick<AppLifecycle, 'isInForeground'>
  /** Until a sign-out is over, the push service takes all that it is told for the reader who leaves. */
  whenSignedOut?: () => Promise<void>
  /** What can't be told without a network is told when there is one again. */
  connection: Pick<Connection, 'isDeviceOffline' | 'whenBack' | 'reloadAfterLoss'>
}

const queuePause = 2 * seconds
/** Phones collect what they are told, and send it once they were told nothing for five seconds. */
const collecting = 6 * seconds
/**
 * The push service refuses a request with more than 100 changes, and the phone's side then forgets them all. What the app's
 * last run has left unsent goes with the first one.
 */
const most = 50

/**
 * The one door to the tags that notifications are aimed by. What can't be told yet waits here until the device can
 * receive notifications. No failure reaches a caller.
 */
export class TagsService {
  /** By name; nothing for a tag that must go. */
  private pending = new Map<string, string | undefined>()
  private isProcessing = false
  /** How many changes the phone may still be collecting. */
  private collected = 0
  private sending: ReturnType<typeof setTimeout> | undefined
  /** One after the other. */
  private flushed = Promise.resolve()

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

  /** For whoever leaves right after choosing more than one request takes: later nobody could tell the rest. */
  async tellRest(): Promise<void> {
    if (this.pending.size > 0 && this.collected >= most) await this.flushed
  }

  /** What waits was said of a reader who has left. */
  forgetPending() {
    this.pending = new Map()
  }

  private readonly retry = () => void this.processPendingQueue()

  private async apply(changes: ReadonlyMap<string, string | undefined>) {
    const named = [...changes].map(([name, value]) => [name.trim(), value] as const).filter(([name]) => name)
    if (named.length === 0 || !this.needs.tags) return
    if (log.isEnabled) log.debug(`TAGS_SERVICE: ${JSON.stringify(Object.fromEntries(named))}`)
    for (const [name, value] of named) this.pending.set(name, value)
    if (await this.isReady()) await this.flush()
    else void this.processPendingQueue()
  }

  private flush(): Promise<void> {
    this.flushed = this.flushed.then(() => this.tellPending())
    return this.flushed
  }

  /** All that waits, a part at a time. What fails goes on waiting. */
  private async tellPending() {
    const { connection } = this.needs
    while (this.pending.size > 0 && (await this.isReady())) {
      // Phones would go on collecting.
      if (connection.isDeviceOffline) return void connection.whenBack(this.retry)
      if (this.collected >= most) await wait(collecting)
      else if (!(await this.tell([...this.pending].slice(0, most - this.collected)))) return
    }
  }

  private async tell(changes: readonly (readonly [string, string | undefined])[]): Promise<boolean> {
    const added = changes.filter((change): change is [string, string] => change[1] !== undefined)
    const gone = changes.filter(([, value]) => value === undefined).map(([name]) => name)
    this.collected += changes.length
    clearTimeout(this.sending)
    this.sending = setTimeout(() => {
      this.collected = 0
    }, collecting)
    const { tags, connection } = this.needs
    const { pending } = this
    let action = 'enviando'
    try {
      if (added.length > 0) await tags?.add(Object.fromEntries(added))
      action = 'eliminando'
      if (gone.length > 0) await tags?.remove(gone)
    } catch (error) {
      log.debug(`TAGS_SERVICE: ❌ Error ${action} tags directamente: ${error}`)
      connection.reloadAfterLoss(this.retry)
      return false
    }
    // Meanwhile somebody may have wished otherwise.
    for (const [name, value] of changes) if (pending.get(name) === value) pending.delete(name)
    return true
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
