import type { ElectionResults } from '../model/ElectionResults'

/** A bulletin that can't be right, whatever was told before it. */
export class DamagedBulletin extends Error {}

/** "8.234.123", "8 234 123", "8'234.123", "45,67 %". "sin dato" would read as nought, and put whoever leads at the end. */
const figure = /^[+-]?\d[\d.\s'’]*(?:,\d+\s*)?%?$/

export const isNoFigure = (value: unknown) =>
  typeof value === 'string' && value.trim() !== '' && !figure.test(value.trim())

/** What somebody has: their votes, and the share that these are. */
interface Figures {
  readonly votes: number
  readonly percent: number
}

const votesOf = (rows: readonly Figures[]) => rows.reduce((sum, { votes }) => sum + (votes || 0), 0)
const sharesOf = (rows: readonly Figures[]) => rows.reduce((sum, { percent }) => sum + (percent || 0), 0)

/**
 * Whoever has votes has a share, and nobody else. Of which whole it is told isn't known: of all votes, of those for somebody or
 * of something between. Rounding may take half a point, and one of the figures may come from the bulletin before.
 */
function agrees({ votes, percent }: Figures, counted: number, whole: number): boolean {
  if (!(votes > 0)) return votes <= 0 && percent <= 0
  const [least, most] = [(100 * votes) / whole, (100 * votes) / counted]
  return percent <= 100 && percent >= least / 1.5 - 1 && percent <= most * 1.5 + 1
}

/**
 * The rows whose figures can be true; nothing where one of the first two may be missing among them: what the others leave, of
 * the votes and of the shares, is more than the second has. Where all who stand for election have votes, that is for nobody.
 */
function soundRows<Row extends Figures>(
  rows: readonly Row[],
  whole: number,
  standing: number,
  forNobody = 0,
): Row[] | undefined {
  const counted = votesOf(rows)
  const sound = rows.filter((row) => agrees(row, counted, Math.max(whole, counted)))
  const isWhole = sound.filter(({ votes }) => votes > 0).length >= standing
  if (isWhole || counted === 0) return sound
  const [, second = { votes: 0, percent: 0 }] = [...sound].sort((one, other) => other.votes - one.votes)
  const left = whole - votesOf(sound) - forNobody
  const isMissed = (left > second.votes || whole <= votesOf(sound)) && 100 - sharesOf(sound) > second.percent
  return isMissed ? undefined : sound
}

/**
 * Without the figures that the bulletin itself contradicts. A damaged department costs only itself; where one of the country's
 * first two candidates is damaged, nothing of it holds. `totals` are as they were written: words are none. So many are `standing`
 * for election.
 */
export function refuseDamaged(
  results: ElectionResults,
  totals: readonly unknown[],
  standing: number,
): ElectionResults {
  const { totalVotes, blankVotes, nullVotes = 0, tablesReportedPercent } = results
  const forNobody = blankVotes === undefined ? undefined : blankVotes + nullVotes
  const candidates = soundRows(results.candidates, totalVotes, standing, forNobody)
  if (!candidates) throw new DamagedBulletin('A candidate is missing')
  if (votesOf(candidates) > 0 ? totals.some(isNoFigure) : tablesReportedPercent >= 1)
    throw new DamagedBulletin('Words or nothing where there should be figures')
  const departments = results.departments.flatMap((department) => {
    const candidateVotes = soundRows(department.candidateVotes, department.votes, results.candidates.length)
    return candidateVotes ? [{ ...department, candidateVotes }] : []
  })
  return { ...results, candidates, departments }
}
