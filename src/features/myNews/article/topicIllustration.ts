import { slugify } from '@/core/text/slugify'

export const illustratedTopics = [
  'apuestasdeportivas',
  'nerca',
  'bogota',
  'colombia',
  'cultura',
  'datos',
  'deportes',
  'economia',
  'elecciones',
  'internacional',
  'justicia',
  'lecturas',
  'opinion',
  'podcast',
  'politica',
  'salud',
  'tecnologia',
  'unidadinvesti',
  'vida',
] as const

export type TopicIllustration = (typeof illustratedTopics)[number]

/** By these the newsroom knows two of them besides: one is misspelt, the other cut off above. */
const otherNames = [
  ['policita', 'politica'],
  ['unidadinvestigativa', 'unidadinvesti'],
] as const

const pictures: readonly (readonly [string, TopicIllustration])[] = [
  ...illustratedTopics.map((topic) => [topic, topic] as const),
  ...otherNames,
]

/** The picture of a topic: its own, or that of the one whose name is a part of it. */
export function topicIllustration(name: string): TopicIllustration | undefined {
  const key = slugify(name).replaceAll('-', '')
  if (key === '') return undefined
  const found =
    pictures.find(([topic]) => topic === key) ??
    pictures.find(([topic]) => topic.includes(key) || key.includes(topic))
  return found?.[1]
}
