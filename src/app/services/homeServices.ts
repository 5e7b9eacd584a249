import { Late } from '@/core/async/Late'
import { menuWebUrl } from '@/core/config/webLinks'
import type { Ads } from '@/features/ads/AdsScope'
import type { BoardsServices } from '@/features/boards/BoardsScope'
import { boardFailure } from '@/features/boards/boardFailure'
import type { HomeServices } from '@/features/home/HomeScope'
import { boardAnalyticsLabel } from '@/features/home/list/boardLabel'
import { HomeLinks } from '@/features/home/store/HomeLinks'
import { HomeTabs } from '@/features/home/store/HomeTabs'
import { HomeVisits } from '@/features/home/store/HomeVisits'
import { homeTasks, isHome } from '@/features/home/store/homeTasks'
import { pullHome } from '@/features/home/store/pullHome'
import type { MenuItem } from '@/features/menu/model/MenuItem'
import type { Article } from '@/features/news/model/Article'
import { locationOf } from '@/navigation/location'
import { renderElectionPiece } from '../screens/boardPieces'
import { renderSectionTab } from '../screens/renderSectionTab'
import type { Services } from './Services'

/** What the front page, its boards and its advertising get from the app. */
export function homeServices(services: Services): {
  home: HomeServices
  boards: BoardsServices
  ads: Late<Ads>
} {
  const { analytics, boardNews, config, environment, indicators, links, menu, performance, router } = services
  const reporter = services.errorReporter
  const webPageOf = (item: MenuItem) => menuWebUrl(environment, item)
  const warmUpSection = (item: MenuItem) => {
    if (webPageOf(item)) return
    services.late.do(({ sections }) => {
      void sections.getBoardsBySection(item.alias)
      void sections.getNewsBySection(item.alias, 'userInteraction')
    })
  }
  const run = homeTasks({ reporter, location: () => router.location })
  const { itemOpener } = services
  const { menuAnalytics } = services
  const tabs = new HomeTabs({
    menu,
    menuAnalytics,
    warmUpSection,
    router,
  })

  return {
    home: {
      boards: boardNews,
      refresh: () => pullHome(config, menu, boardNews),
      tabs,
      visits: new HomeVisits({
        boards: boardNews,
        indicators,
        links: new HomeLinks(menu, router, services.sectionLinks),
        tabs,
        run,
        router,
        analytics,
        siteUrl: environment.apiUrl,
        happenings: services.happenings,
        reader: () => (services.isSignedIn ? services.keptSession.reader?.uid : undefined),
      }),
      indicators,
      performance,
      adUnits: [
        environment.get('KEY_ADS_HOME'),
        environment.get('KEY_ADS_HOME_TWO'),
        environment.get('KEY_ADS_HOME_THREE'),
        environment.get('KEY_ADS_HOME_FOUR'),
      ],
      renderSectionTab: (item, isCurrent) => renderSectionTab(item, isCurrent, webPageOf(item)),
      openArticle: (article, place) => void itemOpener.navigateToDetail(article, place),
    },
    boards: {
      openRelatedLink: (link) => void itemOpener.openRelatedLink(link),
      openLink: (url) => void links.handleUrl(url),
      playVideos: (videos, startIndex, board) => {
        // Elsewhere the player is a place of its own.
        const isOnFrontPage = isHome(router.location) && menu.isTodaySelected
        const place = isOnFrontPage && {
          analyticsBoardLocation: 'Home_Videos',
          analyticsArticleBoardLocation: boardAnalyticsLabel(board),
        }
        router.push(locationOf('board-videos-player'), { videos, startIndex, ...place })
      },
      get saving() {
        const { saving } = services
        return (
          saving && {
            isSaved: saving.isSaved,
            toggle: ({ id, title, mediaUrl, image, lead }: Article) =>
              saving.toggle({ id, title, url: mediaUrl, thumbnail: image, lead }),
          }
        )
      },
      breakingNews: boardNews,
      reportBoardFailure: (error, board) =>
        void reporter.recordError(error, boardFailure(board), { reason: 'Board not drawn' }),
      adUnitId: environment.get('KEY_ADS_HOME'),
      prioritisesText: () => config.getFlag('board_news_compact_horizontal_cards_prioritize_text_enabled'),
      hasElectionsUi: () => config.getFlag('elecciones_2026_emergency2_ui_enabled'),
      renderElectionPiece,
      electionPages: () => ({
        isLiveOn: config.getFlag('elecciones_2026_live_enabled'),
        isPlanBShown: config.getFlag('elecciones_2026_plan_b_section_enabled'),
        isPlanBNative: config.getFlag('elecciones_2026_plan_b_native_enabled'),
        livePaths: config.getStringList('elecciones_2026_live_free_html_paths'),
        planBPaths: config.getStringList('elecciones_2026_plan_b_free_html_paths'),
      }),
      radioUrl: environment.get('URL_W'),
      get audio() {
        return services.late.value?.boardAudio
      },
    },
    ads: new Late(async () => (await import('./openAds')).openAds(services)),
  }
}
