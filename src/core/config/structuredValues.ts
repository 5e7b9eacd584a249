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

/** Incomplete questions don't count. */
export function parseFaqItems(text: string): FaqItem[] {
  const list = parseJsonLeniently(text)
  if (!Array.isArray(list)) return []
  return list
    .filter(isJsonObject)
    .map((item) => ({ question: trimmedText(item.question), answerHtml: trimmedText(item.answerHtml) }))
    .filter((item) => item.question !== '' && item.answerHtml !== '')
}

/** Whether the published groups offer a reader at least one topic to choose. */
export function hasUsableTopicGroup(text: string): boolean {
  const groups = parseJsonLeniently(text)
  return Array.isArray(groups) && groups.some(isUsableTopicGroup)
}

function isUsableTopicGroup(group: unknown): boolean {
  if (!isJsonObject(group) || trimmedText(group.title) === '') return false
  const selections = group.selections ?? group.items ?? group.options
  return Array.isArray(selections) && selections.some(isUsableSelection)
}

function isUsableSelection(selection: unknown): boolean {
  if (!isJsonObject(selection)) return false
  const title = selection.title ?? selection.label
  const key = selection.key ?? selection.tag ?? selection.alias
  return trimmedText(title) !== '' && trimmedText(key) !== ''
}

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
