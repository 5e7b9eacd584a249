import { clamp } from '@/core/numbers/clamp'
import {
  isJsonObject,
  lenientBoolean,
  lenientInteger,
  parseJsonLeniently,
  trimmedText,
} from '@/core/text/json'
import { windowPreloadDefaults } from './remoteConfigDefaults'

export interface WindowPreloadSettings {
  readonly warmSlotsBefore: number
  readonly warmSlotsAfter: number
  /** Milliseconds. */
  readonly warmMountDelay: number
  readonly autoplayWithSound: boolean
}

export interface FaqItem {
  readonly question: string
  /** Paragraphs, lists, links and emphasis only. */
  readonly answerHtml: string
}

interface NotificationTopicOption {
  readonly title: string
  /** As it was published. */
  readonly key: string
}

/** Topics that a reader can choose to hear of. */
export interface NotificationTopicGroup {
  readonly title: string
  readonly description: string
  readonly options: readonly NotificationTopicOption[]
}

/** Incomplete questions don't count. */
export function parseFaqItems(text: string): FaqItem[] {
  const list = parseJsonLeniently(text)
  if (!Array.isArray(list)) return []
  return list
    .filter(isJsonObject)
    .map((item) => ({ question: trimmedText(item.question), answerHtml: trimmedText(item.answerHtml) }))
    .filter((item) => item.question !== '' && item.answerHtml !== '')
}

/** One that offers nothing is left out. */
export function parseNotificationTopicGroups(text: string): NotificationTopicGroup[] {
  const groups = parseJsonLeniently(text)
  if (!Array.isArray(groups) || !groups.every(isJsonObject)) return []
  return groups
    .map((group) => {
      const choices = group.selections ?? group.items ?? group.options
      return {
        title: trimmedText(group.title),
        description: trimmedText(group.description),
        options: Array.isArray(choices) ? choices.filter(isJsonObject).map(optionOf).filter(isWhole) : [],
      }
    })
    .filter(({ title, options }) => title !== '' && options.length > 0)
}

const optionOf = (option: Record<string, unknown>): NotificationTopicOption => ({
  title: trimmedText(option.title ?? option.label),
  key: trimmedText(option.key ?? option.tag ?? option.alias),
})
const isWhole = ({ title, key }: NotificationTopicOption) => title !== '' && key !== ''

export function parseWindowPreloadSettings(text: string): WindowPreloadSettings {
  const parsed = parseJsonLeniently(text)
  const published = isJsonObject(parsed) ? parsed : {}
  const integer = (key: 'warm_slots_before' | 'warm_slots_after' | 'warm_mount_delay_ms', highest: number) =>
    clamp(lenientInteger(published[key], windowPreloadDefaults[key]), 0, highest)
  return {
    warmSlotsBefore: integer('warm_slots_before', 3),
    warmSlotsAfter: integer('warm_slots_after', 3),
    warmMountDelay: integer('warm_mount_delay_ms', 1200),
    autoplayWithSound: lenientBoolean(
      published.autoplay_with_sound,
      windowPreloadDefaults.autoplay_with_sound,
    ),
  }
}
