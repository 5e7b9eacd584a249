import { makeAutoObservable, runInAction } from 'mobx'
import { log } from '@/core/diagnostics/log'
import type { NotificationTopicsService } from '@/core/topics/NotificationTopicsService'

/** What the reader switches while the settings are open. It counts once they say "Aplicar". */
export class TopicChoice {
  selected: ReadonlySet<string> = new Set()
  isLoading = true
  isApplying = false
  private hasUserChanges = false
  private syncedWith = ''

  constructor(private readonly topics: NotificationTopicsService) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  /** Begins with what the device has stored, written anew under the names of today. */
  async load(): Promise<void> {
    const stored = await this.topics.normaliseStored()
    runInAction(() => {
      this.selected = new Set(stored)
      this.isLoading = false
    })
  }

  has(topic: string): boolean {
    return this.selected.has(topic)
  }

  hasAll(topics: readonly string[]): boolean {
    return topics.length > 0 && topics.every((topic) => this.selected.has(topic))
  }

  change(topics: readonly string[], isWanted: boolean) {
    this.hasUserChanges = true
    const others = [...this.selected].filter((topic) => !topics.includes(topic))
    this.selected = new Set(isWanted ? [...others, ...topics] : others)
  }

  /** The push service may know better, such as after a new sign-in. What the reader has switched meanwhile stays. */
  async follow(managed: readonly string[], names: ReadonlyMap<string, string>): Promise<void> {
    const signature = JSON.stringify([[...managed].sort(), [...names].sort()])
    if (this.isLoading || managed.length === 0 || signature === this.syncedWith) return
    const before = this.syncedWith
    this.syncedWith = signature
    try {
      const topics = await this.topics.syncFromPushTags(managed, names)
      if (!topics) this.syncedWith = before
      else if (!this.hasUserChanges)
        runInAction(() => {
          this.selected = new Set(topics)
        })
    } catch (error) {
      log.debug(`NotificationCenterSettingsView: Error sincronizando tags desde OneSignal: ${error}`)
    }
  }

  async apply(managed: readonly string[], extraKeysToDelete: readonly string[]): Promise<void> {
    this.isApplying = true
    try {
      await this.topics.syncTopicTags({ selected: this.selected, deselected: managed, extraKeysToDelete })
      this.hasUserChanges = false
    } finally {
      runInAction(() => {
        this.isApplying = false
      })
    }
  }
}
