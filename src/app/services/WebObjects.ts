import { menuWebUrl } from '@/core/config/webLinks'
import { charterOf } from '@/features/comments/rules/LogoraCommentsConfig'
import { PressReaderService } from '@/features/documents/printedEdition/PressReaderService'
import { MainFramePreloader } from '@/features/web/background/MainFramePreloader'
import { WebViewCacheCleanupService } from '@/features/web/background/WebViewCacheCleanupService'
import { thisDevice } from '@/features/web/browser/thisDevice'
import type { WebHosts } from '@/features/web/rules/WebHosts'
import { SiteSession } from '@/features/web/session/SiteSession'
import { callPressReader } from '@/platform/pressReader/callPressReader'
import { openSiteCookies } from '@/platform/siteCookies/openSiteCookies'
import type { LateServices } from './LateServices'
import { publishedComments } from './publishedComments'

/** What lives as long as the app behind the web pages that come and go. */
export class WebObjects {
  readonly hosts: WebHosts
  readonly siteSession: SiteSession
  readonly cleanup: WebViewCacheCleanupService
  readonly preloader = new MainFramePreloader()
  readonly pressReader: PressReaderService
  /** A reader may be in the middle of a payment there. */
  readonly isPageOpen: () => boolean

  constructor({ app, account, session }: LateServices) {
    const cookies = openSiteCookies()
    const { environment, errors, preferences, lifecycle, menu, router } = app
    const sessionAddress = environment.get('URL_SESSION') ?? environment.apiUrl
    this.hosts = {
      ...app.site,
      helpDeskHost: environment.get('HELP_DESK_HOST') ?? '',
      sessionHost: new URL(sessionAddress).hostname,
      printedEditionHost: environment.get('PRINTED_EDITION_HOST') ?? '',
      magazineHost: environment.get('MAGAZINE_HOST') ?? '',
      imageHost: environment.get('IMAGE_HOST') ?? '',
      charter: () => charterOf(publishedComments(app)),
      seesAllLinks: thisDevice.seesAllLinks,
    }
    this.pressReader = new PressReaderService({
      call: callPressReader,
      addBreadcrumb: (name, fields) => errors.addBreadcrumb(name, fields),
    })
    this.siteSession = new SiteSession({
      cookies,
      hosts: this.hosts,
      session,
      cookie: {
        name: environment.get('SSO_SESSION') ?? '',
        address: sessionAddress,
        domain: environment.get('DOMAIN_SESSION'),
      },
      renew: () => account.session.openSiteSession(),
    })
    this.isPageOpen = () => {
      // Some tabs of the front page are pages of the site.
      const tab = menu.selectedMenuItem
      const isTab = tab !== undefined && menuWebUrl(environment, tab) !== ''
      return isTab || router.livePages.some(({ route }) => route.isWeb)
    }
    this.cleanup = new WebViewCacheCleanupService({
      preferences,
      lifecycle,
      cookies,
      isPageOpen: this.isPageOpen,
    })
  }

  /** Nothing of whoever was here, on no page. */
  forgetAll(): Promise<void> {
    this.preloader.forget()
    return this.siteSession.forgetAll()
  }
}
