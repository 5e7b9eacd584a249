import type { CacheLifetimes } from '@/core/config/CacheLifetimes'
import type { Environment } from '@/core/config/environment'
import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import { misNoticiasBanner } from '@/core/network/banner/bannerMessages'
import type { GlobalBannerStore } from '@/core/network/banner/GlobalBannerStore'
import type { ApiClient } from '@/core/network/client/ApiClient'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import type { Article } from '@/features/news/model/Article'
import { homeOrWalkthrough } from '@/navigation/arrival/homeOrWalkthrough'
import type { Router } from '@/navigation/Router'
import { cacheNewsPreferences } from './data/cacheNewsPreferences'
import type { MyNewsServices } from './MyNewsScope'
import { SubsectionSelectionStore } from './topics/SubsectionSelectionStore'

interface MyNewsNeeds extends Pick<MyNewsServices, 'myNews' | 'session' | 'renderSectionNotifications'> {
  readerApi: ApiClient
  notifications: {
    centre: { readonly permissionState?: string; refreshPermissionState(): Promise<unknown> }
    prompts: { openNotificationSettings(origin: string): Promise<void> }
    topics: {
      syncTopicTags(topics: { selected: readonly string[]; deselected: readonly string[] }): Promise<unknown>
    }
  }
  app: Pick<MyNewsServices, 'analytics' | 'menu'> & {
    banner: GlobalBannerStore
    config: Pick<RemoteConfigService, 'getFlag'>
    environment: Environment
    itemOpener: { navigateToDetail(article: Article, place: string): unknown }
    lifetimes: CacheLifetimes
    parts: { isOpeningLink(caller: string): boolean }
    preferences: SharedPreferencesService
    router: Router
  }
}

export interface MyNewsRoom extends MyNewsServices {
  keepOrder(): Promise<void>
}

/** The choice of topics lives in the service tree, where notifications find it too. Its pages need a little more. */
export function openMyNews(needs: MyNewsNeeds): MyNewsRoom {
  const { myNews, session, readerApi: api, notifications, renderSectionNotifications, app } = needs
  const { analytics, banner, environment, itemOpener, lifetimes, menu, preferences, router } = app
  const { centre, prompts, topics } = notifications

  return {
    myNews,
    session,
    analytics,
    menu,
    renderSectionNotifications,
    subsections: new SubsectionSelectionStore(preferences),
    keepOrder: () => cacheNewsPreferences({ api, environment, lifetimes, preferences }),
    notifications: {
      get isAllowed() {
        return centre.permissionState === 'subscribed'
      },
      look: () => centre.refreshPermissionState(),
      async change() {
        await prompts.openNotificationSettings('my_news_config_toggle')
        await centre.refreshPermissionState()
      },
    },
    followTopics: ({ chosen, all }) => topics.syncTopicTags({ selected: chosen, deselected: all }),
    openArticle: (article) => void itemOpener.navigateToDetail(article, 'Mis Noticias'),
    finish() {
      if (!app.parts.isOpeningLink('MY_NEWS_CONFIG')) router.go(homeOrWalkthrough(preferences))
    },
    prioritisesText: () => app.config.getFlag('article_detail_topic_card_prioritize_text_enabled'),
    tellSaved: () => banner.showBanner(misNoticiasBanner()),
  }
}
