import type {
  CandidateVotes,
  DepartmentResults,
  ElectionCandidate,
  ElectionResults,
} from '../model/ElectionResults'
import { hasVotes, ranked } from '../model/figures'

/** Nobody leads where the first two are equal, or where nothing has been counted. */
export function leaderIn(department: DepartmentResults | undefined): CandidateVotes | undefined {
  if (!department || !hasVotes(department)) return undefined
  const [first, second] = ranked(department)
  const isTie = second && second.votes === first!.votes && second.percent === first!.percent
  return isTie ? undefined : first
}

/** Votes have been counted there, and nobody leads. */
export const isTied = (department: DepartmentResults | undefined) =>
  department !== undefined && hasVotes(department) && !leaderIn(department)

/** By code of the department. */
export function leadersOf(results: ElectionResults | undefined): ReadonlyMap<string, CandidateVotes> {
  const leaders = new Map<string, CandidateVotes>()
  for (const department of results?.departments ?? []) {
    const leader = leaderIn(department)
    if (leader) leaders.set(department.code, leader)
  }
  return leaders
}

/** Whoever leads in most departments comes first. */
export function departmentsLed(leaders: ReadonlyMap<string, CandidateVotes>) {
  const led = new Map<number, { candidate: ElectionCandidate; count: number }>()
  for (const { candidate } of leaders.values()) {
    const count = (led.get(candidate.number)?.count ?? 0) + 1
    led.set(candidate.number, { candidate, count })
  }
  return [...led.values()].sort((one, other) => other.count - one.count)
}

const particles = /^(?:de|del|la|las|los|el|y)$/i

/** "María del Rosario Villamar de los Ríos" is "Villamar": what people call them. */
export function shortName(name: string): string {
  const words = name
    .trim()
    .split(/\s+/)
    .filter((word) => !particles.test(word))
  return (words.length > 2 ? words.at(-2) : words.at(-1)) ?? ''
}
