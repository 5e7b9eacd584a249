import { wait } from '@/core/async/wait'
import type { ErrorReportingService } from '@/core/diagnostics/reports/ErrorReportingService'
import { routeQueryKeys } from '@/core/diagnostics/reports/routeKeys'
import { absoluteLink } from '../links/absoluteLink'
import { type LinkMapNeeds, mapLink } from '../links/mapLink'
import { isOwnSiteUrl } from '../links/ownSite'
import { type Link, parseLink } from '../links/parseLink'
import { buildHomeOrDetailLocation, type NavigationTarget, webRoute } from '../links/targetLocation'
import { placeOf } from '../location'
import { home } from '../placeRules'
import type { Router } from '../Router'
import type { ArticleProbe } from './ArticleProbe'
import type { LinkAttribution } from './LinkAttribution'
import { affinityFlowLog, mapText, printColdStartNavEvent } from './linkLog'
import { locationOfPage, tappedLocation } from './locationOfPage'
import type { NavigationDispatcher } from './NavigationDispatcher'
import { flowContentFields, type NavigationFlow, routeFlowFields } from './NavigationFlow'
import { isSamePlace } from './samePlace'

/** Who asks. `native`: the reader has tapped a link inside the app. */
export type UrlNavigationOrigin = 'deepLink' | 'inAppMessage' | 'native' | 'notification'

interface NavigationOptions {
  additionalData?: Readonly<Record<string, unknown>>
  /** Where else a link may lead that the app can't show. */
  fallbackToHome?: boolean
  sourceDetail?: string
}

interface UrlNavigationNeeds extends LinkMapNeeds {
  router: Pick<Router, 'location' | 'push' | 'replace'>
  dispatcher: Pick<NavigationDispatcher, 'schedule'>
  probe: Pick<ArticleProbe, 'isNativeArticle'>
  attribution: Pick<LinkAttribution, 'trackCampaign' | 'trackLanding'>
  flow: Pick<NavigationFlow, 'start' | 'update' | 'announce'>
  errors: Pick<ErrorReportingService, 'addBreadcrumb' | 'reportDomainError'>
  pause?: (milliseconds: number) => Promise<void>
}

/** How long a reader waits to learn whether a number is an article's. Then it opens as one, and is put right later. */
const probePatience = 1_200

/** The one place where a link becomes a screen of the app. */
export class URLNavigationService {
  constructor(private readonly needs: UrlNavigationNeeds) {}

  /** True when the app shows what the link is about. Never rejects. */
  async navigateFromURL(
    origin: UrlNavigationOrigin,
    written: string,
    { additionalData, fallbackToHome = true, sourceDetail }: NavigationOptions = {},
  ): Promise<boolean> {
    const { site, flow, errors } = this.needs
    const url = written.trim()
    const extra = { source: origin, sourceDetail: sourceDetail ?? '', fallbackToHome }
    if (isMalformedUrl(url)) {
      printColdStartNavEvent('navigate_abort_malformed_url', { url, extra })
      errors.addBreadcrumb('KVNAV URL: malformed input suppressed', {
        source: origin,
        source_detail: sourceDetail,
        url_length: url.length,
        is_recovered: true,
      })
      return false
    }
    printColdStartNavEvent('navigate_start', { url, extra })
    const link = absoluteLink(url, site)
    if (link && !isOwnSiteUrl(link, site)) {
      affinityFlowLog(`KVNAV URL: 🌍 Dominio externo no permitido para navegación interna: ${url}`, url)
      printColdStartNavEvent('navigate_reject_external_host', { url, extra: { host: link.host } })
      return false
    }
    affinityFlowLog(`KVNAV URL: 🎯 Navegando desde ${origin}: ${url}`, url)
    flow.start(link ?? parseLink(url), origin, {
      flow_fallback_to_home: fallbackToHome,
      flow_url_trimmed: url === written ? undefined : true,
      flow_source_detail: sourceDetail,
    })
    errors.addBreadcrumb('KVNAV URL: navigateFromURL', { source: origin, url })
    try {
      if (!link) return await this.fallBack(fallbackToHome)
      const target = mapLink(link, this.needs)
      affinityFlowLog(`KVNAV URL: 🔍 Información extraída: ${mapText({ ...target })}`, url)
      errors.addBreadcrumb('KVNAV URL: parsed', { target: target.kind, articleId: target.articleId })
      flow.update('url_parsed', flowContentFields(target))
      this.count(link, target, origin, additionalData)
      await this.open(target, link, origin)
      flow.announce('navigation_completed')
      printColdStartNavEvent('navigate_complete', { url, extra: { target: target.kind } })
      return true
    } catch (error) {
      affinityFlowLog(`KVNAV URL: ❌ Error procesando URL: ${error}`, url)
      flow.announce('navigation_failed', { flow_error_origin: 'parse_execute' })
      // Of the address, reports get neither ids nor what its query says.
      errors.addBreadcrumb('KVNAV URL: error context', {
        url,
        query_keys: routeQueryKeys(url),
        source: origin,
      })
      void errors.reportDomainError(error, {
        feature: 'url_navigation',
        action: 'navigate_from_url',
        reason: 'URL Navigation parse/execute failure',
      })
      if (fallbackToHome) await this.needs.dispatcher.schedule(this.webViewFallbackRoute(url) ?? home)
      return false
    }
  }

