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
import type { LateServices } from './LateServices'

/** How links from outside the app, and within it, find their screens. */
export class LinkParts {
  readonly attribution: LinkAttribution
  readonly navigation: URLNavigationService
  readonly handler: DeepLinkHandler

  constructor(late: LateServices) {
    const { app } = late
    const { analytics, config, errorReporter: reporter, errors, navigation: coordinator, router, site } = app
    tellRouterLocation(() => router.location)
    const flow = new NavigationFlow(reporter)
    this.attribution = new LinkAttribution(analytics)
    this.navigation = new URLNavigationService({
      ...app.linkRules,
      router,
      dispatcher: new NavigationDispatcher({
        router,
        coordinator,
        flow,
        errors,
        wayIsFree: async () => late.updates?.wayIsFree(),
        isKnownReader: () => app.isSignedIn,
        needsSignIn: ({ route }) => route.name === 'saved-articles' && !app.isSignedIn,
        ensureSignedIn: () => late.session.ensureSignedIn(),
      }),
      probe: new ArticleProbe({
        site,
        reporter,
        fetchArticle: (id, origin) => late.articles.probe(id, origin),
        onNativeArticle: (id, article) => late.articles.expect(id, article),
        isArticleDetailType,
      }),
      attribution: this.attribution,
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
      resumeSignIn: (link) => void late.account.resumeSignIn(link),
      config,
      performance: app.performance,
      startup: app.startupSession,
      reporter,
      settle: (longest) => new Promise((resolve) => whenIdle(resolve, longest)),
    })
  }

  /** A browser has opened a page by its address, before anybody could be asked or told. */
  followAddress(url: string) {
    this.attribution.trackLinkAttribution(url)
    void this.navigation.putRight(url)
  }
}
