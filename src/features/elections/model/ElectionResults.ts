/** Which of its pages of results the newsroom has put on the front page: both show the same figures. */
export type ElectionResultsSource = 'live' | 'planB'

/** One look at all who tell the results. */
export interface ToldResults {
  /** At least one bulletin. */
  readonly told: readonly ElectionResults[]
  /** Whose bulletins count, also while they tell nothing. */
  readonly places: readonly string[]
  /** Why the files of the night have told nothing. */
  readonly failure?: unknown
}

/** The figures of one bulletin, whatever shape they came in. */
export interface ElectionResults {
  /** Who has told it. Each of them numbers its bulletins by itself. */
  readonly place?: string
  /** By the newsroom, by hand: it may leave out whom it likes. */
  readonly isWritten?: boolean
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
