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

/** In the first votes anything may happen. */
const fewVotes = 1000

/**
 * Whoever has votes has a share, and nobody else. Of which whole it is told isn't known: of all votes, of those for somebody or
 * of something between. Rounding may take half a point, and one of the figures may come from the bulletin before.
 */
function agrees({ votes, percent }: Figures, rows: readonly Figures[], whole: number): boolean {
  if (!(votes > 0)) return votes <= 0 && percent <= 0
  const counted = votesOf(rows)
  const least = (100 * votes) / Math.max(whole, counted)
  const most = (100 * votes) / counted
  if (!(percent > 0)) return percent <= 0 && least < 1
  // Where the others have more than all, there are several ballots in the list, each with a whole of its own.
  const isAlone = sharesOf(rows) - percent > 101
  const isLikely = percent > least / 1.5 - 1 && percent < most * 1.5 + 1
  return percent <= 100 && (isLikely || isAlone || counted < fewVotes)
}

/**
 * The rows whose figures can be true; nothing where one of the first two may be missing among them. The total tells: whoever
 * won more than the second would be one. Where it says too little, or not how many votes are for nobody, what is left of the
 * damaged rows and the shares tell as well. Where all who stand for election have votes, the rest is for nobody.
 */
function soundRows<Row extends Figures>(
  rows: readonly Row[],
  whole: number,
  standing: number,
  forNobody?: number,
): Row[] | undefined {
  const sound = rows.filter((row) => agrees(row, rows, whole))
  const [, second = { votes: 0, percent: 0 }] = [...sound].sort((one, other) => other.votes - one.votes)
  const missing = whole - votesOf(sound) - (forNobody ?? 0)
  const isWhole = sound.filter(({ votes }) => votes > 0).length >= standing
  const isMissed = !isWhole && whole >= fewVotes && missing > Math.max(second.votes, whole / 20)
  if (forNobody !== undefined && whole >= Math.max(fewVotes, votesOf(sound)))
    return isMissed ? undefined : sound
  const mayLead = ({ votes, percent }: Figures) =>
    votes > second.votes || (percent <= 100 ? percent > second.percent : !(votes > 0))
  const isShort = rows.some((row) => !sound.includes(row) && mayLead(row))
  return isShort || (isMissed && sharesOf(sound) < 80) ? undefined : sound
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
