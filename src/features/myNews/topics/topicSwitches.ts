import type { OfferedTopic } from './topicGroup'

/** Which of the offered topics are on. */
export type TopicSwitches = ReadonlyMap<string, boolean>

/** A section stands before its parts; a part without one stands for itself. */
export function partsBySection(topics: readonly OfferedTopic[]): Map<string, string[]> {
  const parts = new Map<string, string[]>()
  let section: string | undefined
  for (const { id, isPart } of topics) {
    if (isPart) {
      if (section !== undefined) parts.get(section)!.push(id)
      continue
    }
    section = id
    parts.set(id, [])
  }
  return parts
}

/** While the reader switches, a section is on when all of its parts are. */
export const asShown = (topics: readonly OfferedTopic[], switches: TopicSwitches): TopicSwitches =>
  new Map([
    ...switches,
    ...[...partsBySection(topics)]
      .filter(([, parts]) => parts.length > 0)
      .map(([section, parts]): [string, boolean] => [section, parts.every((id) => switches.get(id))]),
  ])

/** What is saved: who follows a part follows its section too. */
export const asSaved = (topics: readonly OfferedTopic[], switches: TopicSwitches): TopicSwitches =>
  new Map([
    ...switches,
    ...topics.flatMap(({ id, parentId = '' }): [string, boolean][] =>
      switches.get(id) && switches.has(parentId) ? [[parentId, true]] : [],
    ),
  ])

/** A section takes all its parts with it. */
export function switchTopic(
  topics: readonly OfferedTopic[],
  switches: TopicSwitches,
  id: string,
  isOn: boolean,
): TopicSwitches {
  const parts = partsBySection(topics).get(id) ?? []
  return asShown(
    topics,
    new Map([...switches, ...[id, ...parts].map((each): [string, boolean] => [each, isOn])]),
  )
}
