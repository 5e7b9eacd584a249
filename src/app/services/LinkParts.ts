import { whenIdle } from '@/core/async/whenIdle'
import { isArticleDetailType } from '@/features/news/detail/articleKind'
import { ArticleProbe } from '@/navigation/arrival/ArticleProbe'
import { DeepLinkHandler } from '@/navigation/arrival/DeepLinkHandler'
import { LinkAttribution } from '@/navigation/arrival/LinkAttribution'
import { tellRouterLocation } from '@/navigation/arrival/linkLog'
import { NavigationDispatcher } from '@/navigation/arrival/NavigationDispatcher'
import { NavigationFlow } from '@/navigation/arrival/NavigationFlow'
import { URLNavigationService } from '@/navigation/arrival/URLNavigationService'
import { outsideApps } from '@/platform/openAddress/openAddress'
import { phoneLinks } from '@/platform/openingLinks/phoneLinks'
import type { Services } from './Services'

/** This build has no service that follows where visits begin. */
const nobody = {
  isMarfeelInitialized: false,
  trackLandingUrl: async () => undefined,
  trackScreenUrl() {},
}

/** How links from outside the app, and within it, find their screens. */
export class LinkParts {
  readonly navigation: URLNavigationService
  readonly handler: DeepLinkHandler

  constructor(services: Services) {
    const { config, errorReporter: reporter, errors, navigation: coordinator, router, site } = services
    tellRouterLocation(() => router.location)
    const flow = new NavigationFlow(reporter)
    this.navigation = new URLNavigationService({
      site,
      isExpressSection: () => config.isHomeExpressVideoEnabled,
      sectionLocation: (url) => services.sectionLinks.locationOfEntry(url),
      router,
      dispatcher: new NavigationDispatcher({
        router,
        coordinator,
        flow,
        errors,
        isKnownReader: () => services.isSignedIn,
        needsSignIn: ({ route }) => route.name === 'saved-articles' && !services.isSignedIn,
        ensureSignedIn: () => services.session.ensureSignedIn(),
      }),
      probe: new ArticleProbe({
        site,
        reporter,
        fetchArticle: (id, origin) => services.articles.probe(id, origin),
        isArticleDetailType,
      }),
      attribution: new LinkAttribution(services.analytics, nobody),
      flow,
      errors,
    })
    this.handler = new DeepLinkHandler({
      openingLinks: phoneLinks,
      site,
      router,
      navigation: this.navigation,
      coordinator,
      openOutside: (url) => outsideApps.open(url),
      config,
      performance: services.performance,
      startup: services.startupSession,
      reporter,
      settle: (longest) => new Promise((resolve) => whenIdle(resolve, longest)),
    })
  }
}
