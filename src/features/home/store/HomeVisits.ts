import { reaction } from 'mobx'
import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import type { Loaded } from '@/core/async/Loaded'
import { whenIdle } from '@/core/async/whenIdle'
import { log } from '@/core/diagnostics/log'
import type { Happenings, RunTask } from '@/core/happenings/Happenings'
import { myNewsAlias, todayAlias } from '@/features/menu/model/MenuItem'
import type { Router } from '@/navigation/Router'
import type { BoardNewsProvider } from './BoardNewsProvider'
import type { HomeLinks } from './HomeLinks'
import type { HomeTabs } from './HomeTabs'
import { isHome } from './homeTasks'

interface VisitNeeds {
  boards: Pick<BoardNewsProvider, 'ensureLoaded' | 'forceRefreshBoards' | 'isLoading' | 'lastUpdate'>
  indicators: Pick<Loaded<readonly unknown[]>, 'value' | 'ask'>
  links: Pick<HomeLinks, 'handleDeepLinkSection' | 'flushPendingDeepLink' | 'forget' | 'reachable'>
  tabs: Pick<HomeTabs, 'follow' | 'currentAlias'>
  run: RunTask
  router: Pick<Router, 'location' | 'stack'>
  analytics: Pick<AnalyticsService, 'logPageView' | 'logScreenView'>
  /** The page of the site that the front page stands for. */
  siteUrl: string
  happenings: Pick<Happenings, 'tell'>
  /** Who reads; nothing for a guest. */
  reader: () => string | undefined
}

/** Sees the reader come, leave and return, and keeps the front page up to date meanwhile. */
export class HomeVisits {
  private hasBegun = false
  /** Which tab was seen last, and by whom, since the reader came to the home. */
  private seen: string | undefined
  /** Who has seen their own news since then. */
  private ownNewsSeen: string | undefined

  constructor(private readonly needs: VisitNeeds) {}

  /** For as long as the front page exists; ends with the returned function. */
  start(): () => void {
    const { router, links, tabs } = this.needs
    this.initialize()
    const ends = [
      reaction(
        () => links.reachable,
        () => links.flushPendingDeepLink(),
      ),
      tabs.follow(),
      reaction(
        () => router.location,
        (location) => (isHome(location) ? links.handleDeepLinkSection(location) : links.forget()),
      ),
      reaction(
        () => router.stack[0]?.route.name === 'home',
        (isBelow) => isBelow || this.leave(),
      ),
      reaction(
        () => (isHome(router.location) ? tabs.currentAlias : undefined),
        (tab) => tab !== undefined && this.count(tab),
        { fireImmediately: true },
      ),
    ]
    return () => {
      for (const end of ends) end()
    }
  }

  /** The reader is at the home: for the first time, back from elsewhere, or in another of its tabs. */
  renew = () => {
    const { boards, run, tabs } = this.needs
    // Other sections see to their own news.
    if (tabs.currentAlias !== todayAlias || boards.isLoading) return
    if (boards.lastUpdate === undefined) void run('route_listener_load_boards', boards.ensureLoaded)
    else void run('route_listener_force_refresh_boards', boards.forceRefreshBoards)
  }

  private initialize() {
    log.debug('BoardsNewsView: Iniciando inicialización única')
    const { boards, happenings, indicators, links, reader, run, router } = this.needs
    // The news first: everything else can wait for a moment.
    void run('initialize_load_boards', boards.ensureLoaded)
    if (isHome(router.location)) links.handleDeepLinkSection(router.location)
    if (!indicators.value?.length) void indicators.ask()
    // Whoever hears it brings code of their own, which the first sight of the news doesn't wait for.
    whenIdle(() => {
      if (reader() !== undefined) void happenings.tell('readerReturned', { run })
    }, 1000)
    log.debug('BoardsNewsView: Inicialización completada')
  }

  /** Not for an article over the home: the reader has gone to another of the places that the bars lead to. */
  private leave() {
    this.seen = undefined
    this.ownNewsSeen = undefined
  }

  /**
   * A visit begins here, or the reader comes to the front page from another tab. Whoever is only back from an article has
   * been counted, and for whoever reads one that a link has opened the front page lies below it, unseen.
   */
  private count(tab: string) {
    const { run, analytics, happenings, reader, siteUrl } = this.needs
    const isFirst = !this.hasBegun
    const who = `${reader()}`
    const seen = `${tab} ${who}`
    if (this.seen === seen) return
    this.seen = seen
    this.hasBegun = true
    if (tab === myNewsAlias && this.ownNewsSeen !== who) {
      this.ownNewsSeen = who
      void run('log_my_news_screen_view', () => analytics.logScreenView('My_News', 'MyNewsView'))
    }
    if (isFirst) whenIdle(() => void happenings.tell('frontPageOpened', { run }), 1000)
    if (!isFirst && tab !== todayAlias) return
    void run('log_home_screen_view', () => analytics.logScreenView('Home', 'BoardsNewsView'))
    void run('log_home_screen_marfeel', () => analytics.logPageView(siteUrl))
  }
}
