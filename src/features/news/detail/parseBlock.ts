import type { JsonMap } from '../model/jsonValues'
import type { ArticleBlock, ArticleBlockType } from './ArticleBlock'
import { blockDecoders } from './blockDecoders'
import { youtubeFromHtml } from './embedSources'

/** The feed's names that are written otherwise than ours, matched exactly. */
const specialTypes = new Map<string, ArticleBlockType>([
  ['subtitle-h2', 'subtitleH2'],
  ['extra-subtitle', 'extraSubtitle'],
  ['trust_tag', 'trust'],
  ['main_image', 'mainImage'],
  ['vertical_image', 'verticalImage'],
  ['related_links', 'relatedLinks'],
  ['related_article', 'relatedArticle'],
  ['video_carousel', 'videoCarousel'],
])

export type DamagedBlockListener = (type: string, error: unknown) => void

/** Absent for kinds that this version of the app doesn't know. */
function mapTypeText(text: string): ArticleBlockType | undefined {
  const special = specialTypes.get(text)
  if (special) return special
  const lower = text.toLowerCase()
  return Object.hasOwn(blockDecoders, lower) ? (lower as ArticleBlockType) : undefined
}

function parseBlock({ type, content }: JsonMap, onDamagedBlock?: DamagedBlockListener): ArticleBlock {
  if (typeof type !== 'string') throw new TypeError('A block needs a type')
  const blockType = mapTypeText(type)
  if (!blockType) return { type: 'text', data: { text: '' } }
  if (blockType === 'html' && typeof content === 'string') {
    const watchUrl = youtubeFromHtml(content)
    if (watchUrl) return { type: 'youtube', data: { text: watchUrl } }
  }
  const data = blockDecoders[blockType](content, (items) => readBlocks(items, onDamagedBlock))
  return { type: blockType, data } as ArticleBlock
}

/** A damaged block costs that block, not the article. */
export function readBlocks(items: readonly JsonMap[], onDamagedBlock?: DamagedBlockListener): ArticleBlock[] {
  const blocks: ArticleBlock[] = []
  for (const item of items) {
    try {
      blocks.push(parseBlock(item, onDamagedBlock))
    } catch (error) {
      // A type that is no text may not even let itself be printed.
      onDamagedBlock?.(typeof item.type === 'string' ? item.type : typeof item.type, error)
    }
  }
  return blocks
}
