import type { ElectionCandidate } from '../model/ElectionResults'
import { formatPartyName, formatPersonName } from '../model/names'
import type { Feed, Roster } from './Roster'
import { type Fields, parseCandidateColor, parseIntLoose, parsePercentText, toText } from './readers'

/** Under which names a feed tells of a candidate. */
const keys = {
  live: { code: 'idca', vicePresident: 'vca', votes: 'tv' },
  planB: { code: 'idc', vicePresident: 'nsv', votes: 'vc' },
} as const

/** A bulletin that can't be right. The last good one stays. */
export class DamagedBulletin extends Error {}

const candidateCode = (feed: Feed, entry: Fields) => parseIntLoose(entry[keys[feed].code])

/** The country's candidates with their votes; those of the roster, without any, while the feed has nobody. */
export function feedCandidates(
  feed: Feed,
  entries: readonly Fields[],
  roster: Roster,
): readonly ElectionCandidate[] {
  const named = entries.filter(({ nca }) => toText(nca) !== '')
  const candidates = named.map((entry): ElectionCandidate => {
    const name = toText(entry.nca)
    const feedCode = candidateCode(feed, entry)
    const match = roster.inFeed(feed, name, feedCode)
    return {
      number: match?.number ?? feedCode,
      feedCode,
      name: formatPersonName(name),
      vicePresident: formatPersonName(toText(entry[keys[feed].vicePresident])),
      party: formatPartyName(toText(entry.np)),
      color: match?.color ?? parseCandidateColor(entry.cc),
      imageUrl: match?.imageUrl ?? '',
      votes: parseIntLoose(entry[keys[feed].votes]),
      percent: parsePercentText(entry.pv),
    }
  })
  const isCounting = candidates.some(({ votes }) => votes > 0)
  if (isCounting && named.some((entry) => [entry[keys[feed].votes], entry.pv].some(isNoFigure)))
    throw new DamagedBulletin('Words where a candidate has votes')
  return candidates.length > 0 ? candidates : roster.candidates
}

export interface DepartmentRow {
  candidate: ElectionCandidate
  votes: number
  percent: number
}

/** A candidate's line in a department; nothing for who isn't known. */
export function departmentRow(
  feed: Feed,
  row: Fields,
  candidates: ReadonlyMap<number | undefined, ElectionCandidate>,
  byName: (name: string) => ElectionCandidate | undefined,
): DepartmentRow | undefined {
  const candidate = candidates.get(candidateCode(feed, row)) ?? byName(toText(row.nca))
  return (
    candidate && {
      candidate,
      votes: parseIntLoose(row[keys[feed].votes]),
      percent: parsePercentText(row.pv),
    }
  )
}

/** "sin dato" would read as nought, and put whoever leads at the end. */
export const isNoFigure = (value: unknown) =>
  typeof value === 'string' && /\S/.test(value) && !/\d/.test(value)
