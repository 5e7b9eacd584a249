import { opinionLists } from '@/core/config/webLinks'
import { isWebLink, type Link, parseLink, withoutTrailingSlash } from './parseLink'

/** The newspaper's own hosts, lower-case and without "www.". */
export interface OwnSite {
  siteDomain: string
  /** The TV sibling lies below the site's domain but is a site of its own. */
  tvSiteHost: string
  clubDomain: string
  /** Scheme and host of the site, without a "/" at the end: what a bare path belongs to. */
  origin: string
  /** Hosts that the settings name for what others write and embed: they may have a name below our domain. */
  strangers?(): readonly string[]
}

/** Whether a host is a domain or lies below it. Never "ends with": "notkovarelo.example" does that too. */
export const isOrIsBelow = (host: string, domain: string) =>
  domain !== '' && (host === domain || host.endsWith(`.${domain}`))

export const bareHost = (host: string) =>
  host
    .trim()
    .toLowerCase()
    .replace(/^www\./, '')

/** The one rule that tells whether a host is the newspaper's or the club's. */
export function matchesOwnSiteHost(written: string, site: OwnSite): boolean {
  const host = bareHost(written)
  if (host === site.tvSiteHost) return false
  return isOrIsBelow(host, site.siteDomain) || isOrIsBelow(host, site.clubDomain)
}

const hostAndPort = /\/\/(.*?)(?::(\d+))?$/

/**
 * The host by which a link is judged, without "www."; empty for what can't be ours whatever its name. Behind another
 * port stands another server, and what strangers write is theirs also below our domain.
 */
export function ownHostOf({ host, port }: Link, { origin, strangers }: OwnSite): string {
  const bare = bareHost(host)
  const [, siteHost = '', sitePort = ''] = hostAndPort.exec(origin) ?? []
  const isElsewhere = port !== (bare === bareHost(siteHost) ? sitePort : '')
  return isElsewhere || strangers?.().some((stranger) => isOrIsBelow(bare, stranger)) ? '' : bare
}

/** A page of ours on the web, as opposed to a foreign one, a bare path or another scheme. */
export function isOwnSiteUrl(link: Link, site: OwnSite): boolean {
  return isWebLink(link) && matchesOwnSiteHost(ownHostOf(link, site), site)
}

/** May name a section: a bare path, or any page below the site's domain. */
export function isOwnSiteOrRelativeUri(link: Link, site: OwnSite): boolean {
  if (link.scheme !== '' && link.scheme !== 'http' && link.scheme !== 'https') return false
  return link.host === '' || isOrIsBelow(ownHostOf(link, site), site.siteDomain)
}

/**
 * A link of a board card that opens inside the app. The text must name the site as it is written in the settings,
 * and its host must truly be there: a foreign address can carry our domain in its query.
 */
export function isOwnSiteNonTvLink(text: string, site: OwnSite): boolean {
  const namesTvSite = site.tvSiteHost !== '' && text.includes(site.tvSiteHost)
  if (namesTvSite || !text.includes(site.siteDomain)) return false
  const link = parseLink(text)
  return link !== undefined && isOrIsBelow(ownHostOf(link, site), site.siteDomain)
}

export const opinionSections = opinionLists.map((name) => `/opinion/${name}`)

/** From these pages "back" leads to the home. */
export function isOpinionSectionUrl(text: string, site: OwnSite): boolean {
  const link = parseLink(text)
  if (!link || ownHostOf(link, site) !== site.siteDomain) return false
  const path = link.path.toLowerCase()
  return opinionSections.some((section) => path === section || path.startsWith(`${section}/`))
}

export function isClubLink(text: string | undefined, site: OwnSite): boolean {
  const link = text ? parseLink(text) : undefined
  return link !== undefined && isOrIsBelow(ownHostOf(link, site), site.clubDomain)
}

/** The site's sign-in page works in the phone's browser only. */
export function isSiteLoginPage(link: Link, site: OwnSite): boolean {
  return (
    isWebLink(link) &&
    ownHostOf(link, site) === site.siteDomain &&
    withoutTrailingSlash(link.path.trim().toLowerCase()) === '/sesion/login/kovarelodigital'
  )
}

/** Must be opened by the phone's browser or another app. */
export function isExternalUrl(link: Link, site: OwnSite): boolean {
  return isWebLink(link) && (isSiteLoginPage(link, site) || !isOwnSiteUrl(link, site))
}
