import { reaction } from 'mobx'
import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import type { Loaded } from '@/core/async/Loaded'
import { whenIdle } from '@/core/async/whenIdle'
import { log } from '@/core/diagnostics/log'
import type { Happenings } from '@/core/happenings/Happenings'
import { todayAlias } from '@/features/menu/model/MenuItem'
import type { Router } from '@/navigation/Router'
import type { AppLifecycle } from '@/platform/appLifecycle/AppLifecycle'
import type { BoardNewsProvider } from './BoardNewsProvider'
import { type HomeBackgroundTasks, isHome } from './HomeBackgroundTasks'
import type { HomeLinks } from './HomeLinks'
import type { HomeTabs } from './HomeTabs'

interface VisitNeeds {
  boards: Pick<BoardNewsProvider, 'ensureLoaded' | 'forceRefreshBoards' | 'announce' | 'isDue' | 'lastUpdate'>
  indicators: Pick<Loaded<readonly unknown[]>, 'value' | 'ask'>
  links: Pick<HomeLinks, 'handleDeepLinkSection' | 'flushPendingDeepLink' | 'forget' | 'reachable'>
  tabs: Pick<HomeTabs, 'follow' | 'currentAlias'>
  tasks: HomeBackgroundTasks
  router: Pick<Router, 'location'>
  lifecycle: AppLifecycle
  analytics: Pick<AnalyticsService, 'logPageView' | 'logScreenView'>
  /** The page of the site that the front page stands for. */
  siteUrl: string
  happenings: Pick<Happenings, 'tell'>
  /** Who reads; nothing for a guest. */
  reader: () => string | undefined
}

/** Sees the reader come, leave and return, and keeps the front page up to date meanwhile. */
export class HomeVisits {
  private isActive = false
  /** Which tab was seen last, and by whom. */
  private seen: string | undefined

  constructor(private readonly needs: VisitNeeds) {}

  /** For as long as the front page exists; ends with the returned function. */
  start(): () => void {
    const { router, lifecycle, links, tabs } = this.needs
    this.isActive = isHome(router.location)
    this.initialize()
    const ends = [
      reaction(
        () => links.reachable,
        () => links.flushPendingDeepLink(),
      ),
      tabs.follow(),
      reaction(
        () => router.location,
        () => this.onRouteChanged(),
      ),
      reaction(
        () => (isHome(router.location) ? tabs.currentAlias : undefined),
        (tab) => tab !== undefined && this.count(tab),
        { fireImmediately: true },
      ),
      lifecycle.subscribe((isInForeground) => {
        if (isInForeground) this.onResumed()
      }),
    ]
    return () => {
      for (const end of ends) end()
    }
  }

  private initialize() {
    log.debug('BoardsNewsView: Iniciando inicialización única')
    const { boards, happenings, indicators, links, reader, tasks, router } = this.needs
    // The news first: everything else can wait for a moment.
    void tasks.run('initialize_load_boards', async () => {
      await boards.ensureLoaded()
      boards.announce({ isForced: false })
    })
    if (this.isActive) links.handleDeepLinkSection(router.location)
    if (!indicators.value?.length) void indicators.ask()
    // Whoever hears it brings code of their own, which the first sight of the news doesn't wait for.
    whenIdle(() => {
      if (reader() !== undefined) void happenings.tell('readerReturned', { run: tasks.run })
    }, 1000)
    log.debug('BoardsNewsView: Inicialización completada')
  }

  /**
   * A visit begins here, or the reader comes to the front page from another tab. Whoever is only back from an article has
   * been counted, and for whoever reads one that a link has opened the front page lies below it, unseen.
   */
  private count(tab: string) {
    const { tasks, analytics, happenings, reader, siteUrl } = this.needs
    const isFirst = this.seen === undefined
    const seen = `${tab} ${reader()}`
    if (this.seen === seen) return
    this.seen = seen
    if (isFirst) whenIdle(() => void happenings.tell('frontPageOpened', { run: tasks.run }), 1000)
    if (!isFirst && tab !== todayAlias) return
    void tasks.run('log_home_screen_view', () => analytics.logScreenView('Home', 'BoardsNewsView'))
    void tasks.run('log_home_screen_marfeel', () => analytics.logPageView(siteUrl))
  }

  private onRouteChanged() {
    const { router, links } = this.needs
    const { location } = router
    if (!isHome(location)) {
      this.isActive = false
      links.forget()
      return
    }
    const isReturn = !this.isActive
    links.handleDeepLinkSection(location)
    this.isActive = true
    if (isReturn) this.refreshOnReturn()
  }

  private refreshOnReturn() {
    const { boards, tasks } = this.needs
    if (boards.lastUpdate === undefined) {
      void tasks.run('route_listener_load_boards', async () => {
        await boards.ensureLoaded()
        boards.announce({ isForced: false })
      })
    } else if (boards.isDue) void tasks.run('route_listener_force_refresh_boards', boards.forceRefreshBoards)
  }

  private onResumed() {
    if (!this.isActive) return
    const { boards, tasks } = this.needs
    void tasks.run('lifecycle_resume_refresh_boards', boards.forceRefreshBoards)
  }
}
