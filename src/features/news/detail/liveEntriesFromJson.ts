import { isJsonObject, type JsonMap, textOf } from '@/core/text/json'
import { readEach } from '@/core/text/readEach'
import { mapsOf, wordsOf } from '../model/jsonValues'
import { type LiveEntry, type ShareLink, type ShareNetwork, shareNetworks } from './ArticleBlock'
import type { BlocksReader } from './blockDecoders'
import { hasContent } from './hasContent'

export function liveEntriesFromJson(entries: unknown, readBlocks: BlocksReader): LiveEntry[] {
  return readEach(entries, ({ date, title, body, links }) => ({
    date: wordsOf(date),
    title: wordsOf(title),
    blocks: readBlocks(mapsOf(body).filter(({ type, content }) => type && content)).filter(hasContent),
    shareLinks: isJsonObject(links) ? readShareLinks(links) : {},
  })).filter(({ title, blocks }) => title !== '' || blocks.length > 0)
}

function readShareLinks(links: JsonMap): Partial<Record<ShareNetwork, ShareLink>> {
  const shareLinks: Partial<Record<ShareNetwork, ShareLink>> = {}
  for (const network of shareNetworks) {
    const link = links[network]
    const href = isJsonObject(link) ? textOf(link.href).trim() : ''
    if (isJsonObject(link) && href) shareLinks[network] = { href, image: textOf(link.image) }
  }
  return shareLinks
}
