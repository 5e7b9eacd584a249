import { makeObservable, observableRef, runInAction } from 'mobx'
import type { TagsService } from '@/core/analytics/tags/TagsService'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import {
  expandTopicAliases,
  normaliseNotificationTopic,
  normaliseNotificationTopics,
} from './notificationTopics'

const key = 'notification_topics_preferences_v1'

interface TopicNeeds {
  preferences: Pick<SharedPreferencesService, 'getTextList' | 'setTextList' | 'ensureInitialized'>
  /** What the push service knows of this reader, so that it can send a topic to whoever wants it. */
  tags(): Pick<TagsService, 'sendTags' | 'deleteTags' | 'getTags' | 'isWaiting'>
  /** The push service knows the topics of each reader by themselves. Nothing for a guest. */
  reader(): string | undefined
  /** Whoever else wants to know what the reader chose. */
  onChosen?: (topics: readonly string[]) => unknown
}

interface TopicChange {
  selected?: Iterable<string>
  /** What is also selected stays. */
  deselected?: Iterable<string>
  /** Names that nothing is sent to any more. */
  extraKeysToDelete?: Iterable<string>
}

/** The topics of which the reader wants notifications: one list, whoever changes it. Any spelling of a topic will do. */
export class NotificationTopicsService {
  private revision = {}

  constructor(private readonly needs: TopicNeeds) {
    makeObservable<this, 'revision'>(this, { revision: observableRef })
  }

  /** Observable, by their one name each. */
  get topics(): readonly string[] {
    void this.revision
    return normaliseNotificationTopics(this.needs.preferences.getTextList(key) ?? [])
  }

  /** Rewrites the list as earlier versions have left it, and gives it. */
  async normaliseStored(): Promise<readonly string[]> {
    await this.needs.preferences.ensureInitialized()
    const { topics } = this
    await this.keep(topics)
    return topics
  }

  /**
   * Adds and takes away, and leaves all other topics as they are. Gives the new list. The push service hears what it
   * wasn't told yet, and no more: the reader's other devices change topics too.
   */
  async syncTopicTags({
    selected = [],
    deselected = [],
    extraKeysToDelete = [],
  }: TopicChange): Promise<readonly string[]> {
    await this.needs.preferences.ensureInitialized()
    const stored = this.topics
    const wanted = normaliseNotificationTopics(selected)
    const unwanted = normaliseNotificationTopics(deselected)
    const removed = unwanted.filter((topic) => !wanted.includes(topic))
    const topics = [...new Set([...stored.filter((topic) => !removed.includes(topic)), ...wanted])]
    const { preferences } = this.needs
    // Earlier versions noted nothing of the kind.
    const untold = preferences.getTextList(this.untoldKey) ?? stored
    const changed = [...new Set([...untold, ...wanted, ...unwanted])]
    const others = Array.from(extraKeysToDelete, (name) => name.trim()).filter(Boolean)
    if (changed.length + others.length === 0) return topics
    await this.keep(topics)
    await preferences.setTextList(this.untoldKey, changed)
    // What can't be told yet waits there; the reader needn't.
    void this.tell(changed, others)
    this.needs.onChosen?.(topics)
    return topics
  }

  private get untoldKey() {
    return `notification_topics_untold_v1:${this.needs.reader() ?? ''}`
  }

  private async tell(changed: readonly string[], others: readonly string[]) {
    const { preferences } = this.needs
    const { untoldKey } = this
    const tags = this.needs.tags()
    const known = await tags.getTags()
    // Somebody else reads by now, or has chosen otherwise.
    if (untoldKey !== this.untoldKey) return
    const { topics } = this
    const chosen = changed.filter((topic) => topics.includes(topic))
    // Hardly any of the names of earlier versions are there: the push service takes few changes at a time.
    const earlier = [...expandTopicAliases(changed), ...others].filter((name) => !known || name in known)
    const gone = new Set([...changed, ...earlier])
    for (const topic of topics) gone.delete(topic)
    await Promise.all([
      chosen.length > 0 && tags.sendTags(Object.fromEntries(chosen.map((topic) => [topic, 'true']))),
      gone.size > 0 && tags.deleteTags([...gone]),
    ])
    const untold = preferences.getTextList(untoldKey)
    if (untold && !tags.isWaiting(changed))
      await preferences.setTextList(
        untoldKey,
        untold.filter((topic) => !changed.includes(topic)),
      )
  }

  /**
   * Takes over what the push service knows of the `managed` topics; it may call them by one of the `names`. Nothing
   * when it can't say.
   */
  async syncFromPushTags(
    managed: Iterable<string>,
    names: ReadonlyMap<string, string>,
  ): Promise<readonly string[] | undefined> {
    const { preferences } = this.needs
    await preferences.ensureInitialized()
    const { untoldKey } = this
    // What the reader has said since, the push service will still hear.
    const untold = preferences.getTextList(untoldKey)
    const known = normaliseNotificationTopics(managed).filter((topic) => !untold?.includes(topic))
    if (known.length === 0) return this.topics
    const { revision } = this
    const tags = await this.needs.tags().getTags()
    if (!tags) return undefined
    // The list has changed meanwhile: that answer is older than the reader's choice.
    if (revision !== this.revision) return this.syncFromPushTags(managed, names)
    const topicOf = (name: string) =>
      normaliseNotificationTopic(
        names.get(name.trim()) ?? names.get(normaliseNotificationTopic(name)) ?? name,
      )
    const enabled = Object.entries(tags)
      .filter(([, value]) => ['true', '1'].includes(value.trim().toLowerCase()))
      .map(([name]) => topicOf(name))
    const topics = [
      ...this.topics.filter((topic) => !known.includes(topic)),
      ...known.filter((topic) => enabled.includes(topic)),
    ]
    await this.keep(topics)
    // It need not hear its own answer: another device may have changed that by then.
    if (!untold)
      await preferences.setTextList(
        untoldKey,
        topics.filter((topic) => !known.includes(topic)),
      )
    this.needs.onChosen?.(topics)
    return topics
  }

  private async keep(topics: readonly string[]) {
    await this.needs.preferences.setTextList(key, topics)
    runInAction(() => {
      this.revision = {}
    })
  }
}
