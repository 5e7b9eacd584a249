import { appendWebviewFlag } from '@/core/text/webviewFlag'
import { isPdfUrl } from '@/navigation/links/isPdfUrl'
import { isWebLink, type Link, parseLink } from '@/navigation/links/parseLink'
import { externalPlatformKey, externalTarget } from './outsideLinks'
import {
  extractTrailingNumericId,
  isAccountPage,
  isAffinityTestUrl,
  isAuthenticateUserUrl,
  isCharter,
  isCmsParentRedirect,
  isCommentsTarget,
  isConfigureMyDataUrl,
  isDebateSpaceUrl,
  isFileUrl,
  isLogoraLoginRedirect,
  isOpinionListing,
  isRecargaUrl,
  isSpecialsHome,
  specialSectionOf,
} from './sitePages'
import { atSiteOrigin, isOwnSiteHost, isOwnSiteHostForWebView, isPartner, type WebHosts } from './WebHosts'

/** What the page wants to open. */
export interface NavigationRequest {
  address: string
  /** The reader's wish, as opposed to the page's own doing. */
  isTap: boolean
}

/** What is known of the page and of who reads it. */
export interface Browsed {
  hosts: WebHosts
  isSignedIn: boolean
  /** With which address the reader came here, and from where: "article_comments", "site_version", "preferences" … */
  initialAddress: string
  origin: string
  /** Which page is shown by now. */
  address: string
  /** The reader has followed a link. */
  userNavigated: boolean
  /** An account flow: at its last page the screen has done its work. */
  closeOnFinish: boolean
  /** Pictures that a page makes itself may be kept. */
  savesInlineImages: boolean
}

/** What happens to a request. The reasons are those of the screen's measurements. */
export type Decision =
  /** The page goes there. Its address may have got the flag that tells the site who shows it. */
  | { do: 'show'; address: string; reason: string }
  /** Native, if the article turns out to be one that the app can show; else as a page. */
  | { do: 'openArticle'; id: number; address: string; reason: string }
  | {
      do: 'openDocument' | 'openApp' | 'openOutside' | 'openPlace' | 'saveImage'
      address: string
      reason: string
    }
  | { do: 'scrollToSection'; section: string; reason: string }
  | { do: 'signIn' | 'makeKnown' | 'close' | 'nothing' | 'refuse'; reason: string }

type Rule = (link: Link, request: NavigationRequest, page: Browsed) => Decision | undefined

const dataImage = /^data:image\/[^,]*;base64,/i

/**
 * The one table of what happens when a web page inside the app wants to lead elsewhere: the first rule that knows an
 * answer decides. Nothing in here waits, opens or remembers anything.
 */
