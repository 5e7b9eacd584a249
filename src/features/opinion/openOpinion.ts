import type { CacheLifetimes } from '@/core/config/CacheLifetimes'
import type { ApiClient } from '@/core/network/client/ApiClient'
import { newspapersClock } from '@/core/time/spanishDates'
import type { Article } from '@/features/news/model/Article'
import { OpinionFeeds } from './data/OpinionFeeds'
import type { OpinionServices } from './OpinionScope'
import { OpinionProvider } from './store/OpinionProvider'

interface OpinionNeeds {
  app: Pick<OpinionServices, 'analytics'> & {
    api: ApiClient
    lifetimes: CacheLifetimes
    itemOpener: { open(article: Article): Promise<unknown> }
  }
}

export function openOpinion({
  app: { analytics, api, itemOpener, lifetimes },
}: OpinionNeeds): OpinionServices {
  return {
    opinion: new OpinionProvider(new OpinionFeeds(api, lifetimes), newspapersClock),
    analytics,
    openItem: (article) => void itemOpener.open(article),
  }
}
