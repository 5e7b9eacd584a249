import { isJsonObject, parseJsonLeniently, trimmedText } from '@/core/text/json'
import { slugify } from '@/core/text/slugify'
import {
  normaliseNotificationTopic,
  normaliseNotificationTopics,
  notificationTopicAliases,
} from '@/core/topics/notificationTopics'
import { allItems, type MenuItem } from '@/features/menu/model/MenuItem'

interface NotificationTopicOption {
  title: string
  /** As it was published. */
  key: string
}

interface NotificationTopicGroup {
  title: string
  description: string
  options: readonly NotificationTopicOption[]
}

/** A section of the home as something to hear of. */
interface SectionTopic {
  topic: string
  title: string
  /** It stands below another section. */
  isInner: boolean
}

/** The groups that the newsroom has published. One that offers nothing is left out. */
export function parseNotificationTopicGroups(text: string): NotificationTopicGroup[] {
  const groups = parseJsonLeniently(text)
  if (!Array.isArray(groups)) return []
  return groups
    .filter(isJsonObject)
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

/** The same text, if it offers anything. */
export const withTopics = (text: string) => (parseNotificationTopicGroups(text).length > 0 ? text : undefined)

/** Forms leave those empty that nobody has filled in. */
const optionOf = (option: Record<string, unknown>): NotificationTopicOption => ({
  title: trimmedText(option.title) || trimmedText(option.label),
  key: trimmedText(option.key) || trimmedText(option.tag) || trimmedText(option.alias),
})
const isWhole = ({ title, key }: NotificationTopicOption) => title !== '' && key !== ''

/** Those that a reader can choose among their news; all of them while nobody knows which. */
export function visibleSections(
  menu: readonly MenuItem[],
  categories: readonly { id: string; name: string }[],
): MenuItem[] {
  const ids = new Set(categories.map(({ id }) => Number(id)).filter(Number.isInteger))
  const names = new Set(normaliseNotificationTopics(categories.map(({ name }) => name)))
  if (ids.size === 0 && names.size === 0) return [...menu]
  return menu.filter(
    ({ id, alias, title }) =>
      ids.has(id) ||
      names.has(normaliseNotificationTopic(alias)) ||
      names.has(normaliseNotificationTopic(title)),
  )
}

/** Each topic stands on the screen once, under the first section that has it. */
export function sectionTopics(sections: readonly MenuItem[]): SectionTopic[] {
  const seen = new Set<string>()
  const seenInner = new Set<string>()
  const firstOf = ({ title }: MenuItem, isInner: boolean): SectionTopic[] => {
    const topic = normaliseNotificationTopic(title)
    const known = isInner ? seenInner : seen
    if (topic === '' || known.has(topic)) return []
    known.add(topic)
    return [{ topic, title, isInner }]
  }
  return sections.flatMap((section) => {
    const own = firstOf(section, false)
    return own.length === 0 ? [] : [...own, ...section.subMenu.flatMap((child) => firstOf(child, true))]
  })
}

/** Every topic that the screen switches. */
export function managedTopics(
  groups: readonly NotificationTopicGroup[],
  sections: readonly MenuItem[],
): string[] {
  return normaliseNotificationTopics([
    ...groups.flatMap(({ options }) => options.map(({ key }) => key)),
    ...sections.flatMap(({ title, subMenu }) => [title, ...subMenu.map((child) => child.title)]),
  ])
}

const tagOfAlias = (alias: string) => slugify(alias).replaceAll('-', '_')

/** Earlier versions named a section to the push service by its address. */
export const sectionAliasTags = (sections: readonly MenuItem[]): string[] => [
  ...new Set([...allItems(sections)].map(({ alias }) => tagOfAlias(alias)).filter(Boolean)),
]

/** Which topic the push service means by each of the names that it may have been told. */
export function topicsByTag(
  groups: readonly NotificationTopicGroup[],
  sections: readonly MenuItem[],
): Map<string, string> {
  const topics = new Map<string, string>()
  const add = (topic: string, names: readonly string[]) => {
    if (topic === '') return
    for (const name of [
      ...names,
      ...names.map(normaliseNotificationTopic),
      ...notificationTopicAliases(topic),
    ])
      if (name.trim()) topics.set(name.trim(), topic)
  }
  for (const { options } of groups) for (const { key } of options) add(normaliseNotificationTopic(key), [key])
  for (const section of sections)
    for (const { title, alias } of [section, ...section.subMenu])
      add(normaliseNotificationTopic(title), [title, alias, tagOfAlias(alias)])
  return topics
}
