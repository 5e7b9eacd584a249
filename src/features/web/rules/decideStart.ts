import { isPdfUrl } from '@/navigation/links/isPdfUrl'
import { isWebLink, parseLink } from '@/navigation/links/parseLink'
import { isAccountPage, isCharter, isFileUrl, isLogoraLoginRedirect } from './sitePages'
import { isOwnSiteHostForWebView, type WebHosts } from './WebHosts'

/** What becomes of the screen with which the reader opens an address. */
export type Start = 'show' | 'openOutside' | 'openDocument' | 'signIn' | 'leave'

interface Opening {
  hosts: WebHosts
  origin: string
  isSignedIn: boolean
}

export function decideStart(address: string, { hosts, origin, isSignedIn }: Opening): Start {
  const link = parseLink(address)
  if (!link || !isWebLink(link)) return 'leave'
  const isOurs = isOwnSiteHostForWebView(link, hosts)
  if (!isOurs && !isCharter(link, origin, hosts)) return 'openOutside'
  if (isPdfUrl(link.path)) return 'openDocument'
  if (isFileUrl(link)) return 'openOutside'
  if (isAccountPage(link, hosts) && !isSignedIn) return 'signIn'
  if (isOurs && isLogoraLoginRedirect(link)) return 'leave'
  return 'show'
}
