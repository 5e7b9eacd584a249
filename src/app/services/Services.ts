import { when } from 'mobx'
import { Late } from '@/core/async/Late'
import { Loaded } from '@/core/async/Loaded'
import { menuWebUrl } from '@/core/config/webLinks'
import { BoardsFeed } from '@/features/boards/data/BoardsFeed'
import { BoardNewsProvider } from '@/features/home/store/BoardNewsProvider'
import { KeptFrontPage } from '@/features/home/store/KeptFrontPage'
import { IndicatorsFeed } from '@/features/indicators/IndicatorsFeed'
import { KeptMenu } from '@/features/menu/data/KeptMenu'
import { MenuFeed } from '@/features/menu/data/MenuFeed'
import { StripMemory, stripKeys } from '@/features/menu/data/StripMemory'
import { followSections } from '@/features/menu/followSections'
import { MenuAnalytics } from '@/features/menu/MenuAnalytics'
import { MenuHomeProvider } from '@/features/menu/MenuHomeProvider'
import { buildDefaultMenu } from '@/features/menu/model/defaultMenu'
import { SectionLinks } from '@/features/menu/SectionLinks'
import type { ArticleSaving } from '@/features/saved/SaveForLater'
import { GlobalVideoOverlay } from '@/features/video/overlay/GlobalVideoOverlay'
import { locationOfPage } from '@/navigation/arrival/locationOfPage'
import { NavigationCoordinator } from '@/navigation/arrival/NavigationCoordinator'
import { UnknownLocations } from '@/navigation/arrival/unknownLocation'
import { LinkOpener } from '@/navigation/links/LinkOpener'
import type { LinkMapNeeds } from '@/navigation/links/mapLink'
import { placeOf } from '@/navigation/location'
import { Router } from '@/navigation/Router'
import type { RouteName } from '@/navigation/routes'
import { history } from '@/platform/history/history'
import { openKeptText } from '@/platform/keptText/openKeptText'
import { outsideApps } from '@/platform/openAddress/openAddress'
import { openPhoneWindow } from '@/platform/phoneWindow/openPhoneWindow'
import { onOtherTab } from '@/platform/preferences/onOtherTab'
import { signOutMark } from '@/platform/signOutMark/signOutMark'
import { openSystemBars } from '@/platform/systemBars/openSystemBars'
import { SystemUiController } from '@/ui/layout/SystemUiController'
import { SnackBars } from '@/ui/overlays/SnackBars'
import { ThemeProvider } from '@/ui/theme'
import type { AppParts } from '../start/AppParts'
import { LaunchPreparation } from '../start/LaunchPreparation'
import { CoreServices } from './CoreServices'
import { itemOpener } from './itemOpener'
import { navigationRules } from './navigationRules'
import { menuSettings, ownSite } from './siteSettings'

/**
 * Every object that lives as long as the app. This folder is the only place that knows how things fit together; what
 * knows nothing of screens and features is in `CoreServices`.
 */
export class Services extends CoreServices {
  constructor(readonly hasScreen: (name: RouteName) => boolean) {
    super()
  }

  /** All that the front page can do without. */
  readonly late = new Late(async () => new (await import('./LateServices')).LateServices(this))

  // The start

  get parts(): AppParts {
    return this.once('parts', () => ({
      finishEarlierSession: () => finishLogout(this),
      ...(this.runtime.platform === 'web' ? {} : phoneParts(this)),
      isOpeningLink: () =>
        this.late.value?.linkParts.handler.shouldSuppressSplashNavigation ?? this.navigation.isBlocking,
    }))
  }
  get launchPreparation() {
    return this.once(
      'launchPreparation',
      () =>
        new LaunchPreparation({
          parts: this.parts,
          loadBoards: () => this.boardNews.ensureLoaded(),
          loadEconomicsIndicators: () => this.indicators.ask(),
          needsNews: () => this.isSignedIn && this.boardNews.boards.length === 0,
        }),
    )
  }

  // Films

