import type { ElectionResults } from '../model/ElectionResults'
import { allCandidatesWithoutVotes } from '../model/figures'

/** A bulletin that can't be right, whatever was told before it. */
export class DamagedBulletin extends Error {}

const figure = /^[+-]?[\d.]+(?:,\d+)?\s*%?$/

/** "sin dato" or "1 272 622" would read as nought, and put whoever leads at the end. */
export const isNoFigure = (value: unknown) =>
  typeof value === 'string' && value.trim() !== '' && !figure.test(value.trim())

/** Votes are told twice, as a number and as a share. Of which whole the feeds don't say: so many points may lie between. */
const mostApart = 5
/** In the first few votes the blank ones weigh more than that. */
const fewVotes = 1000

interface Count {
  rows: readonly { votes: number; percent: number }[]
  whole: number
}

const contradictsItself = ({ rows, whole }: Count) =>
  whole >= fewVotes &&
  rows.some(({ votes, percent }) => Math.abs(percent - (100 * votes) / whole) > mostApart)

/** Given are the country's figures as they were written: words are none. */
export function refuseDamaged(results: ElectionResults, figures: readonly unknown[]): ElectionResults {
  const { candidates, totalVotes, blankVotes = 0, nullVotes = 0 } = results
  const [, second = 0] = candidates.map(({ votes }) => votes).sort((one, other) => other - one)
  if (allCandidatesWithoutVotes(results)) return results
  if (figures.some(isNoFigure)) throw new DamagedBulletin('Words where there should be figures')
  const listed = candidates.reduce((sum, { votes }) => sum + votes, blankVotes + nullVotes)
  // Totals may hold unmarked ballots. But who won more than the second listed would be among the first two.
  if (totalVotes - listed > second) throw new DamagedBulletin('A candidate is missing')
  const counts = [
    { rows: candidates, whole: totalVotes || listed },
    ...results.departments.map(({ candidateVotes, votes }) => ({ rows: candidateVotes, whole: votes })),
  ]
  if (counts.some(contradictsItself)) throw new DamagedBulletin('Votes and shares that contradict each other')
  return results
}
