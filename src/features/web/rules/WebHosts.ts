import { bareHost, isOrIsBelow, matchesOwnSiteHost, type OwnSite } from '@/navigation/links/ownSite'
import { isWebLink, type Link } from '@/navigation/links/parseLink'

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
  /** The debate service. */
  commentsHosts: readonly string[]
}

/** The newspaper's own pages. */
export function isOwnSiteHost({ host }: Link, hosts: WebHosts): boolean {
  return isOrIsBelow(host, hosts.siteDomain) || (host !== '' && host === hosts.helpDeskHost)
}

/** What may be shown inside the app: our pages, the club's and the partners', but not the TV sibling's. */
export function isOwnSiteHostForWebView(link: Link, hosts: WebHosts): boolean {
  const partners = [hosts.helpDeskHost, hosts.printedEditionHost, hosts.magazineHost]
  return isWebLink(link) && (matchesOwnSiteHost(link.host, hosts) || partners.includes(bareHost(link.host)))
}

/** Hosts of the debate, for a reader who came from the comments of an article. */
export function isCommentsAllowedHost({ host }: Link, origin: string, hosts: WebHosts): boolean {
  return (
    origin === 'article_comments' && hosts.commentsHosts.some((each) => isOrIsBelow(bareHost(host), each))
  )
}

/** The site itself, without its other subdomains. */
export function isSiteFront({ host }: Link, hosts: WebHosts): boolean {
  return bareHost(host) === hosts.siteDomain
}

/** Where the reader's session on the site counts. */
export function hasSiteSession(link: Link, hosts: WebHosts): boolean {
  const partners = [hosts.printedEditionHost, hosts.magazineHost]
  return isSiteFront(link, hosts) || (link.host !== '' && partners.includes(bareHost(link.host)))
}
