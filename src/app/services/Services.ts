import { menuWebUrl } from '@/core/config/webLinks'
import { ApiClient } from '@/core/network/client/ApiClient'
import type { ReaderSession } from '@/core/session/ReaderSession'
import { SoundFloor } from '@/core/sound/SoundFloor'
import { Account } from '@/features/account/Account'
import { ContentRepository } from '@/features/articles/data/ContentRepository'
import { LiveArticleTracker } from '@/features/articles/data/LiveArticleTracker'
import { ArticleFontSize } from '@/features/articles/store/ArticleFontSize'
import { DetailArticleProvider } from '@/features/articles/store/DetailArticleProvider'
import { BoardsFeed } from '@/features/boards/data/BoardsFeed'
import { ExpressNewsDatasource } from '@/features/express/data/ExpressNewsDatasource'
import { ExpressNewsProvider } from '@/features/express/store/ExpressNewsProvider'
import { noCompanions } from '@/features/home/HomeCompanions'
import { BoardNewsProvider } from '@/features/home/store/BoardNewsProvider'
import { KeptFrontPage } from '@/features/home/store/KeptFrontPage'
import { EconomicIndicatorsProvider } from '@/features/indicators/EconomicIndicatorsProvider'
import { IndicatorsFeed } from '@/features/indicators/IndicatorsFeed'
import { KeptMenu } from '@/features/menu/data/KeptMenu'
import { MenuFeed } from '@/features/menu/data/MenuFeed'
import { StripMemory } from '@/features/menu/data/StripMemory'
import { MenuAnalytics } from '@/features/menu/MenuAnalytics'
import { MenuHomeProvider } from '@/features/menu/MenuHomeProvider'
import { buildDefaultMenu } from '@/features/menu/model/defaultMenu'
import { SectionLinks } from '@/features/menu/SectionLinks'
import { OpinionFeeds } from '@/features/opinion/data/OpinionFeeds'
import { OpinionProvider } from '@/features/opinion/store/OpinionProvider'
import { SavedArticlesRepository } from '@/features/saved/data/SavedArticlesRepository'
import { SavedCopies } from '@/features/saved/data/SavedCopies'
import { SavedArticlesProvider } from '@/features/saved/SavedArticlesProvider'
import { SaveForLater } from '@/features/saved/SaveForLater'
import { SectionFeeds } from '@/features/sections/data/SectionFeeds'
import { SectionsNewsProvider } from '@/features/sections/store/SectionsNewsProvider'
import { PagedGuide } from '@/features/welcome/PagedGuide'
import { tourPages } from '@/features/welcome/tourPages'
import { walkthroughPages } from '@/features/welcome/walkthroughPages'
import { AssistantButtonVisibility } from '@/navigation/AssistantButtonVisibility'
import { LinkOpener } from '@/navigation/links/LinkOpener'
import { NavigationCoordinator } from '@/navigation/NavigationCoordinator'
import { Router } from '@/navigation/Router'
import { UnknownLocations } from '@/navigation/unknownLocation'
import { history } from '@/platform/history/history'
import { openKeptFiles } from '@/platform/keptFiles/openKeptFiles'
import { openKeptText } from '@/platform/keptText/openKeptText'
import { outsideApps } from '@/platform/openAddress/openAddress'
import { openSystemBars } from '@/platform/systemBars/openSystemBars'
import { SystemUiController } from '@/ui/layout/SystemUiController'
import { SnackBars } from '@/ui/overlays/SnackBars'
import { preloadNetworkImage } from '@/ui/pictures/preloadNetworkImage'
import { ThemeProvider } from '@/ui/theme'
import { type AppParts, partsToCome } from '../start/AppParts'
import { LaunchPreparation } from '../start/LaunchPreparation'
import { AudioParts } from './AudioParts'
import { accountNeeds } from './accountNeeds'
import { CoreServices } from './CoreServices'
import { LinkParts } from './LinkParts'
import { navigationRules } from './navigationRules'
import { PlaylistParts } from './playlistServices'
import { menuSettings, ownSite } from './siteSettings'
import { WebObjects } from './WebObjects'

