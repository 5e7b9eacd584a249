import { bareHost, isOrIsBelow, isOwnSiteUrl, type OwnSite, ownHostOf } from '@/navigation/links/ownSite'
import { isWebLink, type Link, parseLink } from '@/navigation/links/parseLink'

/** The hosts that pages inside the app have to do with, by their role. */
export interface WebHosts extends OwnSite {
  helpDeskHost: string
  /** Where readers are signed in for all pages of the site. */
  sessionHost: string
  /** The partner that prints the paper page by page. */
  printedEditionHost: string
  /** The kiosk of the magazines. */
  magazineHost: string
  /** Keeps the pictures of the site; often a host of its own. */
  imageHost: string
  /** The rules for those who write in the debates, as published now. */
  charter(): string
  /** Whether the app is asked about the links of every page. Browsers tell it nothing of a page of another origin. */
  seesAllLinks: boolean
}

/** The newspaper's own pages. */
export function isOwnSiteHost(link: Link, hosts: WebHosts): boolean {
  const host = ownHostOf(link, hosts)
  return isOrIsBelow(host, hosts.siteDomain) || isOneOf(host, [hosts.helpDeskHost])
}

const isOneOf = (host: string, others: readonly string[]) => host !== '' && others.includes(host)

/** Who shows their pages as the newspaper's. */
export function isPartner(link: Link, hosts: WebHosts): boolean {
  const { helpDeskHost, printedEditionHost, magazineHost, clubDomain } = hosts
  const host = ownHostOf(link, hosts)
  const isServer = isOneOf(host, [helpDeskHost, printedEditionHost])
  return isServer || [magazineHost, clubDomain].some((domain) => isOrIsBelow(host, domain))
}

/**
 * What may be shown inside the app: our pages, the club's and the partners', but not the TV sibling's. Where nobody
 * watches their links, pages below our domain open outside: what they lead to would stand under our name.
 */
export function isOwnSiteHostForWebView(link: Link, hosts: WebHosts): boolean {
  if (!isWebLink(link)) return false
  const isWatched = hosts.seesAllLinks || isSiteFront(link, hosts)
  return isPartner(link, hosts) || (isWatched && isOwnSiteUrl(link, hosts))
}

/** The site itself, without its other subdomains. */
export function isSiteFront(link: Link, hosts: WebHosts): boolean {
  return ownHostOf(link, hosts) === hosts.siteDomain
}

/** "http://www." before the site's own address would make it a page of another origin, which browsers close to the app. */
export function atSiteOrigin(address: string, hosts: WebHosts): string {
  const link = parseLink(address)
  if (hosts.seesAllLinks || !link || !isWebLink(link) || !isSiteFront(link, hosts)) return address
  const { pathname, search, hash } = new URL(address)
  return hosts.origin + pathname + search + hash
}

/** Where the reader's session on the site counts. */
export function hasSiteSession(link: Link, hosts: WebHosts): boolean {
  const partners = [hosts.printedEditionHost, hosts.magazineHost]
  return isSiteFront(link, hosts) || isOneOf(ownHostOf(link, hosts), partners)
}

/** The server that signs readers in has pages too. */
export function isSessionServer(link: Link, hosts: WebHosts): boolean {
  return isWebLink(link) && isOneOf(ownHostOf(link, hosts), [bareHost(hosts.sessionHost)])
}
