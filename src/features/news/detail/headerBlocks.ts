import type { JsonMap } from '@/core/text/json'
import { wordsOf } from '../model/jsonValues'
import { isPlaceholderImageUrl } from '../model/placeholderImage'
import type { ArticleBlock, BlockOf } from './ArticleBlock'
import { articleImageOf, resolveMainImageUrl } from './mainImage'

const headerTypes = ['title', 'subtitle', 'mainImage'] as const
type HeaderType = (typeof headerTypes)[number]
type HeaderBlock = BlockOf<HeaderType>

/**
 * Every article begins alike, whatever the order of its feed: trust tag, title, subtitle, main picture.
 * What the blocks don't hold is taken from the article's own fields.
 */
export function orderHeaderBlocks(blocks: readonly ArticleBlock[], json: JsonMap): ArticleBlock[] {
  if (blocks.length === 0) return []
  const header = new Map<HeaderType, ArticleBlock>()
  const leading: ArticleBlock[] = []
  const rest: ArticleBlock[] = []
  let seenHeader = false

  for (const block of blocks) {
    if (isHeaderBlock(block)) {
      seenHeader = true
      if (!header.has(block.type) && isFilled(block)) header.set(block.type, block)
      else rest.push(block)
    } else if (block.type === 'trust' && !seenHeader) leading.push(block)
    else rest.push(block)
  }

  const ordered = headerTypes.flatMap((type) => header.get(type) ?? headerBlockOf(type, json) ?? [])
  return [...leading, ...ordered, ...rest]
}

/** Puts the article's picture under its headline when no block shows it. */
export function ensureMainImageBlock(
  blocks: ArticleBlock[],
  json: JsonMap,
  mainImageUrl: string,
): ArticleBlock[] {
  const isShown = blocks.some(({ type }) => type === 'mainImage')
  if (isShown || mainImageUrl === '' || isPlaceholderImageUrl(mainImageUrl)) return blocks
  const subtitle = blocks.findIndex(({ type }) => type === 'subtitle')
  const place = subtitle >= 0 ? subtitle : blocks.findIndex(({ type }) => type === 'title')
  const mainImage: ArticleBlock = { type: 'mainImage', data: articleImageOf(json, mainImageUrl) }
  return [...blocks.slice(0, place + 1), mainImage, ...blocks.slice(place + 1)]
}

function isHeaderBlock(block: ArticleBlock): block is HeaderBlock {
  return (headerTypes as readonly string[]).includes(block.type)
}

function isFilled(block: HeaderBlock): boolean {
  const value = block.type === 'mainImage' ? block.data.url : block.data.text
  return (value ?? '').trim() !== ''
}

function headerBlockOf(type: HeaderType, json: JsonMap): ArticleBlock | undefined {
  const block: HeaderBlock =
    type === 'mainImage'
      ? { type, data: articleImageOf(json, resolveMainImageUrl(json)) }
      : { type, data: { text: wordsOf(json[type]) } }
  return isFilled(block) ? block : undefined
}
