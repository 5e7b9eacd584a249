import { bareHost, isClubLink, opinionSections } from '@/navigation/links/ownSite'
import { type Link, parseLink, withoutTrailingSlash } from '@/navigation/links/parseLink'
import {
  isOwnSiteHost,
  isOwnSiteHostForWebView,
  isSessionServer,
  isSiteFront,
  type WebHosts,
} from './WebHosts'

/** What a page of the site is, by its address. */

const pathOf = ({ path }: Link) => withoutTrailingSlash(path.toLowerCase() || '/')
const segmentsOf = (link: Link) => pathOf(link).split('/').filter(Boolean)
const hasSegments = (link: Link, ...wanted: string[]) =>
  wanted.every((segment) => segmentsOf(link).includes(segment))

/** The number that an article's address ends in; "" without one. */
export function extractTrailingNumericId({ path }: Link): string {
  return /(\d+)\/?$/.exec(path)?.[1] ?? ''
}

/** "…/un-titulo-de-2026-3500101": no section or account page ends like this. */
export const isArticleAddress = ({ path }: Link) => /-\d{4,}\/?$/.test(path)

// The reader's account on the site

/** By whole parts of the path: an article may well have "login" in its title. */
export function isLoginUrl(link: Link): boolean {
  return !isArticleAddress(link) && hasSegments(link, 'login')
}
export function isRegisterUrl(link: Link): boolean {
  return !isArticleAddress(link) && ['register', 'registro'].some((segment) => hasSegments(link, segment))
}
/** The app signs readers in itself. The club's site never hears of that: who would sign in there must do it there. */
export function isAccountPage(link: Link, hosts: WebHosts): boolean {
  const isForApp = isOwnSiteHostForWebView(link, hosts) && !isClubLink(link.text, hosts)
  return isForApp && (isLoginUrl(link) || isRegisterUrl(link))
}
/** Files that no page can show. The reader's browser knows where to keep them. */
export function isFileUrl({ path }: Link): boolean {
  return /\.(?:csv|docx?|epub|geojson|gpx|ics|km[lz]|od[st]|pptx?|xlsx?|zip)$/i.test(path)
}
export function isRecargaUrl(link: Link): boolean {
  return hasSegments(link, 'recarga')
}
export function isAccountActivationUrl(link: Link): boolean {
  return hasSegments(link, 'zona-usuario', 'activar')
}
export function isConfigureMyDataUrl(link: Link): boolean {
  return pathOf(link) === '/zona-usuario/configurar-mis-datos' || pathOf(link) === '/zona-usuario/mis-datos'
}
/** The sign-on server's step between two pages. */
export function isAuthenticateUserUrl(link: Link, hosts: WebHosts): boolean {
  return isSessionServer(link, hosts) && pathOf(link).startsWith('/api/authenticate-user')
}
/** With this page of the content system an account flow ends. */
export function isCmsParentRedirect(link: Link, hosts: WebHosts): boolean {
  return isOwnSiteHost(link, hosts) && hasSegments(link, 'redirector', 'kovarelocms', 'home', 'parent')
}
/** A reader who wants to comment is sent here by the debate service. */
export function isLogoraLoginRedirect(link: Link): boolean {
  const names = [...link.query.keys()].map((name) => name.toLowerCase())
  return pathOf(link) === '/login' && names.includes('logora_redirect')
}

// Sections with a page of their own

export function isNewspaperHome(link: Link, hosts: WebHosts): boolean {
  return isSiteFront(link, hosts) && ['/', '/home'].includes(pathOf(link))
}
export function isSpecialsHome(link: Link, hosts: WebHosts): boolean {
  return isSiteFront(link, hosts) && pathOf(link) === '/especiales'
}
/** The part of the specials that an address names: "/especiales#cultura", "/especiales?categoria=cultura". */
export function specialSectionOf({ fragment, query }: Link): string {
  const written = fragment || query.get('section') || query.get('categoria') || query.get('cat') || ''
  const section = written.split(/[?&]/, 1)[0]!
  try {
    return decodeURIComponent(section).trim()
  } catch {
    return section.trim()
  }
}
export function isAffinityTestUrl(link: Link): boolean {
  return /^\/elecciones-colombia-2026\/afinidad-electoral(?:-|$)/.test(pathOf(link))
}
/** By its path: its tables have the whole page, in letters of their own size. */
export const congressResults = /^\/maquetacion\/pruebas\/elecciones-2026\/elecciones-congreso\//

export function isOpinionListing(link: Link, hosts: WebHosts): boolean {
  return isSiteFront(link, hosts) && opinionSections.includes(pathOf(link))
}
/** The list that a piece of opinion stands in: "/opinion/cartas/el-agua-3500101" in "/opinion/cartas". */
export function opinionParentListing(link: Link, hosts: WebHosts): string | undefined {
  if (!isSiteFront(link, hosts)) return undefined
  const listing = opinionSections.find((each) => pathOf(link).startsWith(`${each}/`))
  return listing && new URL(listing, link.text).href
}

// The readers' debate

const commentMarks = ['comments', 'comment', 'conversation', 'conversacion', 'comentarios']

/** Whoever opens this address wants to see what readers say. */
export function isCommentsTarget({ query, fragment }: Link): boolean {
  return [query.get('kv_app_scroll'), fragment].some((mark) =>
    commentMarks.includes(mark?.toLowerCase() ?? ''),
  )
}
/** The debate service links the rules of its debates wrongly: all of these mean them. */
const charterPaths = [
  '/es/blog-posts/moderacion',
  '/blog-posts/moderation',
  '/es/blog-posts/moderation',
  '/es/blog-posts/es/blog-posts/moderacion',
  '/blog-posts/es/blog-posts/moderacion',
]
/**
 * The one page of the debate service that is shown inside the app, to readers who come from the comments of an article. What
 * strangers write on its others would stand under the newspaper's name.
 */
export function isCharter(link: Link, origin: string, hosts: WebHosts): boolean {
  if (origin !== 'article_comments' || !charterPaths.includes(pathOf(link))) return false
  const charter = parseLink(hosts.charter())
  return bareHost(link.host) === bareHost(charter?.host ?? '') && link.port === charter?.port
}
export function isDebateSpaceUrl(link: Link): boolean {
  return hasSegments(link, 'espacio-de-debates')
}
