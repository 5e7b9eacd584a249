import { minutes } from '@/core/time/durations'
import type {
  DepartmentResults,
  ElectionCandidate,
  ElectionResults,
  ToldResults,
} from '../model/ElectionResults'
import { compareCandidates, hasVotes, ranked, tablesCounted } from '../model/figures'

/** What readers see of a count, and the last bulletin if that isn't all of it. */
export interface Standing {
  readonly shown: ElectionResults
  readonly doubted?: { readonly results: ElectionResults; readonly since: number }
}

/** What is in doubt for so long counts, also when no other bulletin says the same. */
const patience = 10 * minutes

/**
 * What readers see after another look at all who tell the results.
 *
 * A bulletin that can't be true is held back: an older one, or one in which somebody has no votes who had some. If the next
 * one says the same, it was no slip but a correction. Whoever told what is shown goes on telling; others take over once they
 * are further on.
 */
export function weigh(before: Standing | undefined, { told, places }: ToldResults, now: number): Standing {
  // What the newsroom has replaced holds nobody up.
  if (!before || !places.includes(before.shown.place!)) return { shown: furthest(told)! }
  const own = told.find(({ place }) => place === before.shown.place)
  const other = furthest(told.filter((results) => results !== own))
  const after = own ? judge(before, own, now) : before
  if (!other) return after
  const lead = advance(after.shown, other)
  return lead > 0 || (lead === 0 && !own) ? judge(after, other, now) : calmed(after, other)
}

/** Who tells something ordinary again has made a slip before. What another place tells stays in doubt. */
const calmed = (standing: Standing, told: ElectionResults): Standing =>
  standing.doubted?.results.place === told.place ? { shown: standing.shown } : standing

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
  const { shown, doubted } = before
  if (isSame(shown, told)) return calmed(before, told)
  if (told.isWritten || (doubted && now - doubted.since >= patience)) return { shown: told }
  if (doubted && isSame(doubted.results, told)) return before
  const isOlder = advance(shown, told) < 0
  const isNext =
    doubted !== undefined && doubted.results.place === told.place && advance(doubted.results, told) > 0
  // What two bulletins lack, one after the other, is gone.
  const last = isNext ? doubted.results : shown
  const lost = without(lostCandidates(shown, last), lostCandidates(shown, told))
  const silent = without(lostDepartments(shown, last), lostDepartments(shown, told))
  if (!isOlder && lost.length + silent.length === 0) return { shown: told }
  const next = isOlder ? undefined : completed(told, lost, silent)
  // From an older one nobody learns what a new one may lack.
  return {
    shown: next ?? shown,
    doubted: { results: isOlder ? shown : told, since: doubted?.since ?? now },
  }
}

/**
 * A damaged department costs only itself: what was known of it stays, if the country still counts its votes. So does a candidate
 * who isn't among the first two. Nothing where that can't be.
 */
function completed(
  told: ElectionResults,
  lost: readonly ElectionCandidate[],
  silent: readonly DepartmentResults[],
): ElectionResults | undefined {
  const { totalVotes, blankVotes = 0, nullVotes = 0 } = told
  const others = told.candidates.filter(({ number }) => lost.every((each) => each.number !== number))
  const candidates = [...others, ...lost]
  const [, second] = [...others].sort(compareCandidates)
  const isBehind = lost.every((candidate) => second && compareCandidates(second, candidate) < 0)
  if (lost.length > 0 && !(isBehind && votesOf(candidates) + blankVotes + nullVotes <= totalVotes))
    return undefined
  const telling = told.departments.filter(({ code }) => silent.every((each) => each.code !== code))
  const departments = [...telling, ...silent]
  const counted = votesOf(departments.flatMap(({ candidateVotes }) => candidateVotes))
  return silent.length > 0 && counted > votesOf(told.candidates)
    ? undefined
    : { ...told, candidates, departments }
}

const without = <Item>(others: readonly Item[], items: readonly Item[]) =>
  items.filter((item) => !others.includes(item))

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
