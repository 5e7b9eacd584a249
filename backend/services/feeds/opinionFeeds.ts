import type { Story } from '../../content/types'
import type { ArticleItem } from '../../edition/articleItem'
import { board } from '../../edition/Board'
import type { Press } from '../../edition/Press'

const weekdays = ['Domingo', 'Lunes', 'Martes', 'Miércoles', 'Jueves', 'Viernes', 'Sábado']
/** Bogotá's clock; the country has no summer time. */
const offsetMs = -5 * 3_600_000

/** The week's columns, Monday first, and the cartoons. */
export function opinionWeek({ edition, writer }: Press) {
  const pieces = edition.opinion()
  const days = [1, 2, 3, 4, 5, 6, 0].map((weekday, index) => {
    const ofDay = editorialFirst(
      pieces.filter((story) => localDate(edition.published(story)).getUTCDay() === weekday),
    )
    return [String(index + 1), { name: weekdays[weekday], articles: writer.items(ofDay) }] as const
  })
  return [
    { board: 'opinion', name: 'Opinión', content: Object.fromEntries(days) },
    board(
      'caricaturas',
      'Caricaturas',
      edition.content.cartoons.map((cartoon) => writer.cartoon(cartoon)),
    ),
  ]
}

/** `date` as "2026-3-8" or "2026-03-08". */
export function opinionByDate(date: string, { edition, writer }: Press): ArticleItem[] {
  const [year, month, day] = date.split('-').map(Number)
  const isThatDay = (seconds: number) => {
    const local = localDate(seconds)
    return local.getUTCFullYear() === year && local.getUTCMonth() + 1 === month && local.getUTCDate() === day
  }
  return writer.items(
    editorialFirst(edition.opinion().filter((story) => isThatDay(edition.published(story)))),
  )
}

/** What the paper itself thinks, then its columnists, then its readers. */
function editorialFirst(pieces: readonly Story[]): Story[] {
  const ranks: Partial<Record<Story['kind'], number>> = { editorial: 0, carta: 2 }
  const rank = ({ kind }: Story) => ranks[kind] ?? 1
  return [...pieces].sort((one, other) => rank(one) - rank(other))
}

/** A moment whose UTC fields read as the wall clock in Bogotá. */
function localDate(seconds: number): Date {
  return new Date(seconds * 1000 + offsetMs)
}
