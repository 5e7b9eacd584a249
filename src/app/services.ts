import { AnalyticsService } from '@/core/analytics/AnalyticsService'
import { CacheLifetimes } from '@/core/config/CacheLifetimes'
import { Environment } from '@/core/config/environment'
import { RemoteConfigService } from '@/core/config/RemoteConfigService'
import { buildRemoteConfigDefaults } from '@/core/config/remoteConfigDefaults'
import { buildIdentityKeys } from '@/core/diagnostics/buildIdentity'
import { CrashReporter } from '@/core/diagnostics/CrashReporter'
import { ErrorReporter } from '@/core/diagnostics/ErrorReporter'
import { ErrorReportingService } from '@/core/diagnostics/ErrorReportingService'
import { GlobalErrorHandlers } from '@/core/diagnostics/GlobalErrorHandlers'
import { PerformanceEnablement } from '@/core/diagnostics/PerformanceEnablement'
import { PerformanceService } from '@/core/diagnostics/PerformanceService'
import type { MeasuredApp } from '@/core/diagnostics/performanceAttributes'
import { remoteConfigProfile } from '@/core/diagnostics/performanceSampling'
import { StartupSession } from '@/core/diagnostics/StartupSession'
import { ApiCallTracker } from '@/core/network/ApiCallTracker'
import { ApiClient } from '@/core/network/ApiClient'
import { ApiDiagnostics } from '@/core/network/ApiDiagnostics'
import { ApiErrorHandler } from '@/core/network/ApiErrorHandler'
import { ApiFailureCrashReporter } from '@/core/network/ApiFailureCrashReporter'
import { ConnectivityChecker, connectivityProbeTargets } from '@/core/network/ConnectivityChecker'
import { GlobalBannerStore } from '@/core/network/GlobalBannerStore'
import { PerformanceInterceptor } from '@/core/network/PerformanceInterceptor'
import { SecureSessionStorage } from '@/core/storage/SecureSessionStorage'
import { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import { TranslationProvider } from '@/core/translation/TranslationProvider'
import { sourceTextService } from '@/core/translation/TranslationService'
import { ContentRepository } from '@/features/articles/data/ContentRepository'
import { LiveArticleTracker } from '@/features/articles/data/LiveArticleTracker'
import { ArticleFontSize } from '@/features/articles/store/ArticleFontSize'
import { DetailArticleProvider } from '@/features/articles/store/DetailArticleProvider'
import { BoardsFeed } from '@/features/boards/data/BoardsFeed'
import { noCompanions } from '@/features/home/HomeCompanions'
import { BoardNewsProvider } from '@/features/home/store/BoardNewsProvider'
import { KeptFrontPage } from '@/features/home/store/KeptFrontPage'
import { EconomicIndicatorsProvider } from '@/features/indicators/EconomicIndicatorsProvider'
import { IndicatorsFeed } from '@/features/indicators/IndicatorsFeed'
import { MenuFeed } from '@/features/menu/data/MenuFeed'
import { StripMemory } from '@/features/menu/data/StripMemory'
import { MenuAnalytics } from '@/features/menu/MenuAnalytics'
import { MenuHomeProvider } from '@/features/menu/MenuHomeProvider'
import { buildDefaultMenu } from '@/features/menu/model/defaultMenu'
import { openSectionLink } from '@/features/menu/sectionLinks'
import { OpinionFeeds } from '@/features/opinion/data/OpinionFeeds'
import { OpinionProvider } from '@/features/opinion/store/OpinionProvider'
import { SectionFeeds } from '@/features/sections/data/SectionFeeds'
import { SectionsNewsProvider } from '@/features/sections/store/SectionsNewsProvider'
import { PagedGuide } from '@/features/welcome/PagedGuide'
import { tourPages } from '@/features/welcome/tourPages'
import { walkthroughPages } from '@/features/welcome/walkthroughPages'
import { AssistantButtonVisibility } from '@/navigation/AssistantButtonVisibility'
import { LinkOpener } from '@/navigation/links/LinkOpener'
import { linkLocation } from '@/navigation/links/linkLocation'
import { NavigationCoordinator } from '@/navigation/NavigationCoordinator'
import { Router } from '@/navigation/Router'
import { UnknownLocations } from '@/navigation/unknownLocation'
import { openAppLifecycle } from '@/platform/appLifecycle/openAppLifecycle'
import { openConnectivity } from '@/platform/connectivity/openConnectivity'
import { openCrashReports } from '@/platform/crashReports/openCrashReports'
import { DiagnosticsNotebook } from '@/platform/diagnosticsNotebook/DiagnosticsNotebook'
import { openFirebase } from '@/platform/firebase/openFirebase'
import { history } from '@/platform/history/history'
import { openKeptText } from '@/platform/keptText/openKeptText'
import { newsroomOrigin } from '@/platform/newsroom/newsroomOrigin'
import { outsideApps } from '@/platform/openAddress/openAddress'
import { readInstalledPackage } from '@/platform/packageInfo/readInstalledPackage'
import { openPerformance } from '@/platform/performance/openPerformance'
import { openPreferences } from '@/platform/preferences/openPreferences'
import { openRemoteConfig } from '@/platform/remoteConfig/openRemoteConfig'
import { openRuntimeInfo } from '@/platform/runtimeInfo/openRuntimeInfo'
import { openSecureStore } from '@/platform/secureStore/openSecureStore'
import { openSystemBars } from '@/platform/systemBars/openSystemBars'
import { SystemUiController } from '@/ui/layout/SystemUiController'
import { ThemeProvider } from '@/ui/theme'
import { menuSettings, navigationRules, ownSite } from './navigationRules'
import { type AppParts, partsToCome } from './start/AppParts'
import { LaunchPreparation } from './start/LaunchPreparation'
import { StartupPhases } from './start/StartupPhases'

/**
 * Every object that lives as long as the app. Each is made when it is first asked for, and gets what it needs
 * through its constructor: this file is the only place that knows how things fit together.
 */
export class Services {
  private readonly made = new Map<string, unknown>()

  private once<T>(name: string, make: () => T): T {
    if (!this.made.has(name)) this.made.set(name, make())
    return this.made.get(name) as T
  }

  // What the device gives

  get notebook() {
    return this.once('notebook', () => new DiagnosticsNotebook())
  }
  get installedPackage() {
    return this.once('installedPackage', readInstalledPackage)
  }
  get runtime() {
    return this.once('runtime', openRuntimeInfo)
  }
  get lifecycle() {
    return this.once('lifecycle', openAppLifecycle)
  }
  get connectivity() {
    return this.once('connectivity', openConnectivity)
  }
  get firebase() {
    return this.once('firebase', () => openFirebase(this.notebook))
  }

  // Settings and what is kept on the device

  get environment() {
    return this.once('environment', () => new Environment(newsroomOrigin()))
  }
  get sessionStorage() {
    return this.once('sessionStorage', () => new SecureSessionStorage(openSecureStore()))
  }
  get preferences() {
    return this.once('preferences', () => new SharedPreferencesService(openPreferences, this.sessionStorage))
  }
  get config() {
    return this.once('config', () => {
      const client = openRemoteConfig(`${this.environment.apiUrl}remote-config.json`)
      return new RemoteConfigService(client, buildRemoteConfigDefaults(this.environment))
    })
  }
  get lifetimes() {
    return this.once('lifetimes', () => new CacheLifetimes(this.config))
  }

  // What happened, for us to see afterwards

  get measuredApp(): MeasuredApp {
    return this.once('measuredApp', () => ({
      platform: this.runtime.platform,
      isProductionEnvironment: () => this.environment.isProduction,
      installedPackage: () => this.installedPackage,
      isSignedIn: () => this.isSignedIn,
      // Comes with the readers' accounts.
      savedTier: () => undefined,
    }))
  }
  get crashReporter() {
    return this.once('crashReporter', () => new CrashReporter(openCrashReports(this.notebook)))
  }
  get buildKeys() {
    return buildIdentityKeys({
      isProductionEnvironment: () => this.environment.isProduction,
      installedPackage: () => this.installedPackage,
      remoteConfigProfile: () => remoteConfigProfile(this.config),
    })
  }
  get errorReporter() {
    return this.once('errorReporter', () => new ErrorReporter(this.crashReporter, () => this.buildKeys))
  }
  get errors() {
    return this.once('errors', () => new ErrorReportingService(this.errorReporter))
  }
  get startupSession() {
    return this.once('startupSession', () => new StartupSession(this.errorReporter))
  }
  get startupPhases() {
    return this.once('startupPhases', () => new StartupPhases(this.startupSession))
  }
  /** For what no code of the app has caught. */
  get uncaughtErrors() {
    return this.once('uncaughtErrors', () => {
      const { errorReporter, startupSession, startupPhases } = this
      return new GlobalErrorHandlers(errorReporter, startupSession, () => startupPhases.elapsedMs)
    })
  }
  get performance() {
    return this.once('performance', () => {
      const enablement = new PerformanceEnablement({
        app: this.measuredApp,
        config: this.config,
        preferences: this.preferences,
      })
      return new PerformanceService(
        () => openPerformance(this.notebook),
        () => enablement.decide(),
        this.measuredApp,
      )
    })
  }
  get analytics() {
    return this.once('analytics', () => new AnalyticsService([this.firebase]))
  }

  // The network

  get api() {
    return this.once('api', () => {
      const failures = new ApiFailureCrashReporter(this.errorReporter, this.config, this.measuredApp)
      return new ApiClient({
        baseUrl: this.environment.apiUrl,
        lifetimes: this.lifetimes,
        diagnostics: new ApiDiagnostics(this.errorReporter, new ApiCallTracker()),
        interceptor: new PerformanceInterceptor(
          this.performance,
          this.config,
          this.environment.siteDomain,
          failures,
        ),
      })
    })
  }
  get banner() {
    return this.once('banner', () => {
      const publicPages = this.connectivity.mayAskForeignHosts ? this.environment.list('PROBE_URLS') : []
      const targets = connectivityProbeTargets(this.environment.get('API_AUTH'), publicPages)
      return new GlobalBannerStore(new ConnectivityChecker(targets), this.connectivity, this.lifecycle)
    })
  }
  get apiErrors() {
    return this.once('apiErrors', () => new ApiErrorHandler(this.banner, this.errorReporter))
  }

  // The start

  get parts(): AppParts {
    return partsToCome
  }
  get launchPreparation() {
    return this.once(
      'launchPreparation',
      () =>
        new LaunchPreparation({
          parts: this.parts,
          startup: this.startupSession,
          loadBoards: () => this.boardNews.ensureLoaded(),
          loadIndicators: () => this.indicators.loadEconomicsIndicators(),
        }),
    )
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
        openLink: (url) => this.links.handleUrl(url),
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
        if (openSectionLink(url, this.menu, this.router, this.site)) return true
        const location = linkLocation(url, this.site)
        if (location) this.router.push(location)
        return location !== undefined
      }
      const whatsAppChatUrl = this.environment.get('WHATSAPP_CHAT_URL') ?? ''
      return new LinkOpener({ outside: outsideApps, openInApp, whatsAppChatUrl })
    })
  }
  get assistantButton() {
    return this.once('assistantButton', () => new AssistantButtonVisibility())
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
      })
    })
  }
  get indicators() {
    return this.once('indicators', () => {
      const feed = new IndicatorsFeed(this.api, this.lifetimes, this.environment)
      return new EconomicIndicatorsProvider(feed)
    })
  }

  // Articles

  get articles() {
    return this.once('articles', () => {
      const { api, lifetimes, apiErrors } = this
      const liveArticles = new LiveArticleTracker(this.preferences)
      return new DetailArticleProvider(new ContentRepository(api, lifetimes, liveArticles, apiErrors), {
        onOpened: ({ section }) => void this.sections.getNewsBySection(section),
      })
    })
  }
  get fontSize() {
    return this.once('fontSize', () => new ArticleFontSize(this.preferences))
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
  get menu() {
    return this.once('menu', () => {
      const { api, lifetimes, config, router, analytics } = this
      return new MenuHomeProvider({
        feed: new MenuFeed({ api, lifetimes, reporter: this.errorReporter }),
        memory: new StripMemory(this.preferences),
        config,
        router,
        defaultMenu: () => buildDefaultMenu(menuSettings(this.environment)),
        observer: {
          sectionViewed: ({ title }) => analytics.logScreenView(title, 'BoardsNewsView'),
          featureUsed: () => {},
          newsCustomized: (sections_added) =>
            analytics.logEvent('apply_news_customization', { sections_added }),
        },
      })
    })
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
  /** The reader's language; nothing while the newsroom offers none but its own. */
  get translation() {
    const isOffered = () => this.config.getFlag('content_translation_enabled')
    if (!isOffered()) return undefined
    return this.once(
      'translation',
      () => new TranslationProvider(sourceTextService, isOffered, this.preferences),
    )
  }
  get tour() {
    return this.once('tour', () => new PagedGuide(tourPages.length))
  }
  get walkthrough() {
    return this.once('walkthrough', () => new PagedGuide(walkthroughPages.length))
  }

  /** A session counts only with both its token and its reader. */
  get isSignedIn(): boolean {
    return this.sessionStorage.get('accessTokenUser') !== '' && this.preferences.getSavedUser() !== undefined
  }
}
