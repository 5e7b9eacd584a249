import type { Story } from '../../../content/types'
import type { Edition } from '../../../edition/Edition'

export interface PastPaper {
  /** "edicion-2026-12-29.pdf" */
  name: string
  date: Date
  /** What was news by then. */
  stories: Story[]
}

const days = 6

/** The papers of the days before today's, newest first. */
export function pastPapers(edition: Edition): PastPaper[] {
  return Array.from({ length: days }, (_, index) => {
    const hoursAgo = 24 * (index + 1)
    const date = new Date(edition.published({ hoursAgo }) * 1000)
    const day = date.toLocaleDateString('en-CA', { timeZone: 'America/Bogota' })
    const stories = edition.latest().filter((story) => story.hoursAgo >= hoursAgo)
    return { name: `edicion-${day}.pdf`, date, stories }
  })
}
