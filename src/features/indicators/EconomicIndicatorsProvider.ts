import { makeAutoObservable, observableRef, runInAction } from 'mobx'
import { log } from '@/core/diagnostics/log'
import type { Connection } from '@/core/network/connection/Connection'
import type { EconomicIndicator } from './EconomicIndicator'
import type { IndicatorsFeed } from './IndicatorsFeed'

/** The market quotes that the front page shows. */
export class EconomicIndicatorsProvider {
  indicators: readonly EconomicIndicator[] = []
  private running: Promise<void> | undefined

  constructor(
    private readonly feed: Pick<IndicatorsFeed, 'fetchEconomicIndicators'>,
    private readonly connection?: Pick<Connection, 'reloadOnReturn'>,
  ) {
    makeAutoObservable<this, 'feed' | 'connection' | 'running'>(
      this,
      { indicators: observableRef, feed: false, connection: false, running: false },
      { autoBind: true },
    )
  }

  /** Never rejects: without new quotes the last ones stay. Overlapping calls share one request. */
  loadEconomicsIndicators(): Promise<void> {
    this.running ??= this.load().finally(() => {
      this.running = undefined
    })
    return this.running
  }

  private async load() {
    log.debug('loadEconomicsIndicators')
    try {
      const indicators = await this.feed.fetchEconomicIndicators()
      runInAction(() => {
        this.indicators = indicators
      })
    } catch (error) {
      log.debug(`Error al cargara los indicadores economicos: ${error}`)
      this.connection?.reloadOnReturn(error, this.loadEconomicsIndicators)
    }
  }
}
