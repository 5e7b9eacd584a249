import { log } from '@/core/diagnostics/log'
import { seconds } from '@/core/time/durations'
import { isPdfUrl } from '../links/isPdfUrl'
import { isOwnSiteUrl, type OwnSite } from '../links/ownSite'
import { decodeText, parseLink, withoutTrailingSlash } from '../links/parseLink'
import { locationOf, placeOf } from '../location'
import { home } from '../placeRules'
import type { NavigationCoordinator } from './NavigationCoordinator'

/** Behind a path of the app, as somebody has pasted it there or encoded. */
const hiddenAddress = /^[^?#]*?\/(https?(?::|%3a).*)/is

/** The address of one of our web pages that hides in a location of the app. */
function absoluteOwnSiteUrlOf(location: string, site: OwnSite): string | undefined {
  if (!location.includes(site.siteDomain) && !location.includes(site.clubDomain)) return undefined
  const [, hidden = location] = hiddenAddress.exec(location) ?? []
  const text = /^https?:/i.test(hidden) ? hidden : (decodeText(hidden) ?? '')
  const link = parseLink(text)
  return link && isOwnSiteUrl(link, site) ? text : undefined
}

/** A path of the site as its web address; the query stays. */
function toAbsoluteSiteUrl(location: string, site: OwnSite): string {
  return `${site.origin}${location.startsWith('/') ? '' : '/'}${location}`
}

const repeatAfter = 2 * seconds
const patience = 10 * seconds

interface UnknownLocationNeeds {
  site: OwnSite
  coordinator: Pick<NavigationCoordinator, 'isBlocking' | 'waitUntilIdle'>
  /** Opens a link of the site as if it had opened the app. */
  openLink: (url: string) => unknown
  /** Where the app shows a page of the site; nothing when it has no place for it. */
  locationOfPage: (url: string) => string | undefined
  /** Where the reader is by now. */
  currentLocation: () => string
  clock?: () => number
}

/**
 * Leads a location that names no screen somewhere. Mostly it is the path of a page of the site: a shared article or a
 * section that opens here because app and site have the same host.
 */
export class UnknownLocations {
  private last: { url: string; at: number } | undefined

  constructor(private readonly needs: UnknownLocationNeeds) {}

  /** The location to show instead. A link within the lost one is opened a moment later, over the home. */
  recover(location: string): string {
    const { site } = this.needs
    log.debug(`${markOf(location)}KVNAV ROUTER: No se encontró la ruta: ${location}`)
    if (isPdfUrl(location.replace(/[?#].*$/s, '')) && location.startsWith('/')) {
      const hidden = absoluteOwnSiteUrlOf(location, site)
      return documentLocation(hidden ?? toAbsoluteSiteUrl(location, site))
    }
    const url = absoluteOwnSiteUrlOf(location, site)
    if (!url) return this.pageOfSite(location) ?? home
    if (isPdfUrl(url)) return documentLocation(url)
    if (this.isNew(url)) setTimeout(() => void this.open(url), 0)
    return home
  }

  private pageOfSite(location: string): string | undefined {
    const { site, locationOfPage } = this.needs
    return /^\/(?!\/)/.test(location) ? locationOfPage(toAbsoluteSiteUrl(location, site)) : undefined
  }

  /** A link that is being opened goes first. When it leaves the reader on the home all the same, this one's turn comes. */
  private async open(url: string) {
    const { coordinator, openLink, currentLocation } = this.needs
    const isFree = !coordinator.isBlocking || (await coordinator.waitUntilIdle(patience))
    if (isFree && placeOf(currentLocation())?.route.name === 'home') openLink(url)
  }

  private isNew(url: string): boolean {
    const at = (this.needs.clock ?? Date.now)()
    if (this.last?.url === url && at - this.last.at < repeatAfter) return false
    this.last = { url, at }
    return true
  }
}

/** The affinity test of the elections is followed closely: its lines are found by this mark. */
function markOf(location: string): string {
  const path = withoutTrailingSlash(location.replace(/[?#].*$/s, '').toLowerCase())
  return path === '/elecciones-colombia-2026/afinidad-electoral' ? '[KV-AFINIDAD-2026] ' : ''
}

const documentLocation = (url: string) => locationOf('pdf-viewer-view', { url })