/**
 * Every object that lives as long as the app. This folder is the only place that knows how things fit together; what
 * knows nothing of screens and features is in `CoreServices`.
 */
export class Services extends CoreServices {
  // The start

  get parts(): AppParts {
    return this.once('parts', () => ({
      ...partsToCome,
      scheduleWebCacheCleanup: () => this.web.scheduleCleanup(),
      startIdentityClient: () => this.account.config.printConfiguration(),
      restoreEarlierSession: () => this.account.earlierApp.migrate(),
      finishEarlierSession: () => this.account.earlierApp.runPendingServiceBootstrap(),
      startDeepLinks: () => this.linkParts.handler.initialize(),
      openWaitingLink: () => this.linkParts.handler.markServicesReady(),
      isOpeningLink: () => this.linkParts.handler.shouldSuppressSplashNavigation,
    }))
  }
  get launchPreparation() {
    return this.once(
      'launchPreparation',
      () =>
        new LaunchPreparation({
          parts: this.parts,
          loadBoards: () => this.boardNews.ensureLoaded(),
          loadIndicators: () => this.indicators.loadEconomicsIndicators(),
        }),
    )
  }

  // Who reads

  get account() {
    return this.once('account', () => new Account(accountNeeds(this)))
  }
  get session(): ReaderSession {
    return this.account.session
  }

  // Sound and films

  get soundFloor() {
    return this.once('soundFloor', () => new SoundFloor())
  }

  get audio() {
    return this.once('audio', () => new AudioParts(this))
  }
  get playlist() {
    return this.once('playlist', () => new PlaylistParts(this))
  }

  // What the reader moves in

