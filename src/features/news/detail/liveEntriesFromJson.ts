import { isJsonObject } from '@/core/text/json'
import { type JsonMap, mapsOf, stringOr } from '../model/jsonValues'
import { type LiveEntry, type ShareLink, type ShareNetwork, shareNetworks } from './ArticleBlock'
import type { BlocksReader } from './blockDecoders'
import { hasContent } from './hasContent'

export function liveEntriesFromJson(entries: JsonMap[], readBlocks: BlocksReader): LiveEntry[] {
  return entries.map(({ date, title, body, links }) => ({
    date: stringOr(date),
    title: stringOr(title),
    blocks: readBlocks(mapsOf(body).filter(isFilled)).filter(hasContent),
    shareLinks: isJsonObject(links) ? readShareLinks(links) : {},
  }))
}

/** What an editor has left empty is no damaged block. */
function isFilled({ type, content }: JsonMap): boolean {
  return (type ?? undefined) !== undefined && (content ?? undefined) !== undefined
}

function readShareLinks(links: JsonMap): Partial<Record<ShareNetwork, ShareLink>> {
  const shareLinks: Partial<Record<ShareNetwork, ShareLink>> = {}
  for (const network of shareNetworks) {
    const link = links[network]
    if (isJsonObject(link) && typeof link.href === 'string') {
      shareLinks[network] = { href: link.href, image: stringOr(link.image) }
    }
  }
  return shareLinks
}
