import type { ReactNode } from 'react'
import type { Loaded } from '@/core/async/Loaded'
import type { PerformanceService } from '@/core/diagnostics/performance/PerformanceService'
import type { EconomicIndicator } from '@/features/indicators/EconomicIndicator'
import type { MenuItem } from '@/features/menu/model/MenuItem'
import type { Article } from '@/features/news/model/Article'
import { serviceScope } from '@/ui/serviceScope'
import type { BoardNewsProvider } from './store/BoardNewsProvider'
import type { HomeTabs } from './store/HomeTabs'
import type { HomeVisits } from './store/HomeVisits'

/** What the front page needs of the rest of the app. */
export interface HomeServices {
  boards: BoardNewsProvider
  /** Asks for everything anew: the reader has pulled the page down. */
  refresh(): Promise<void>
  visits: HomeVisits
  tabs: HomeTabs
  indicators: Loaded<readonly EconomicIndicator[]>
  performance: Pick<PerformanceService, 'stopTrace' | 'startupTraceAttributes'>
  /** The advertising units from top to bottom; where one is missing, its place stays empty. */
  adUnits: readonly (string | undefined)[]
  /** `place` names the board that the item stood on. */
  openArticle(article: Article, place: string): void
  /** The page of a section beside the front page. */
  renderSectionTab(item: MenuItem, isCurrent: boolean): ReactNode
}

export const [HomeScope, useHome] = serviceScope<HomeServices>('Home')
