/** Where results come from: the files of the night, or the one that stands in when they fail. */
export type ElectionResultsSource = 'live' | 'planB'

/** The figures of one bulletin, whatever shape they came in. */
export interface ElectionResults {
  /** 0 when it has none. */
  readonly bulletinNumber: number
  /** From 0 to 100. */
  readonly tablesReportedPercent: number
  readonly tablesReported?: number
  readonly totalVotes: number
  readonly blankVotes?: number
  readonly nullVotes?: number
  /** As the feed writes it. */
  readonly lastUpdate: string
  /** In the feed's order. */
  readonly candidates: readonly ElectionCandidate[]
  readonly departments: readonly DepartmentResults[]
}

export interface ElectionCandidate {
  /** On the ballot. */
  readonly number: number
  /** The feed's own number for them. */
  readonly feedCode?: number
  readonly name: string
  /** Empty for who has no running mate. */
  readonly vicePresident: string
  readonly party: string
  /** "#RRGGBB" */
  readonly color: string
  readonly imageUrl: string
  readonly votes: number
  /** From 0 to 100. */
  readonly percent: number
}

export interface DepartmentResults {
  /** Two digits: "05" is Antioquia. See `departments`. */
  readonly code: string
  readonly bulletinNumber: number
  readonly lastUpdate: string
  readonly tablesReportedPercent: number
  readonly votes: number
  readonly candidateVotes: readonly CandidateVotes[]
}

export interface CandidateVotes {
  readonly candidate: ElectionCandidate
  readonly votes: number
  readonly percent: number
}
