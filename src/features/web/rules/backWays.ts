import { appendWebviewFlag } from '@/core/text/webviewFlag'
import { parseLink } from '@/navigation/links/parseLink'
import { isConfigureMyDataUrl, isOpinionListing, opinionParentListing } from './sitePages'
import type { WebHosts } from './WebHosts'

interface Circumstances {
  hosts: WebHosts
  /** With what the screen was opened. */
  initialAddress: string
  origin: string
  backPolicy: string
  /** Which page is shown by now. */
  address: string
  canGoBack: boolean
  /** Otherwise the pages have led on by themselves. */
  hasFollowedLink: boolean
  isSignedIn: boolean
  /** Another page of the app lies below this one. */
  hasPageBelow: boolean
}

/** Where the way back leads: a page back inside, to the one that lies under a failure, to a page of the site, to the page below, or to a place of the app. */
export type BackWay =
  | { to: 'pageBefore' }
  | { to: 'pageUnder' }
  | { to: 'address'; address: string }
  | { to: 'pageBelow' }
  | { to: 'location'; location: string }

/** What the back button of a web page does. */
export function backWay(circumstances: Circumstances): BackWay {
  const { hosts, initialAddress, origin, backPolicy, canGoBack, hasFollowedLink, hasPageBelow } =
    circumstances
  const initial = parseLink(initialAddress)
  const address = circumstances.address || initialAddress
  const shown = parseLink(address)
  const isFirstPage = appendWebviewFlag(address) === appendWebviewFlag(initialAddress)
  const leave: BackWay = hasPageBelow
    ? { to: 'pageBelow' }
    : { to: 'location', location: fallbackLocation(circumstances) }

  // The steps of an account page are not ones that a reader would want to see again.
  if ([initial, shown].some((link) => link && isConfigureMyDataUrl(link))) return leave
  // Also where a piece has led to its list again: what lies before may only be the steps by which the site knows its reader.
  if (isFirstPage && backPolicy.toLowerCase() === 'home' && initial && isOpinionListing(initial, hosts))
    return { to: 'location', location: '/home' }
  // From the debate back to its article, whatever the debate has opened by itself.
  if ((isFirstPage || !hasFollowedLink) && origin === 'article_comments') return leave
  // What came before the first page only leads there again.
  if (canGoBack && (hasFollowedLink || !isFirstPage)) return { to: 'pageBefore' }
  // Somebody sent the reader a column: its list is the way into the paper. Whoever came from a page of the app finds that
  // again, after a column as after the affinity test, and no page where they have never been.
  const listing = shown && opinionParentListing(shown, hosts)
  if (!hasPageBelow && listing) return { to: 'address', address: appendWebviewFlag(listing) }
  return leave
}

/** Where a screen leads that has nothing below it. */
export function fallbackLocation({
  origin,
  backPolicy,
  isSignedIn,
}: Pick<Circumstances, 'origin' | 'backPolicy' | 'isSignedIn'>): string {
  if (backPolicy.trim().toLowerCase() === 'home') return '/home'
  // Guests begin where the app does for them.
  if (!isSignedIn) return '/tour'
  const isFromProfile = [origin, backPolicy].every((word) => word.trim().toLowerCase() === 'preferences')
  return isFromProfile ? '/home-profile' : '/home'
}
