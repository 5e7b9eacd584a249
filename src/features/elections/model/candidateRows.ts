import { formatThousands } from '@/core/numbers/formatThousands'
import type { ElectionCandidate, ElectionResults } from './ElectionResults'
import { compareCandidates, formatPercentText } from './figures'

/** A candidate's line in a list, in words. */
export interface CandidateRow {
  /** From 1. */
  readonly position: number
  readonly name: string
  readonly vicePresident: string
  readonly party: string
  readonly percentText: string
  readonly votesText: string
  readonly color: string
  readonly imageUrl: string
  /** From 0 to 1. */
  readonly share: number
}

export function candidateRow(
  { name, vicePresident, party, color, imageUrl }: ElectionCandidate,
  position: number,
  { votes, percent }: { votes: number; percent: number },
  formatPercent = formatPercentText,
): CandidateRow {
  return {
    position,
    name,
    vicePresident,
    party,
    color,
    imageUrl,
    percentText: formatPercent(percent),
    votesText: formatThousands(votes),
    share: Math.min(Math.max(percent, 0), 100) / 100,
  }
}

/** The country's candidates, whoever leads first. */
export function candidateRows({ candidates }: ElectionResults): CandidateRow[] {
  return [...candidates]
    .sort(compareCandidates)
    .map((candidate, index) => candidateRow(candidate, index + 1, candidate))
}

/** Tells who it is, whatever their place and figures. */
export const candidateKey = ({ name, party, imageUrl }: CandidateRow) =>
  `${name.trim().toLowerCase()}|${party.trim().toLowerCase()}|${imageUrl.trim()}`
