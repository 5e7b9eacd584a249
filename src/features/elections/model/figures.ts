import { formatThousands } from '@/core/numbers/formatThousands'
import type { CandidateVotes, DepartmentResults, ElectionCandidate, ElectionResults } from './ElectionResults'

/** What stands where a figure isn't known. */
export const noFigure = '--'

export const formatFigure = (number: number | undefined) =>
  number === undefined ? noFigure : formatThousands(number)

/** "45.68%" */
export function formatPercentText(percent: number): string {
  return percent === 100 ? '100%' : `${percent.toFixed(2)}%`
}

/** "28.7%", "19%" */
export function formatShortPercent(percent: number): string {
  return `${Number(percent.toFixed(1))}%`
}

/** Whoever leads comes first; the ballot decides between equals. */
export function compareCandidates(one: ElectionCandidate, other: ElectionCandidate): number {
  return other.percent - one.percent || other.votes - one.votes || one.number - other.number
}

export function allCandidatesWithoutVotes({ candidates }: ElectionResults): boolean {
  return candidates.length > 0 && candidates.every(({ votes, percent }) => votes <= 0 && percent <= 0)
}

export const hasVotes = ({ candidateVotes }: Pick<DepartmentResults, 'candidateVotes'>) =>
  candidateVotes.some(({ votes }) => votes > 0)

/** Whoever has the most votes first; the ballot decides between equals. */
export const ranked = ({ candidateVotes }: DepartmentResults): CandidateVotes[] =>
  [...candidateVotes].sort(
    (one, other) => other.votes - one.votes || one.candidate.number - other.candidate.number,
  )

/** From 1. Who has as many votes has the same place. */
export const placeOf = ({ votes }: CandidateVotes, { candidateVotes }: DepartmentResults) =>
  1 + candidateVotes.filter((other) => other.votes > votes).length

/** The country's polling tables and stations in this election, as the newsroom has them. */
export const pollingPlaces = { tables: 125_259, stations: '39.629.788' }

/** The count of the bulletin, or what its share of all tables comes to. */
export function tablesCounted({ tablesReported, tablesReportedPercent }: ElectionResults): number {
  const share = Math.min(Math.max(tablesReportedPercent, 0), 100) / 100
  return tablesReported ?? Math.round(share * pollingPlaces.tables)
}

export const tablesReportedText = (results: ElectionResults) => formatThousands(tablesCounted(results))

/** "16:05:00", "4:05pm", "4:05:33 p. m." */
const time = /(\d{1,2}):(\d{2})(?::\d{2})?(\s*)(?:([ap])\.?\s*m\b)?/i

/** "31/05/2026 16:05:00" is "4:05 PM". A text without a time of day is what `otherwise` makes of it. */
export function formatLastUpdate(text: string, otherwise = text.trim() || noFigure): string {
  const [, hours, minutes, space, half] = time.exec(text) ?? []
  if (hours === undefined) return otherwise
  if (half) return `${hours}:${minutes}${space && ' '}${half.toUpperCase()}M`
  const hour = Number(hours)
  return `${hour % 12 || 12}:${minutes} ${hour < 12 ? 'AM' : 'PM'}`
}
