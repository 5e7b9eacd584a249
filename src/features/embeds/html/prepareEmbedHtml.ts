import { appendWebviewFlag } from '@/core/text/webviewFlag'
import { isOwnSiteHost, type WebHosts } from '@/features/web/rules/WebHosts'
import { isWebLink, parseLink } from '@/navigation/links/parseLink'
import { cleanEmbedHtml } from './cleanEmbedHtml'

/** Pasted HTML, ready to stand in a page of ours. */
export function prepareEmbedHtml(
  html: string,
  hosts: WebHosts,
  isKnownScript: (address: string) => boolean,
): string {
  const whole = html.trim().replace(/(\s(?:src|href)\s*=\s*["'])\/\//gi, '$1https://')
  const flagged = whole.replace(
    /(\s(?:src|href)\s*=\s*)(["'])(https?:\/\/[^"']*)\2/gi,
    (found, start: string, quote: string, address: string) => {
      const link = parseLink(address)
      return link && isWebLink(link) && isOwnSiteHost(link, hosts)
        ? `${start}${quote}${appendWebviewFlag(address)}${quote}`
        : found
    },
  )
  return cleanEmbedHtml(withWholePosts(flagged), isKnownScript)
}

const instagramFrame =
  /<iframe\b[^>]*?\ssrc\s*=\s*["'](https?:\/\/(?:www\.)?instagram\.com\/[^"']*?\/embed[^"']*)["'][^>]*>(?:\s*<\/iframe>)?/gi

/** A frame of the photo network is as high as it was when somebody copied it; its own form grows with the picture. */
function withWholePosts(html: string): string {
  return html.replace(instagramFrame, (_, address: string) => {
    const permalink = address.replace(/#.*$/, '').replace(/\/embed.*$/, '/')
    return `<blockquote class="instagram-media" data-instgrm-permalink="${permalink}" data-instgrm-version="14"></blockquote>\n`
  })
}

const boundedPlayers =
  /scribd\.com\/embeds\/|facebook\.com\/plugins\/post\.php|docs\.google\.com\/(?:viewer|gview)|google\.com\/maps\/embed|open\.spotify\.com|soundcloud\.com/i

/** Documents, maps and players scroll within themselves: nobody wants them as high as they could be. */
export function htmlBlockMaxHeight(html: string): number {
  return boundedPlayers.test(html) ? 4_000 : 60_000
}

const loneFrame = /<iframe[^>]+src=["']([^"']+)["'][^>]*>(?:\s*<\/iframe>)?/gi
const electionPages = /elecciones-2026|elecciones-congreso|elecciones-colombia-2026/i

/** Pasted HTML that is nothing but a frame of an infographic or results page of ours: the page itself serves better. */
export function extractLoneOwnSiteIframeUrl(html: string, hosts: WebHosts): string | undefined {
  const frames = [...html.matchAll(loneFrame)]
  const written = frames[0]?.[1]?.trim()
  if (frames.length !== 1 || !written) return undefined
  const address = written.startsWith('//') ? `https:${written}` : written
  const link = parseLink(address)
  if (!link || !isWebLink(link) || !isOwnSiteHost(link, hosts)) return undefined
  if (!isOwnInfographicUrl(address, hosts) && !electionPages.test(address)) return undefined
  const rest = html
    .replace(/<iframe[^>]*>[\s\S]*?<\/iframe>|<iframe[^>]*\/?>/gi, '')
    .replace(/<script[^>]*>[\s\S]*?<\/script>/gi, '')
    .replace(/<style[^>]*>[\s\S]*?<\/style>/gi, '')
    .replace(/<noscript[^>]*>[\s\S]*?<\/noscript>/gi, '')
    .replace(/<[^>]+>|&nbsp;/gi, ' ')
  return rest.trim() === '' ? address : undefined
}

export function isOwnInfographicUrl(address: string, hosts: WebHosts): boolean {
  const link = parseLink(address)
  return Boolean(link && isWebLink(link) && isOwnSiteHost(link, hosts) && link.path.includes('/infografias/'))
}
