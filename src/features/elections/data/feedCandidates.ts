import type { CandidateVotes, ElectionCandidate } from '../model/ElectionResults'
import { formatPartyName, formatPersonName, normalizeKey } from '../model/names'
import type { Feed, Roster } from './Roster'
import { type Fields, parseCandidateColor, parseIntLoose, parsePercentText, toText } from './readers'
import { isNoFigure } from './refuseDamaged'

/** Under which names a feed tells of a candidate. */
const keys = {
  live: { code: 'idca', vicePresident: 'vca', votes: 'tv' },
  planB: { code: 'idc', vicePresident: 'nsv', votes: 'vc' },
} as const

const candidateCode = (feed: Feed, entry: Fields) => parseIntLoose(entry[keys[feed].code])

/** The country's candidates with their votes; those of the roster, without any, while the feed has nobody. */
export function feedCandidates(
  feed: Feed,
  entries: readonly Fields[],
  roster: Roster,
): readonly ElectionCandidate[] {
  const named = entries.filter(({ nca }) => toText(nca) !== '')
  const isBegun = named.some(
    (entry) => parseIntLoose(entry[keys[feed].votes]) > 0 || parsePercentText(entry.pv) > 0,
  )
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
      ...(isBegun ? figures(feed, entry) : { votes: 0, percent: 0 }),
    }
  })
  return candidates.length > 0 ? candidates : roster.candidates
}

/** Words are no nought, `NaN` for them, unless they stand for the share of no votes. */
function figures(feed: Feed, entry: Fields) {
  const told = entry[keys[feed].votes]
  const votes = isNoFigure(told) ? Number.NaN : parseIntLoose(told)
  const isUnknown = isNoFigure(entry.pv) && votes !== 0
  return { votes, percent: isUnknown ? Number.NaN : parsePercentText(entry.pv) }
}

/**
 * Reads a candidate's line in a department: it is of one of the country's, by name, for feeds have mixed up their numbers.
 * Gives nothing for who isn't known.
 */
export function departmentRows(feed: Feed, candidates: readonly ElectionCandidate[], roster: Roster) {
  const byCode = new Map(candidates.map((candidate) => [candidate.feedCode, candidate]))
  const byName = new Map(candidates.map((candidate) => [normalizeKey(candidate.name), candidate]))
  return (row: Fields): CandidateVotes | undefined => {
    const name = toText(row.nca)
    const candidate =
      byName.get(normalizeKey(name)) ?? roster.exactlyNamed(name) ?? byCode.get(candidateCode(feed, row))
    return candidate && { candidate, ...figures(feed, row) }
  }
}
