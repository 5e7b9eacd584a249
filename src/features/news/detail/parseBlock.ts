import { type JsonMap, textOf } from '@/core/text/json'
import { readEach } from '@/core/text/readEach'
import { framesIn } from '../html/attributes'
import type { ArticleBlock, ArticleBlockType } from './ArticleBlock'
import { blockDecoders } from './blockDecoders'
import { blocksAroundFilms, blocksInParagraph } from './pastedBlocks'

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

/** Absent for kinds that this version of the app doesn't know. */
function mapTypeText(text: string): ArticleBlockType | undefined {
  const special = specialTypes.get(text)
  if (special) return special
  const lower = text.toLowerCase()
  return Object.hasOwn(blockDecoders, lower) ? (lower as ArticleBlockType) : undefined
}

/** A damaged block costs that block, not the article. */
export const readBlocks = (items: unknown): ArticleBlock[] => readEach(items, parseBlock).flat()

function parseBlock({ type, content }: JsonMap): ArticleBlock | ArticleBlock[] {
  if (typeof type !== 'string') throw new TypeError('A block needs a type')
  const named = mapTypeText(type)
  const blockType = named === 'iframe' && isMoreThanFrame(content) ? 'html' : named
  if (!blockType) return { type: 'text', data: { text: '' } }
  const block = { type: blockType, data: blockDecoders[blockType](content, readBlocks) } as ArticleBlock
  const parts =
    block.type === 'html'
      ? blocksAroundFilms(block.data.html)
      : block.type === 'paragraph'
        ? blocksInParagraph(block.data.text)
        : []
  return parts.length > 0 ? parts : block
}

/** Editors put any code there that shows a chart or a post. */
function isMoreThanFrame(content: unknown): boolean {
  const code = textOf(content)
  return /<[a-z]/i.test(code) && framesIn(code).length !== 1
}