  /** A link that the menu has opened by itself counts like any other that a reader taps. */
  countTap(url: string) {
    const link = absoluteLink(url, this.needs.site)
    if (link) this.count(link, mapLink(link, this.needs), 'native')
  }

  private count(
    link: Link,
    target: NavigationTarget,
    origin: UrlNavigationOrigin,
    additionalData?: NavigationOptions['additionalData'],
  ) {
    const { attribution } = this.needs
    if (origin !== 'native' || !isCounted(tappedLocation(target))) attribution.trackLanding(link.text)
    attribution.trackCampaign(link.text, additionalData)
  }

  /** A page of ours as a web page, for when nothing else works. */
  webViewFallbackRoute(url: string): string | undefined {
    const link = parseLink(url)
    return link && isOwnSiteUrl(link, this.needs.site) ? webRoute(link.text) : undefined
  }

  /** Where a link leads, as far as its address tells. */
  locationOf(url: string): string | undefined {
    return locationOfPage(url, this.needs)
  }

  private async fallBack(toHome: boolean): Promise<boolean> {
    const { flow, dispatcher } = this.needs
    flow.update(toHome ? 'fallback_to_home' : 'fallback_disabled', { flow_error_origin: 'url_fallback' })
    if (toHome) await dispatcher.schedule(home)
    return false
  }

  /**
   * For browsers, which show a page by its address before anybody can be asked: what has a number and is no article after
   * all becomes the page that it is.
   */
  async putRight(url: string): Promise<void> {
    const link = absoluteLink(url, this.needs.site)
    if (!link) return
    const target = mapLink(link, this.needs)
    const route = tappedLocation(target)
    const verdict = this.askFor(target, route, link)
    if (verdict) await this.correct(verdict, route, link)
  }

  private async open(target: NavigationTarget, link: Link, origin: UrlNavigationOrigin) {
    const { router, dispatcher, errors, flow, pause = wait } = this.needs
    const isTap = origin === 'native'
    const likely = isTap ? tappedLocation(target) : buildHomeOrDetailLocation(target)
    const verdict = this.askFor(target, likely, link)
    // A tap is answered at once; whoever comes from outside can wait a moment for the right screen.
    const early = verdict && !isTap ? await Promise.race([verdict, pause(probePatience)]) : undefined
    const route = early === false ? webRoute(link.text) : likely

    affinityFlowLog(`KVNAV URL: 🚀 Ejecutando navegación a: ${route}`, link.text, route)
    flow.update('execute_navigation', { flow_source: origin, ...routeFlowFields(route) })
    errors.addBreadcrumb('KVNAV URL: execute', { route })
    // The reader's own way: what they were reading stays below.
    if (isTap) router.push(route)
    else await dispatcher.schedule(route)
    if (verdict && early === undefined) void this.correct(verdict, route, link, isTap && isCounted(route))
  }

  /** Whether the number in a link is truly that of an article; nothing where the link would lead elsewhere anyway. */
  private askFor({ articleId, url }: NavigationTarget, route: string, link: Link) {
    const isGuess = url !== undefined && placeOf(route)?.route.name === 'article-detail'
    return isGuess && articleId ? this.needs.probe.isNativeArticle(articleId, link) : undefined
  }

  private async correct(verdict: Promise<boolean>, route: string, link: Link, isUntold = false) {
    const { attribution, router } = this.needs
    if ((await verdict) || !isSamePlace(router.location, route)) return
    router.replace(webRoute(link.text))
    if (isUntold) attribution.trackLanding(link.text)
  }
}

/** Screens that tell themselves which page of the site is read there. Whoever taps a link to one counts once. */
const isCounted = (location: string) =>
  ['article-detail', 'home', 'home-club', 'subsection-news'].includes(placeOf(location)?.route.name ?? '')

function isMalformedUrl(url: string): boolean {
  return url === '' || /\s/.test(url) || parseLink(url) === undefined
}
