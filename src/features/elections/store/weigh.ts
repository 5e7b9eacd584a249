import { minutes } from '@/core/time/durations'
import type {
  DepartmentResults,
  ElectionCandidate,
  ElectionResults,
  ToldResults,
} from '../model/ElectionResults'
import { compareCandidates, hasVotes, ranked, tablesCounted } from '../model/figures'

/** What readers see of a count, and what they don't see yet. */
export interface Standing {
  readonly shown: ElectionResults
  readonly held?: HeldBulletin
}

interface HeldBulletin {
  readonly results: ElectionResults
  readonly doubts: readonly string[]
  readonly since: number
}

/** What is said for so long counts, also when no other bulletin says it. */
const patience = 10 * minutes

/**
 * What readers see after another look at all who tell the results.
 *
 * A bulletin that can't be true is held back as a whole: an older one, or one in which somebody has no votes who had
 * some. If the next one says the same, it was no slip but a correction. Whoever told what is shown goes on telling;
 * others take over once they are further on.
 */
export function weigh(before: Standing | undefined, { told, places }: ToldResults, now: number): Standing {
  // What the newsroom has replaced holds nobody up.
  if (!before || !places.includes(before.shown.place!)) return { shown: furthest(told)! }
  const own = told.find(({ place }) => place === before.shown.place)
  const other = furthest(told.filter((results) => results !== own))
  const after = own ? judge(before, own, now) : before
  if (!other) return after
  const lead = advance(after.shown, other)
  return lead > 0 || (lead === 0 && !own) ? judge(after, other, now) : after
}

/** How far a bulletin is ahead of another; below 0 it is behind. Numbers count within one place, between them the tables. */
export function advance(from: ElectionResults, to: ElectionResults): number {
  return from.place === to.place
    ? to.bulletinNumber - from.bulletinNumber
    : tablesCounted(to) - tablesCounted(from)
}

/** The first of those who are equal. */
const furthest = (all: readonly ElectionResults[]) =>
  all.reduce<ElectionResults | undefined>(
    (best, results) => (best && tablesCounted(best) >= tablesCounted(results) ? best : results),
    undefined,
  )

function judge(before: Standing, told: ElectionResults, now: number): Standing {
  const { shown, held } = before
  const next = withKnown(shown, told)
  const doubts = doubtsAbout(shown, next)
  if (doubts.length === 0) return isSame(shown, next) ? before : { shown: next }
  if (!held || !doubts.every((doubt) => held.doubts.includes(doubt)))
    return { shown, held: { results: next, doubts, since: now } }
  const isNextBulletin =
    held.results.place === next.place && advance(held.results, next) > 0 && advance(shown, next) > 0
  return isNextBulletin || now - held.since >= patience ? { shown: next } : before
}

/** Nothing for what may be true, and for what the newsroom itself has written. */
function doubtsAbout(shown: ElectionResults, next: ElectionResults): string[] {
  if (next.isWritten) return []
  return [
    ...(advance(shown, next) < 0 ? ['older'] : []),
    ...lostCandidates(shown, next).map(({ number }) => `candidate ${number}`),
    ...lostDepartments(shown, next).map(({ code }) => `department ${code}`),
  ]
}

/**
 * A damaged department costs only itself: what was known of it stays, for as long as the country counts its votes. So does a
 * candidate who isn't among the first two.
 */
function withKnown(shown: ElectionResults, next: ElectionResults): ElectionResults {
  const lost = lostCandidates(shown, next)
  const silent = lostDepartments(shown, next)
  if (next.isWritten || lost.length + silent.length === 0) return next

  const { totalVotes, blankVotes = 0, nullVotes = 0 } = next
  const others = next.candidates.filter(({ number }) => lost.every((each) => each.number !== number))
  const candidates = [...others, ...lost]
  const [, second] = [...others].sort(compareCandidates)
  const keepsCandidates =
    lost.every((candidate) => second && compareCandidates(second, candidate) < 0) &&
    votesOf(candidates) + blankVotes + nullVotes <= totalVotes

  const telling = next.departments.filter(({ code }) => silent.every((each) => each.code !== code))
  const departments = [...telling, ...silent]
  const counted = departments.reduce((sum, { candidateVotes }) => sum + votesOf(candidateVotes), 0)
  const keepsDepartments = silent.length > 0 && counted <= votesOf(next.candidates)
  return { ...next, ...(keepsCandidates && { candidates }), ...(keepsDepartments && { departments }) }
}

const votesOf = (rows: readonly { votes: number }[]) => rows.reduce((sum, { votes }) => sum + votes, 0)

function lostCandidates(shown: ElectionResults, next: ElectionResults): ElectionCandidate[] {
  const votes = new Map(next.candidates.map((candidate) => [candidate.number, candidate.votes]))
  return shown.candidates.filter((candidate) => candidate.votes > 0 && !votes.get(candidate.number))
}

function lostDepartments(shown: ElectionResults, next: ElectionResults): DepartmentResults[] {
  const departments = new Map(next.departments.map((department) => [department.code, department]))
  return shown.departments.filter((department) => hasLostLeader(department, departments.get(department.code)))
}

function hasLostLeader(before: DepartmentResults, after: DepartmentResults | undefined): boolean {
  if (!hasVotes(before)) return false
  const leader = ranked(before)[0]!.candidate.number
  return !after?.candidateVotes.some(({ candidate, votes }) => candidate.number === leader && votes > 0)
}

const isSame = (one: ElectionResults, other: ElectionResults) => JSON.stringify(one) === JSON.stringify(other)