const rules: Rule[] = [
  // Account flows end with a page that only says so.
  (link, _, { hosts }) =>
    isCmsParentRedirect(link, hosts) ? { do: 'close', reason: 'cms_parent' } : undefined,
  (link, _, { hosts, closeOnFinish }) =>
    closeOnFinish && isRecargaUrl(link) && isOwnSiteHostForWebView(link, hosts)
      ? { do: 'close', reason: 'recarga_close' }
      : undefined,

  // Signed-in readers of account pages and opinion pass through the site's own steps.
  (link, { isTap }, page) => {
    if (!isAccountPage(link, page.hosts)) return undefined
    if (!page.isSignedIn) return { do: 'signIn', reason: 'special_navigation' }
    if (isLogoraLoginRedirect(link) || isInSignOnFlow(page))
      return { do: 'show', address: link.text, reason: 'skip_webview_flag_auth' }
    // The site asks them in all the same: it doesn't know them yet.
    return { do: isTap ? 'makeKnown' : 'nothing', reason: 'special_navigation' }
  },
  (link, _, { hosts }) =>
    isAuthenticateUserUrl(link, hosts)
      ? { do: 'show', address: link.text, reason: 'skip_webview_flag_auth' }
      : undefined,

  // The page of the specials is one long page: its sections are places in it.
  (link, _, { hosts, address }) => {
    const shown = parseLink(address)
    const section = specialSectionOf(link)
    return section && shown && isSpecialsHome(link, hosts) && isSpecialsHome(shown, hosts)
      ? { do: 'scrollToSection', section, reason: 'anchor_navigation' }
      : undefined
  },

  // "Abrir en la aplicación": here the reader is in it already.
  ({ scheme, text }, { isTap }) => {
    if (scheme !== 'kovarelo') return undefined
    return isTap
      ? { do: 'openPlace', address: text, reason: 'own_scheme' }
      : { do: 'nothing', reason: 'own_scheme' }
  },

  // Advertisements would like to lead to the app store by themselves.
  ({ text }, { isTap }) => {
    if (!externalPlatformKey(text)) return undefined
    return isTap
      ? { do: 'openApp', address: externalTarget(text), reason: 'external_app_share' }
      : { do: 'nothing', reason: 'external_app_share' }
  },

  (link, _, { hosts }) =>
    isOwnSiteHostForWebView(link, hosts) && isPdfUrl(link.path)
      ? { do: 'openDocument', address: link.text, reason: 'document' }
      : undefined,
  (link, { isTap }, { hosts }) =>
    isTap && isOwnSiteHostForWebView(link, hosts) && isFileUrl(link)
      ? { do: 'openOutside', address: link.text, reason: 'file' }
      : undefined,

  (link, _, page) => {
    const id = Number(extractTrailingNumericId(link))
    // The club and the partners count their pages too.
    const isOfSite = isOwnSiteHostForWebView(link, page.hosts) && !isPartner(link, page.hosts)
    if (!isOfSite || !(id > 0) || isDebateSpaceUrl(link)) return undefined
    const address = flagged(link, page.hosts)
    if (!Number.isSafeInteger(id)) return { do: 'show', address, reason: 'article_id_parse_null' }
    const initial = parseLink(page.initialAddress)
    // What the app can't show of an article has led its reader here.
    if (page.origin === 'site_version' && initial && extractTrailingNumericId(initial) === `${id}`)
      return { do: 'show', address, reason: 'final_allow' }
    const cameForComments = !page.userNavigated && initial !== undefined && isCommentsTarget(initial)
    return cameForComments || isCommentsTarget(link)
      ? { do: 'show', address, reason: 'comments_target_allow' }
      : { do: 'openArticle', id, address, reason: 'navigate_native' }
  },

  (link, _, { hosts }) =>
    isOwnSiteHostForWebView(link, hosts)
      ? { do: 'show', address: flagged(link, hosts), reason: 'final_allow' }
      : undefined,

  (link, _, { hosts, origin }) =>
    isCharter(link, origin, hosts)
      ? { do: 'show', address: hosts.charter(), reason: 'article_comments_allowed_host' }
      : undefined,

  // Foreign pages belong into the reader's browser, but a page can't send them there by itself.
  (link, { isTap }) => {
    if (!isWebLink(link)) return undefined
    return isTap
      ? { do: 'openOutside', address: link.text, reason: 'external_host_block' }
      : { do: 'nothing', reason: 'external_host_block' }
  },
]

export function decideNavigation(request: NavigationRequest, page: Browsed): Decision {
  const address = request.address.trim()
  if (dataImage.test(address))
    return page.savesInlineImages && isAffinityFlow(page)
      ? { do: 'saveImage', address, reason: 'inline_image_download' }
      : refused(request)
  const link = parseLink(address)
  for (const rule of link ? rules : []) {
    const decision = rule(link!, { ...request, address }, page)
    if (decision) return decision
  }
  // Scripts, files and schemes that nobody knows.
  return refused(request)
}

/** What a page tries by itself is no matter for the reader. */
const refused = ({ isTap }: NavigationRequest): Decision => ({
  do: isTap ? 'refuse' : 'nothing',
  reason: 'refused_address',
})

/** Tells the site that the app shows the page. Forms send that with a value. The club and the partners know nothing of it. */
export const flagged = (link: Link, hosts: WebHosts) => {
  const isAsItIs = link.query.has('webview') || !isOwnSiteHost(link, hosts)
  return atSiteOrigin(isAsItIs ? link.text : appendWebviewFlag(link.text), hosts)
}

const isOneOf = ({ initialAddress, address }: Browsed, test: (link: Link) => boolean) =>
  [initialAddress, address].some((each) => {
    const link = parseLink(each)
    return link !== undefined && test(link)
  })

const isInSignOnFlow = (page: Browsed) =>
  isOneOf(page, (link) => isConfigureMyDataUrl(link) || isOpinionListing(link, page.hosts))

export const isAffinityFlow = (page: Browsed) => isOneOf(page, isAffinityTestUrl)
