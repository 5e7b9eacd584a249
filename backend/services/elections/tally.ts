import { contenders, departments } from './ballot'

export interface Tally {
  tables: number
  tablesReported: number
  /** In the order of `contenders`. */
  votes: number[]
  blank: number
  invalid: number
}

export interface DepartmentTally extends Tally {
  id: string
  name: string
}

const votesAtTable = 171

/** A fraction that is always the same for the same two numbers. */
function chance(one: number, other: number): number {
  const wave = Math.sin(one * 127.1 + other * 311.7) * 43758.5453
  return wave - Math.floor(wave)
}

/**
 * The votes of each department when a `share` of the night has passed, from 0 to 1. Nobody's votes ever shrink, and the
 * country is the sum of its departments.
 */
export function countDepartments(share: number): DepartmentTally[] {
  return departments.map(([id, name, tables], place) => {
    // Those far away tell later, and all of them are there in the end.
    const start = share < 1 ? chance(place, 3) * 0.22 : 0
    const told = Math.max(0, Math.min(1, (share - start) / (1 - start)))
    const tablesReported =
      share > 0 && place === 0 ? Math.max(1, Math.round(told * tables)) : Math.round(told * tables)
    const counted = tablesReported / tables
    const cast = tables * votesAtTable * (0.85 + chance(place, 5) * 0.3)
    const weights = contenders.map(
      ({ share: weight }, index) => weight * (0.45 + chance(place, 11 + index) * 1.1),
    )
    const all = weights.reduce((sum, weight) => sum + weight, 0) / 0.965
    const growth = (early: number) => counted + early * counted * (1 - counted)
    const votes = contenders.map(({ early }, index) =>
      Math.round((cast * weights[index]! * growth(early)) / all),
    )
    // In one department the first two are equal all night long.
    if (name === 'VAUPÉS') votes[0] = votes[1] = Math.max(votes[0]!, votes[1]!, ...votes.slice(2))
    return {
      id,
      name,
      tables,
      tablesReported,
      votes,
      blank: Math.round(cast * 0.021 * counted),
      invalid: Math.round(cast * 0.014 * counted),
    }
  })
}

export function sumOf(tallies: readonly Tally[]): Tally {
  const sum = (of: (tally: Tally) => number) => tallies.reduce((total, tally) => total + of(tally), 0)
  return {
    tables: sum(({ tables }) => tables),
    tablesReported: sum(({ tablesReported }) => tablesReported),
    votes: contenders.map((_, index) => sum(({ votes }) => votes[index]!)),
    blank: sum(({ blank }) => blank),
    invalid: sum(({ invalid }) => invalid),
  }
}

export const validVotes = ({ votes, blank }: Tally) => votes.reduce((sum, each) => sum + each, blank)
export const allVotes = (tally: Tally) => validVotes(tally) + tally.invalid
