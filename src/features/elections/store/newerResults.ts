import type { DepartmentResults, ElectionResults } from '../model/ElectionResults'

/**
 * What readers see after a new answer: it, or what they saw before. An older bulletin never takes the place of a newer
 * one, and nobody loses the votes that they already had while the count goes on.
 */
export function newerResults(shown: ElectionResults | undefined, next: ElectionResults): ElectionResults {
  if (!shown) return next
  if (next.bulletinNumber < shown.bulletinNumber) return shown
  // A count that begins anew may begin with nothing.
  const isNewCount =
    next.bulletinNumber > shown.bulletinNumber && next.tablesReportedPercent < shown.tablesReportedPercent
  if (isNewCount) return next
  if (hasLostVotes(shown, next)) return shown
  const results = { ...next, departments: departmentsOf(shown, next) }
  return isSame(results, shown) ? shown : results
}

function hasLostVotes(shown: ElectionResults, next: ElectionResults): boolean {
  const votes = new Map(next.candidates.map((candidate) => [candidate.number, candidate.votes]))
  return shown.candidates.some((candidate) => candidate.votes > 0 && !votes.get(candidate.number))
}

/** One that has fallen silent keeps its last figures, which say of when they are. */
function departmentsOf(shown: ElectionResults, next: ElectionResults): readonly DepartmentResults[] {
  const told = new Map(next.departments.map((department) => [department.code, department]))
  const kept = shown.departments.filter((department) => {
    const newer = told.get(department.code)
    return hasVotes(department) && (!newer || !hasVotes(newer))
  })
  if (kept.length === 0) return next.departments
  const silent = new Set(kept.map(({ code }) => code))
  return [...next.departments.filter(({ code }) => !silent.has(code)), ...kept]
}

export const hasVotes = ({ candidateVotes }: DepartmentResults) =>
  candidateVotes.some(({ votes }) => votes > 0)

const isSame = (one: ElectionResults, other: ElectionResults) => JSON.stringify(one) === JSON.stringify(other)
