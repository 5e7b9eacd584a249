import { externalPlatformKey, externalTarget } from '@/features/web/rules/outsideLinks'
import { isArticleAddress, isLogoraLoginRedirect } from '@/features/web/rules/sitePages'
import type { WebHosts } from '@/features/web/rules/WebHosts'
import { bareHost, isOrIsBelow, isOwnSiteUrl } from '@/navigation/links/ownSite'
import { isWebLink, type Link, parseLink } from '@/navigation/links/parseLink'
import { charterOf, type LogoraCommentsConfig } from './LogoraCommentsConfig'

/** What is known when a link in the debate is followed. */
export interface DebatePlace {
  hosts: WebHosts
  config: LogoraCommentsConfig
  /** The article's page, in whose name the debate is shown. */
  commentsUrl: string
  /** The debate has been shown; before that its own page may still be on its way. */
  isReady: boolean
}

/** `page`: the document itself goes elsewhere. `link`: a link was touched, or asks for a window of its own. */
export type DebateWay = 'page' | 'link'

/** `stay`: it belongs to the debate and is shown there. */
export type DebateRoute =
  { do: 'stay' | 'signIn' | 'nothing' } | { do: 'openPage' | 'openOutside'; address: string }

const charterWords =
  /carta-de-moderacion|carta_de_moderacion|carta%20de%20moderacion|moderacion|moderation|charte|charter/

/** Where a link in the readers' comments leads. The debate itself always stays where it is. */
export function routeDebateLink(written: string, way: DebateWay, place: DebatePlace): DebateRoute {
  const address = written.trim()
  const link = parseLink(address)
  if (!link || address === '' || /^about:blank$/i.test(address)) return { do: 'nothing' }
  if (['about', 'data', 'javascript', ''].includes(link.scheme))
    return { do: way === 'page' && link.scheme !== 'javascript' ? 'stay' : 'nothing' }

  const charter = charterOf(place.config)
  if (address === charter || isModerationCharterLink(link, place)) return { do: 'openPage', address: charter }
  if (way === 'page' && (isCommentsPageReload(link, place) || isPlaceInDebate(link, place)))
    return { do: 'stay' }
  if (isOwnSiteUrl(link, place.hosts)) {
    // The app signs readers in itself, and they come back to the debate.
    if (isLogoraLoginRedirect(link)) return { do: 'signIn' }
    return { do: 'openPage', address }
  }
  if (way === 'page' && isAllowedLogoraHost(link.host, place.config)) return { do: 'stay' }
  if (isWebLink(link)) return { do: 'openOutside', address }
  // What readers write must not start whatever app it likes, also not by carrying the link of a known one.
  return externalPlatformKey(address)
    ? { do: 'openOutside', address: externalTarget(address) }
    : { do: 'nothing' }
}

/** Not by its words alone: an article may well be about moderation. */
function isModerationCharterLink(link: Link, { config }: DebatePlace): boolean {
  const isNamed = charterWords.test(link.text.toLowerCase()) && !isArticleAddress(link)
  return isNamed && (isAllowedLogoraHost(link.host, config) || /moderation|moderacion/i.test(link.path))
}

/** A suffix with or without its dot stands for the host and for all below it. */
export function isAllowedLogoraHost(written: string, { allowedHostSuffixes }: LogoraCommentsConfig): boolean {
  const host = bareHost(written)
  return (
    host !== '' &&
    allowedHostSuffixes.some((suffix) => isOrIsBelow(host, bareHost(suffix).replace(/^\./, '')))
  )
}

/** The page that the debate begins with, however the site has decorated its address. */
function isCommentsPageReload(link: Link, { commentsUrl, isReady }: DebatePlace): boolean {
  const own = parseLink(commentsUrl)
  return !isReady && own !== undefined && isWebLink(own) && plainForm(link) === plainForm(own)
}

/**
 * Until the debate is readable, iPhones ask about these as well. The same page by another address would come in its place.
 */
const isPlaceInDebate = ({ text }: Link, { commentsUrl }: DebatePlace) =>
  text.includes('#') && text.split('#')[0] === commentsUrl.split('#')[0]

function plainForm({ host, path, query }: Link): string {
  const rest = [...query].filter(([name]) => name !== 'webview' && name !== 'webview-ios')
  return [bareHost(host), path, ...rest.map((pair) => pair.join('=')).sort()].join('\n')
}
