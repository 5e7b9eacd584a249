import { isOrIsBelow } from '@/navigation/links/ownSite'
import { isWebLink, parseLink } from '@/navigation/links/parseLink'
import { secured } from '@/platform/requests/secured'
import type { PageRequest } from '@/ui/webPage/WebPageProps'
import { isSameOriginUrl, withWebviewQuery } from './embedAddress'

/** `stay`: the page may go there itself. `open`: the app opens it, by its own rules. `ignore`: nothing happens. */
export type EmbedNavigation = 'stay' | 'open' | 'ignore'

export interface EmbedPlace {
  /** What stands there: a page of the site, a picture in the form of one, the editors' board, pasted HTML, a post. */
  kind: 'page' | 'infographic' | 'board' | 'html' | 'post'
  /** The page's own address. */
  address?: string
  /** It is not the newspaper's. */
  isForeign?: boolean
}

/** These play inside the post that names them. */
const inlineMediaHosts = ['youtube.com', 'youtu.be', 'spotify.com', 'open.spotify.com']

/** Where a page leads that stands inside an article or a board. */
export function decideEmbedNavigation(
  target: string,
  { isTap, isNewWindow }: PageRequest,
  { kind, address: written, isForeign = kind === 'post' }: EmbedPlace,
): EmbedNavigation {
  // However they are written: phones load both with encryption.
  const address = secured(target)
  const own = written && secured(written)
  const link = parseLink(address)
  if (!link || link.scheme === 'about' || link.scheme === 'javascript') return isNewWindow ? 'ignore' : 'stay'
  const isInlineMedia = kind === 'post' && inlineMediaHosts.some((host) => isOrIsBelow(link.host, host))
  if (isInlineMedia) return isNewWindow ? 'ignore' : 'stay'
  const isOwn = own !== undefined && isSameOriginUrl(address, own)
  const isByItself = !isTap && !isNewWindow
  // A live table may begin anew, and sites send on to the address with "www." or a slash.
  if (isByItself && own !== undefined && asLoaded(address) === asLoaded(own)) return 'stay'
  // Until it is readable, iPhones ask about places in it, too.
  const shown = own && (isForeign ? own : withWebviewQuery(own, 'home'))
  if (shown && !isNewWindow && address.includes('#') && pageOf(address) === pageOf(shown)) return 'stay'
  if (kind === 'infographic') return isOwn && !isNewWindow ? 'stay' : 'ignore'
  if (kind === 'page' && isOwn && !isNewWindow) return 'stay'
  if (isTap) return 'open'
  // Others lead from one of their addresses to another before a post, a map or a chart is there.
  return isForeign && isByItself && isWebLink(link) ? 'stay' : 'ignore'
}

/** The board's page was told where it stands. */
const asLoaded = (address: string) =>
  withWebviewQuery(address, 'home').replace('://www.', '://').replace('/?', '?')

const pageOf = (address: string) => address.replace(/#.*/s, '').replace('://www.', '://')
