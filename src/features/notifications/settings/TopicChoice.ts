import { makeAutoObservable, runInAction } from 'mobx'
import { log } from '@/core/diagnostics/log'
import type { NotificationTopicsService } from '@/core/topics/NotificationTopicsService'

/** What the reader switches while the settings are open. It counts once they say "Aplicar". */
export class TopicChoice {
  isLoading = true
  isApplying = false
  /** What the reader has said of all topics. It holds for those as well that are only known later. */
  all: boolean | undefined = undefined
  /** What they have said of single ones since. All others are as the device has stored them. */
  private changes: ReadonlyMap<string, boolean> = new Map()
  /** What the push service was last asked about, unless it couldn't say. */
  private followed: readonly string[] | undefined = undefined

  constructor(private readonly topics: NotificationTopicsService) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  /** Begins with what the device has stored, written anew under the names of today. */
  async load(): Promise<void> {
    await this.topics.normaliseStored()
    runInAction(() => {
      this.isLoading = false
    })
  }

  has(topic: string): boolean {
    return this.changes.get(topic) ?? this.all ?? this.stored.has(topic)
  }

  hasAll(topics: readonly string[]): boolean {
    return topics.length > 0 && topics.every(this.has)
  }

  change(topic: string, isWanted: boolean) {
    this.changes = new Map(this.changes).set(topic, isWanted)
  }

  changeAll(isWanted: boolean) {
    this.all = isWanted
    this.changes = new Map()
  }

  /** The push service may know better, such as after a new sign-in. What the reader has switched meanwhile stays. */
  async follow(managed: readonly string[], names: ReadonlyMap<string, string>): Promise<void> {
    if (this.followed === managed) return
    this.followed = managed
    const known = await this.topics.syncFromPushTags(managed, names).catch((error) => {
      log.debug(`NotificationCenterSettingsView: Error sincronizando tags desde OneSignal: ${error}`)
    })
    if (!known && this.followed === managed) this.followed = undefined
  }

  /**
   * Tells only what was switched: the reader's other devices may have changed the rest since. Of the names of earlier
   * versions those go that mean no other topic.
   */
  async apply(
    managed: readonly string[],
    earlierNames: readonly string[],
    names: ReadonlyMap<string, string>,
  ): Promise<void> {
    this.isApplying = true
    try {
      const switched = [...new Set([...(this.all === undefined ? [] : managed), ...this.changes.keys()])]
      await this.topics.syncTopicTags({
        selected: switched.filter(this.has),
        deselected: switched,
        extraKeysToDelete: earlierNames.filter((name) => {
          const topic = names.get(name)
          return topic === undefined || switched.includes(topic)
        }),
      })
      runInAction(() => {
        this.all = undefined
        this.changes = new Map()
      })
    } finally {
      runInAction(() => {
        this.isApplying = false
      })
    }
  }

  private get stored(): ReadonlySet<string> {
    return new Set(this.topics.topics)
  }
}
