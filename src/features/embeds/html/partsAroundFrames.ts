import { heightOfFrame } from '@/features/news/detail/embedSources'
import type { Attributes } from '@/features/news/html/attributes'
import { splitAtFrames } from '@/features/news/html/splitAtFrames'
import { isOwnSiteHost, type WebHosts } from '@/features/web/rules/WebHosts'
import { parseLink } from '@/navigation/links/parseLink'

/** As pasted; a width in points makes the height a matter of proportions. */
export interface ForeignFrame {
  readonly address: string
  readonly height?: number
  readonly aspectRatio?: number
}

/** Maps, films and charts of others, and what was pasted around them, in their order. */
export const partsAroundFrames = (html: string, hosts: WebHosts): (string | ForeignFrame)[] =>
  splitAtFrames(html, (frame) => foreignFrame(frame, hosts))

function foreignFrame(frame: Attributes, hosts: WebHosts): ForeignFrame | undefined {
  const address = (frame.get('src') ?? '').trim().replace(/^\/\//, 'https://')
  const link = parseLink(address)
  if (link?.scheme !== 'https' || isOwnSiteHost(link, hosts)) return undefined
  const height = heightOfFrame(frame)
  if (!height) return { address }
  const width = frame.get('width') ?? ''
  const aspectRatio = width.includes('%') ? Number.NaN : Number.parseInt(width, 10) / height
  return aspectRatio > 0.66 && aspectRatio < 3.34 ? { address, aspectRatio } : { address, height }
}
