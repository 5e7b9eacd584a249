import { type FrameSize, sizeOfFrame } from '@/features/news/detail/frameTag'
import { attributesOf } from '@/features/news/html/attributes'
import { type HtmlToken, htmlTokens } from '@/features/news/html/htmlTokens'
import { partsAround } from '@/features/news/html/partsAround'
import { isOwnSiteHost, type WebHosts } from '@/features/web/rules/WebHosts'
import { parseLink } from '@/navigation/links/parseLink'

export interface ForeignFrame extends FrameSize {
  readonly address: string
}

/** Maps, films and charts of others, and what was pasted around them, in their order. */
export const partsAroundFrames = (html: string, hosts: WebHosts): (string | ForeignFrame)[] =>
  partsAround(htmlTokens(html).map((token) => foreignFrame(token, hosts) ?? token))

function foreignFrame(token: HtmlToken, hosts: WebHosts): ForeignFrame | undefined {
  if (token.kind !== 'unreadable' || token.name !== 'iframe') return undefined
  const frame = attributesOf(token.attributes)
  const address = (frame.get('src') ?? '').trim().replace(/^\/\//, 'https://')
  const link = parseLink(address)
  if (link?.scheme !== 'https' || isOwnSiteHost(link, hosts)) return undefined
  return { address, ...sizeOfFrame(frame) }
}
