import { makeObservable, observableRef } from 'mobx'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import {
  expandTopicAliases,
  normaliseNotificationTopic,
  normaliseNotificationTopics,
} from './notificationTopics'

const key = 'notification_topics_preferences_v1'

/** What the push service knows of this device, so that it can send a topic to whoever wants it. */
export interface PushTags {
  sendTags(tags: Readonly<Record<string, string>>): Promise<void>
  deleteTags(keys: readonly string[]): Promise<void>
  /** Nothing while the push service can't say. */
  getTags(): Promise<Readonly<Record<string, string>> | undefined>
}

interface TopicNeeds {
  preferences: Pick<SharedPreferencesService, 'getTextList' | 'setTextList' | 'ensureInitialized'>
  tags: PushTags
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

  /** Adds and takes away, and leaves all other topics as they are. Gives the new list. */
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
    await this.keep(topics)

    const { tags, onChosen } = this.needs
    const gone = new Set([
      ...removed,
      ...expandTopicAliases([...stored, ...wanted, ...unwanted]),
      ...Array.from(extraKeysToDelete, (name) => name.trim()).filter(Boolean),
    ])
    for (const topic of topics) gone.delete(topic)
    if (topics.length > 0) await tags.sendTags(Object.fromEntries(topics.map((topic) => [topic, 'true'])))
    if (gone.size > 0) await tags.deleteTags([...gone])
    await onChosen?.(topics)
    return topics
  }

  /**
   * Takes over what the push service knows of the `managed` topics; it may call them by one of the `names`. Nothing
   * when it can't say.
   */
  async syncFromPushTags(
    managed: Iterable<string>,
    names: ReadonlyMap<string, string>,
  ): Promise<readonly string[] | undefined> {
    await this.needs.preferences.ensureInitialized()
    const known = normaliseNotificationTopics(managed)
    if (known.length === 0) return this.topics
    const tags = await this.needs.tags.getTags()
    if (!tags) return undefined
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
    await this.needs.onChosen?.(topics)
    return topics
  }

  private async keep(topics: readonly string[]) {
    await this.needs.preferences.setTextList(key, topics)
    this.revision = {}
  }
}
