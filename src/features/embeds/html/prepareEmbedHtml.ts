import { decodeEntities } from '@/core/text/entities'
import { appendWebviewFlag } from '@/core/text/webviewFlag'
import { framesIn } from '@/features/news/html/attributes'
import { pastedCode } from '@/features/news/html/pastedCode'
import { stripHtmlToText } from '@/features/news/html/stripHtmlToText'
import { isOwnSiteHost, type WebHosts } from '@/features/web/rules/WebHosts'
import { isWebLink, parseLink } from '@/navigation/links/parseLink'
import { secured } from '@/platform/requests/secured'
import { fittingPosts } from '../model/embedAddress'
import { cleanEmbedHtml } from './cleanEmbedHtml'
import { escapeHtml } from './escapeHtml'

/** Pasted HTML, ready to stand in a page of ours. */
export function prepareEmbedHtml(
  html: string,
  hosts: WebHosts,
  isKnownScript: (address: string) => boolean,
): string {
  const whole = fittingPosts(pastedCode(html))
    .trim()
    .replace(/(\s(?:src|href)\s*=\s*["'])\/\//gi, '$1https://')
    .replace(/(\ssrc\s*=\s*["'])(http:[^"']*)/gi, (_, start, address) => start + secured(address))
  const flagged = whole.replace(
    /(\s(?:src|href)\s*=\s*)(["'])(https?:\/\/[^"']*)\2/gi,
    (found, start: string, quote: string, address: string) =>
      // As it reads: "&#38;" begins no fragment.
      ownPathOf(address, hosts)
        ? `${start}${quote}${escapeHtml(appendWebviewFlag(decodeEntities(address)))}${quote}`
        : found,
  )
  return cleanEmbedHtml(flagged, isKnownScript)
}

const boundedPlayers =
  /scribd\.com\/embeds\/|facebook\.com\/plugins\/post\.php|docs\.google\.com\/(?:viewer|gview)|google\.com\/maps\/embed|open\.spotify\.com|soundcloud\.com/i

/** Documents, maps and players scroll within themselves: nobody wants them as high as they could be. */
export function htmlBlockMaxHeight(html: string): number {
  return boundedPlayers.test(html) ? 4_000 : 60_000
}

const electionPages = /elecciones-2026|elecciones-congreso|elecciones-colombia-2026/i

/** Pasted HTML that is nothing but a frame of an infographic or results page of ours: the page itself serves better. */
export function extractLoneOwnSiteIframeUrl(html: string, hosts: WebHosts): string | undefined {
  const [frame, ...others] = framesIn(html)
  const written = frame?.get('src')?.trim()
  if (!written || others.length > 0) return undefined
  const address = written.startsWith('//') ? `https:${written}` : written
  const isElectionPage = ownPathOf(address, hosts) !== '' && electionPages.test(address)
  if (!isOwnInfographicUrl(address, hosts) && !isElectionPage) return undefined
  return stripHtmlToText(html) === '' ? address : undefined
}

export function isOwnInfographicUrl(address: string, hosts: WebHosts): boolean {
  return ownPathOf(address, hosts).includes('/infografias/')
}

/** The page that articles show on the night of an election. */
export function isLiveElectionsPage(address: string, hosts: WebHosts): boolean {
  return ownPathOf(address, hosts).toLowerCase() === '/elecciones-envivo/articulo/index.html'
}

/** Nothing for pages of others. */
function ownPathOf(address: string, hosts: WebHosts): string {
  const link = parseLink(address)
  return link && isWebLink(link) && isOwnSiteHost(link, hosts) ? link.path : ''
}
