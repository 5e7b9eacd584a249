import { Loaded } from '@/core/async/Loaded'
import type { Connection } from '@/core/network/connection/Connection'
import type { EconomicIndicator } from './EconomicIndicator'
import type { IndicatorsFeed } from './IndicatorsFeed'

/** The market quotes that the front page shows. Without new ones the last ones stay. */
export class EconomicIndicatorsProvider {
  private readonly quotes: Loaded<readonly EconomicIndicator[]>

  constructor(
    feed: Pick<IndicatorsFeed, 'fetchEconomicIndicators'>,
    connection?: Pick<Connection, 'reloadOnReturn'>,
  ) {
    this.quotes = new Loaded(() => feed.fetchEconomicIndicators(), { connection })
  }

  get indicators(): readonly EconomicIndicator[] {
    return this.quotes.value ?? []
  }

  loadEconomicsIndicators = (): Promise<void> => this.quotes.ask()
}
