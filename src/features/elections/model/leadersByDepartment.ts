import type { ElectionResults } from './ElectionResults'

/** The colour of whoever leads, by the department's code. Where two are level, or nobody has a vote, there is none. */
export function leadersByDepartment({ departments }: ElectionResults): ReadonlyMap<string, string> {
  return new Map(
    departments.flatMap(({ code, candidateVotes }) => {
      const [first, second] = [...candidateVotes].sort((one, other) => other.votes - one.votes)
      const isLed = first && first.votes > 0 && first.votes !== second?.votes
      return isLed ? [[code, first.candidate.color] as const] : []
    }),
  )
}