  get site() {
    return this.once('site', () => ownSite(this.environment))
  }
  get router() {
    return this.once('router', () => {
      const unknown = new UnknownLocations({
        site: this.site,
        coordinator: this.navigation,
        openLink: (url) =>
          this.linkParts.navigation.navigateFromURL('deepLink', url, {
            sourceDetail: 'router_error_builder',
          }),
        locationOfPage: (url) => this.linkParts.navigation.landAt(url),
        currentLocation: () => this.router.location,
      })
      const rules = navigationRules({
        site: this.site,
        isSignedIn: () => this.isSignedIn,
        recover: (location) => unknown.recover(location),
      })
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
  get links() {
    return this.once('links', () => {
      const openInApp = async (url: string) => {
        if (this.sectionLinks.openLink(url)) return true
        return this.linkParts.navigation.navigateFromURL('native', url, { fallbackToHome: false })
      }
      const whatsAppChatUrl = this.environment.get('WHATSAPP_CHAT_URL') ?? ''
      return new LinkOpener({ outside: outsideApps, openInApp, whatsAppChatUrl })
    })
  }
  get linkParts() {
    return this.once('linkParts', () => new LinkParts(this))
  }
  get assistantButton() {
    return this.once('assistantButton', () => new AssistantButtonVisibility())
  }

  // Pages of the web

  get web() {
    return this.once('web', () => new WebObjects(this))
  }

  // The front page

  get boardNews() {
    return this.once('boardNews', () => {
      const { api, lifetimes, performance } = this
      return new BoardNewsProvider({
        feed: new BoardsFeed(api, lifetimes),
        kept: new KeptFrontPage(openKeptText('front-page')),
        performance,
        companions: noCompanions,
        renewQuotes: () => this.indicators.loadEconomicsIndicators(),
      })
    })
  }
  get indicators() {
    return this.once('indicators', () => {
      const feed = new IndicatorsFeed(this.api, this.lifetimes, this.environment)
      return new EconomicIndicatorsProvider(feed, this.connection)
    })
  }

  // Articles

  get articles() {
    return this.once('articles', () => {
      const { api, lifetimes, apiErrors } = this
      const liveArticles = new LiveArticleTracker(this.preferences)
      return new DetailArticleProvider(new ContentRepository(api, lifetimes, liveArticles, apiErrors), {
        onOpened: ({ id, section }) => {
          void this.sections.getNewsBySection(section)
          this.audio.summary.prepare(id)
        },
        connection: this.connection,
        keptArticle: (id) => this.savedCopies.articleOf(id),
      })
    })
  }
  get fontSize() {
    return this.once('fontSize', () => new ArticleFontSize(this.preferences))
  }

  // What the reader keeps

  /** The newspaper's servers, asked in the reader's name. */
  get readerApi() {
    return this.once('readerApi', () => {
      const api = new ApiClient({
        baseUrl: this.environment.get('API_AUTH') ?? '',
        lifetimes: this.lifetimes,
        diagnostics: this.apiDiagnostics,
        fetch: (input, init) => this.session.fetch(String(input), init),
      })
      this.session.onChange(() => api.invalidateUrl(''))
      return api
    })
  }
  get savedCopies() {
    return this.once('savedCopies', () => {
      const preparePicture = (url: string) =>
        preloadNetworkImage({ url, width: 390, origins: [this.site.origin] })
      return new SavedCopies({ files: openKeptFiles('saved'), api: this.api, preparePicture })
    })
  }
  /** "Guardar"; nothing while the newspaper doesn't offer it. */
  get saving() {
    if (!this.config.getFlag('saved_articles_enabled')) return undefined
    return this.once('saving', () => new SaveForLater(this))
  }
  get saved() {
    return this.once('saved', () => {
      const { session, environment, errorReporter: reporter, readerApi: api, savedCopies: copies } = this
      const repository = new SavedArticlesRepository({ api, environment, reporter })
      return new SavedArticlesProvider({ session, repository, copies, connection: this.connection })
    })
  }

  // The bulletin

  get express() {
    return this.once('express', () => {
      const feed = new ExpressNewsDatasource(this.api, this.lifetimes)
      return new ExpressNewsProvider({ feed, preferences: this.preferences })
    })
  }

  // Sections and opinion

  get sections() {
    return this.once('sections', () => {
      const travelPath = this.environment.get('VIAJAR_BOARDS_PATH')
      return new SectionsNewsProvider(new SectionFeeds(this.api, this.lifetimes, travelPath))
    })
  }
  get opinion() {
    return this.once('opinion', () => new OpinionProvider(new OpinionFeeds(this.api, this.lifetimes)))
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
        defaultMenu: () => buildDefaultMenu(menuSettings(environment)),
        openOutside: (address) => void this.links.openUrl(address),
      })
    })
  }
  get menu() {
    return this.once('menu', () => {
      const { api, lifetimes, config, router, analytics } = this
      return new MenuHomeProvider({
        feed: new MenuFeed({ api, lifetimes, reporter: this.errorReporter }),
        memory: new StripMemory(this.preferences),
        kept: new KeptMenu(openKeptText('menu')),
        config,
        router,
        defaultMenu: () => buildDefaultMenu(menuSettings(this.environment)),
        connection: this.connection,
        observer: {
          sectionViewed: ({ title }) => analytics.logScreenView(title, 'BoardsNewsView'),
          featureUsed: () => {},
          newsCustomized: (sections_added) =>
            analytics.logEvent('apply_news_customization', { sections_added }),
        },
      })
    })
  }

  // The look of the app, and its welcome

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
        themeChanged: (isDark: boolean) =>
          this.analytics.logEvent('theme_changed', { theme: isDark ? 'dark' : 'light' }),
      }
      const preferences = {
        ensureInitialized: () => this.preferences.ensureInitialized(),
        readThemeMode: () => this.preferences.getText('theme_mode'),
        saveThemeMode: (mode: string) => this.preferences.setText('theme_mode', mode),
      }
      return new ThemeProvider(preferences, observer)
    })
  }
  get tour() {
    return this.once('tour', () => new PagedGuide(tourPages.length))
  }
  get walkthrough() {
    return this.once('walkthrough', () => new PagedGuide(walkthroughPages.length))
  }
}
