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

/** As the newsroom has misspelt one of them. */
const misspelt = new Map<string, TopicIllustration>([['policita', 'politica']])

/** The picture of a topic: its own, or that of the one whose name is a part of it. */
export function topicIllustration(name: string): TopicIllustration | undefined {
  const key = slugify(name).replaceAll('-', '')
  if (key === '') return undefined
  return (
    misspelt.get(key) ??
    illustratedTopics.find((topic) => topic === key) ??
    illustratedTopics.find((topic) => topic.includes(key) || key.includes(topic))
  )
}
