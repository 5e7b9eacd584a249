import type { ElectionResultsRepository } from '../data/ElectionResultsRepository'
import type { ElectionResultsSource } from '../model/ElectionResults'
import { FollowedResults } from './FollowedResults'

type Circumstances = Omit<ConstructorParameters<typeof FollowedResults>[0], 'fetch'>

/** One look at a source serves the front page, articles and the map alike. */
export class ElectionResultsCache {
  private readonly followed = new Map<ElectionResultsSource, FollowedResults>()

  constructor(
    private readonly repository: Pick<ElectionResultsRepository, 'fetchResults'>,
    private readonly circumstances: Circumstances,
    /** The newsroom can have each place ask for itself. */
    private readonly isShared: () => boolean,
  ) {}

  /** Keep what this gives for as long as the place is there. */
  of(source: ElectionResultsSource): FollowedResults {
    const known = this.followed.get(source)
    if (known && this.isShared()) return known
    const results = new FollowedResults({
      ...this.circumstances,
      fetch: () => this.repository.fetchResults(source),
    })
    this.followed.set(source, results)
    return results
  }
}
