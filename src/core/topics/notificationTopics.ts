import { slugify } from '@/core/text/slugify'

/** What else a topic has been called, by newsroom and app alike. */
const knownVariants: Readonly<Record<string, readonly string[]>> = {
  'ultima-hora': [
    'Breaking',
    'Breaking News',
    'Breaking news',
    'breaking',
    'breaking news',
    'breaking-news',
    'breaking_news',
    'latest/breaking',
    'latest-breaking',
    'latest_breaking',
    'Ultima hora',
    'Última hora',
    'ultima hora',
    'ultima-hora',
    'ultima_hora',
    'ultimahora',
  ],
  'en-vivo': [
    'En vivo',
    'en vivo',
    'en-vivo',
    'en_vivo',
    'latest/live',
    'latest-live',
    'latest_live',
    'live',
  ],
  urgente: ['Urgente', 'latest/urgent', 'latest-urgent', 'latest_urgent', 'urgent'],
  movilidad: ['Movilidad', 'latest/mobility', 'latest-mobility', 'latest_mobility', 'mobility'],
  internacional: ['Mundo', 'mundo'],
  tecnologia: ['Zonatec', 'zonatec'],
  lecturas: ['Ruvedudo Dominicales', 'ruvedudo dominicales', 'zuvaduzu-daraveruzod', 'ruvedudo_dominicales'],
}

const canonicalOf = new Map([
  ...Object.entries(knownVariants).flatMap(([canonical, variants]) =>
    variants.map((variant): [string, string] => [slugify(variant), canonical]),
  ),
  ['ultimas-hora', 'ultima-hora'],
])

/** The one name of a topic, under which it is stored and sent: "Breaking News" is "ultima-hora". Empty for no name. */
export function normaliseNotificationTopic(topic: string): string {
  const slug = slugify(topic)
  return canonicalOf.get(slug) ?? slug
}

/** Each topic once, by its one name. */
export function normaliseNotificationTopics(topics: Iterable<string>): string[] {
  return [...new Set(Array.from(topics, normaliseNotificationTopic))].filter(Boolean)
}

/** The other names under which earlier versions may have told the push service of a topic. */
export function notificationTopicAliases(topic: string): string[] {
  const canonical = normaliseNotificationTopic(topic)
  const names = new Set([canonical.replaceAll('-', '_'), ...(knownVariants[canonical] ?? [])])
  names.delete(canonical)
  return [...names]
}

export const expandTopicAliases = (topics: readonly string[]) => topics.flatMap(notificationTopicAliases)
