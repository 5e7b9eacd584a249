import type { ElectionResults } from '../model/ElectionResults'

/** A bulletin that can't be right, whatever was told before it. */
export class DamagedBulletin extends Error {}

/** "sin dato" would read as nought, and put whoever leads at the end. */
export const isNoFigure = (value: unknown) =>
  typeof value === 'string' && /\S/.test(value) && !/\d/.test(value)

/** Given are the country's figures as they were written: words are none. */
export function refuseDamaged(results: ElectionResults, figures: readonly unknown[]): ElectionResults {
  const { candidates, totalVotes, blankVotes = 0, nullVotes = 0 } = results
  const [first = 0, second = 0] = candidates.map(({ votes }) => votes).sort((one, other) => other - one)
  if (first <= 0) return results
  if (figures.some(isNoFigure)) throw new DamagedBulletin('Words where there should be figures')
  const listed = candidates.reduce((sum, { votes }) => sum + votes, blankVotes + nullVotes)
  // Totals may hold unmarked ballots. But who won more than the second listed would be among the first two.
  if (totalVotes - listed > second) throw new DamagedBulletin('A candidate is missing')
  return results
}
