import type { ElectionResults } from '../model/ElectionResults'

/** A bulletin that can't be right, whatever was told before it. */
export class DamagedBulletin extends Error {}

/** "8.234.123", "8 234 123", "8'234.123", "45,67 %". "sin dato" would read as nought, and put whoever leads at the end. */
const figure = /^(?:\d[\d.\s'’]*)?(?:[,.]\d+\s*)?%?$/

export const isNoFigure = (value: unknown) =>
  typeof value === 'string' && value.trim() !== '' && !figure.test(value.trim())

/** What somebody has: their votes, and the share that these are. */
interface Figures {
  readonly votes: number
  readonly percent: number
}

const votesOf = (rows: readonly Figures[]) => rows.reduce((sum, { votes }) => sum + (votes || 0), 0)
const sharesOf = (rows: readonly Figures[]) => rows.reduce((sum, { percent }) => sum + percent, 0)

/** All shares are of one whole, whichever it is: who has twice the votes has twice the share. Rounding may take a point. */
const agree = (one: Figures, other: Figures) =>
  Math.abs(other.percent - (one.percent * other.votes) / one.votes) <= 1

interface List {
  /** So many stand for election. */
  standing: number
  /** So many lead: nobody who isn't on the list may have more than the last of them. */
  leading: number
  /** So many have votes on the other lists. */
  usual?: number
  /** All votes: without shares they tell what is missing. */
  whole?: number
}

/** The rows that agree with most others; nothing where it isn't certain who leads. */
function soundRows<Row extends Figures>(
  rows: readonly Row[],
  { standing, leading, usual = Number.POSITIVE_INFINITY, whole = 0 }: List,
): readonly Row[] | undefined {
  if (rows.every(({ votes, percent }) => votes === 0 && percent === 0)) return rows
  const hasShares = rows.some(({ percent }) => percent !== 0)
  const counted = votesOf(rows)
  const shareOf = ({ votes }: Row) => (100 * votes) / Math.max(whole, counted)
  const told = hasShares ? rows : rows.map((row) => ({ ...row, percent: shareOf(row) }))

  const groups = told.map((one) => told.filter((other) => agree(one, other)))
  const sound = groups.reduce((best, group) => (group.length > best.length ? group : best))
  const ranked = sound.filter(({ votes }) => votes > 0).sort((one, other) => other.votes - one.votes)
  const shareAt = (place: number) => ranked[place]?.percent ?? 0
  if (2 * sound.length <= rows.length || sound.some(({ percent }) => percent > shareAt(0))) return undefined

  const left = hasShares || whole > counted ? 100 - sharesOf(sound) : 100
  if (ranked.length >= standing || left <= shareAt(leading - 1)) return sound
  // Some lists end after the first few: then nobody else has more than the last of these.
  const mayEnd = ranked.length >= usual && left <= (standing - ranked.length) * shareAt(ranked.length - 1)
  return mayEnd ? sound : undefined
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
  const candidates = soundRows(results.candidates, { standing, leading: 2, whole: results.totalVotes })
  if (!candidates) throw new DamagedBulletin('A candidate is missing')
  if (votesOf(candidates) > 0 ? totals.some(isNoFigure) : results.tablesReportedPercent >= 1)
    throw new DamagedBulletin('Words or nothing where there should be figures')
  const usual = Math.max(
    ...results.departments.map(
      ({ candidateVotes }) => candidateVotes.filter(({ votes }) => votes > 0).length,
    ),
  )
  const departments = results.departments.flatMap((department) => {
    const list = { standing: results.candidates.length, leading: 1, usual, whole: department.votes }
    const candidateVotes = soundRows(department.candidateVotes, list)
    return candidateVotes ? [{ ...department, candidateVotes }] : []
  })
  return { ...results, candidates, departments }
}
