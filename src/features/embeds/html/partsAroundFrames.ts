import { type FrameSize, sizeOfFrame } from '@/features/news/detail/frameTag'
import type { Attributes } from '@/features/news/html/attributes'
import { isInvisible } from '@/features/news/html/isInvisible'
import { splitAtFrames } from '@/features/news/html/splitAtFrames'
import { isOwnSiteHost, type WebHosts } from '@/features/web/rules/WebHosts'
import { parseLink } from '@/navigation/links/parseLink'

export interface ForeignFrame extends FrameSize {
  readonly address: string
}

/** Maps, films and charts of others, and what was pasted around them, in their order. */
export const partsAroundFrames = (html: string, hosts: WebHosts): (string | ForeignFrame)[] =>
  splitAtFrames(html, (frame) => foreignFrame(frame, hosts))

function foreignFrame(frame: Attributes, hosts: WebHosts): ForeignFrame | undefined {
  const address = (frame.get('src') ?? '').trim().replace(/^\/\//, 'https://')
  const link = parseLink(address)
  if (link?.scheme !== 'https' || isOwnSiteHost(link, hosts)) return undefined
  return isInvisible(frame) ? undefined : { address, ...sizeOfFrame(frame) }
}