  /** The film that goes on while the reader is elsewhere. */
  get filmOverlay() {
    return this.once(
      'filmOverlay',
      () => new GlobalVideoOverlay({ phoneWindow: openPhoneWindow(), screen: this.systemUi }),
    )
  }

  // What the reader moves in

  get site() {
    return this.once('site', () => ownSite(this))
  }
  get router() {
    return this.once('router', () => {
      const follow = (url: string) => this.late.do(({ linkParts }) => linkParts.followAddress(url))
      const unknown = new UnknownLocations({
        site: this.site,
        coordinator: this.navigation,
        openLink: (url) => {
          const { key } = this.router.current
          this.late.do(({ linkParts }) => {
            // Whoever has gone on while the code came is not pulled away.
            if (this.router.current.key === key)
              void linkParts.navigation.navigateFromURL('deepLink', url, {
                sourceDetail: 'router_error_builder',
              })
          })
        },
        locationOfPage: (url) => {
          follow(url)
          return locationOfPage(url, this.linkRules)
        },
        currentLocation: () => this.router.location,
      })
      const rules = navigationRules({
        site: this.site,
        isSignedIn: () => this.isSignedIn,
        recover: (location) => unknown.recover(location),
      })
      // Addresses of the app's own are never unknown, and may be a campaign's all the same. A page loaded anew has told it.
      // No code comes before the news for that.
      const { openedAt } = history
      const isOwn = ![undefined, 'splash'].includes(placeOf(openedAt)?.route.name)
      if (isOwn && /[?&]utm_/.test(openedAt) && !history.restore())
        when(
          () => this.late.value !== undefined,
          () => follow(this.site.origin + openedAt),
        )
      return new Router(history, rules)
    })
  }
  /** Keeps links, notifications and the app itself from moving the reader at the same time. */
  get navigation() {
    return this.once('navigation', () => {
      const { errors, errorReporter } = this
      return new NavigationCoordinator({
        addBreadcrumb: (message, fields) => errors.addBreadcrumb(message, fields),
        reportDomainError: (error, report) => errors.reportDomainError(error, report),
        setContextKeys: (keys) => errorReporter.applyContextKeys(keys),
      })
    })
  }
  /** What decides where a link of ours leads. */
  get linkRules(): LinkMapNeeds {
    return {
      site: this.site,
      isExpressSection: () => this.config.isHomeExpressVideoEnabled,
      sectionLocation: (url) => this.sectionLinks.locationOfEntry(url),
    }
  }
  get links() {
    return this.once('links', () => {
      const openInApp = async (url: string) => {
        const { key, route } = this.router.current
        if (this.sectionLinks.openLink(url, route.name !== 'home')) {
          this.late.do(({ linkParts }) => linkParts.navigation.countTap(url))
          return true
        }
        const { linkParts } = await this.late.load()
        // Whoever has gone on while the code came is not pulled away.
        if (this.router.current.key !== key) return true
        return linkParts.navigation.navigateFromURL('native', url, { fallbackToHome: false })
      }
      const whatsAppChatUrl = this.environment.get('WHATSAPP_CHAT_URL') ?? ''
      return new LinkOpener({ outside: outsideApps, openInApp, whatsAppChatUrl })
    })
  }
  get itemOpener() {
    return this.once('itemOpener', () => itemOpener(this))
  }

  // The front page

  get boardNews() {
    return this.once('boardNews', () => {
      const { api, lifetimes, performance } = this
      return new BoardNewsProvider({
        feed: new BoardsFeed(api, lifetimes),
        kept: new KeptFrontPage(openKeptText('front-page')),
        performance,
        loadEconomicsIndicators: () => this.indicators.ask(),
      })
    })
  }
  get indicators() {
    return this.once('indicators', () => {
      const feed = new IndicatorsFeed(this.api, this.lifetimes, this.environment)
      return new Loaded(() => feed.fetchEconomicIndicators(), { connection: this.connection })
    })
  }

