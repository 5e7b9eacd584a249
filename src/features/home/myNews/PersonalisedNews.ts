import type { ReactNode } from 'react'
import type { Article } from '@/features/news/model/Article'

/** The news that was picked for the reader. Observable. */
export interface PersonalisedNews {
  readonly isLoading: boolean
  readonly news: readonly Article[]
  load(): Promise<unknown>
  /** Leads to the reader's choice of topics. */
  renderHeader(): ReactNode
}