  /** "Guardar" on any card; nothing while the newspaper doesn't offer it. */
  get saving(): ArticleSaving | undefined {
    if (!this.config.getFlag('saved_articles_enabled')) return undefined
    return this.once('saving', () => ({
      isSaved: (...asked) => this.late.value?.saving.isSaved(...asked) ?? false,
      toggle: (article, place) =>
        void this.late.load().then(
          ({ saving }) => saving.toggle(article, place),
          () => this.snackBars.showTimed('No pudimos guardar el artículo'),
        ),
    }))
  }

  // The menu of sections

  get menuAnalytics() {
    return this.once('menuAnalytics', () => new MenuAnalytics(this.analytics))
  }
  get sectionLinks() {
    return this.once('sectionLinks', () => {
      const { menu, router, site, environment } = this
      return new SectionLinks({
        menu,
        router,
        site,
        webPageOf: (item) => menuWebUrl(environment, item),
        // The menu has been asked already.
        locationOfPage: (url) => locationOfPage(url, { ...this.linkRules, sectionLocation: () => undefined }),
        defaultMenu: () => buildDefaultMenu(menuSettings(environment)),
        openOutside: (address) => void this.links.openUrl(address),
      })
    })
  }
  get menu() {
    return this.once('menu', () => {
      const { api, lifetimes, config, happenings, router } = this
      followSections(happenings, this.analytics, this.environment.apiUrl)
      const menu = new MenuHomeProvider({
        feed: new MenuFeed({ api, lifetimes, reporter: this.errorReporter }),
        memory: new StripMemory(this.preferences),
        kept: new KeptMenu(openKeptText('menu')),
        config,
        router,
        defaultMenu: () => buildDefaultMenu(menuSettings(this.environment)),
        connection: this.connection,
        happenings,
      })
      for (const key of stripKeys) onOtherTab(key, menu.recallOrder)
      return menu
    })
  }

  // The look of the app

  /** For what the reader is told outside of the screens. */
  get snackBars() {
    return this.once('snackBars', () => new SnackBars())
  }
  get systemUi() {
    return this.once('systemUi', () => new SystemUiController(openSystemBars()))
  }
  get theme() {
    return this.once('theme', () => {
      const observer = {
        themeChanged: (isDark: boolean) => {
          this.analytics.updateProfile({ Modo_Oscuro_Activo: isDark })
          this.analytics.tellCampaigns('theme_changed', { theme: isDark ? 'dark' : 'light' })
        },
      }
      const preferences = {
        ensureInitialized: () => this.preferences.ensureInitialized(),
        readThemeMode: () => this.preferences.getText('theme_mode'),
        saveThemeMode: (mode: string) => this.preferences.setText('theme_mode', mode),
      }
      return new ThemeProvider(preferences, observer)
    })
  }
}

/** Where its code doesn't come, the next start tries again. */
async function finishLogout({ keptSession, late }: Services) {
  if (signOutMark.isSet() || keptSession.isLeaving)
    await late.load().then(
      ({ account }) => account.session.finishLogout(),
      () => {},
    )
}

/** Browsers open links by their address, had no app before this one, and keep nothing that isn't the reader's. */
function phoneParts(app: Services): Partial<AppParts> {
  const { late } = app
  return {
    startInAppMessaging: async () => (await import('../start/startInAppMessaging')).startInAppMessaging(app),
    scheduleWebCacheCleanup: async () => (await late.load()).web.cleanup.initialize(),
    restoreEarlierSession: async () => (await late.load()).account.earlierApp.migrate(),
    finishEarlierSession: async () => {
      await finishLogout(app)
      await (await late.load()).account.earlierApp.runPendingServiceBootstrap()
    },
    startDeepLinks: async () => (await late.load()).linkParts.handler.initialize(),
    openWaitingLink: async () => (await late.load()).linkParts.handler.markServicesReady(),
    openLinkOfNewWindow: async () => (await late.load()).linkParts.handler.followNewWindow(),
    isBlockedByUpdate: async () => (await (await late.load()).updates?.checkAndHandle())?.blocked ?? false,
    outsideServices: {
      Updates: async () => (await late.load()).updates?.look(),
      OneSignal: async () => (await late.load()).notifications.start(),
    },
  }
}
