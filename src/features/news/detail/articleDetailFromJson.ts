import { isJsonObject } from '@/core/text/json'
import type { ArticleAuthor } from '../model/Article'
import { authorFromJson } from '../model/articleFromJson'
import { parseEpochSeconds } from '../model/feedDates'
import { type JsonMap, mapsOf, optionalText, stringOr, textOf, wordsOf } from '../model/jsonValues'
import { pieceTitle } from '../model/pieceTitle'
import type { ArticleDetail, ArticleTag } from './ArticleDetail'
import { ensureMainImageBlock, orderHeaderBlocks } from './headerBlocks'
import { articleImageOf, completeMainImage, resolveMainImageUrl } from './mainImage'
import { type DamagedBlockListener, readBlocks } from './parseBlock'

interface DecodingOptions {
  /** The date of an article that the feed sends without one. */
  now?: () => Date
  onDamagedBlock?: DamagedBlockListener
}

/** Fails only when there is no article to speak of: without id or title. */
export function articleDetailFromJson(json: unknown, options: DecodingOptions = {}): ArticleDetail {
  if (!isJsonObject(json) || !Number.isInteger(json.id) || typeof json.title !== 'string') {
    throw new TypeError('An article needs an id and a title')
  }
  const { now = () => new Date(), onDamagedBlock } = options
  const mainImageUrl = resolveMainImageUrl(json)
  const items = mapsOf(json.content)
    .map((item) => normalizeBlockJson(item, json, mainImageUrl))
    .filter((item) => item !== undefined)
  const written = wordsOf(json.title)
  const title = pieceTitle(written, textOf(json.type))
  const blocks = orderHeaderBlocks(readBlocks(items, onDamagedBlock), json).map((block) =>
    block.type === 'title' && block.data.text.trim() === written
      ? { ...block, data: { text: title } }
      : block,
  )

  return {
    id: json.id as number,
    title,
    partner: stringOr(json.partner),
    seoReach: json.articulo_alcance_SEO === true,
    ...(json.premium === true && { isPremium: true }),
    url: stringOr(json.url),
    contentType: stringOr(json.content_type),
    publishedAt: parseTimestamp(json.timestamp) ?? now(),
    lastModifiedAt: parseTimestamp(json.articulo_fecha_ultima_modificacion),
    mainImageUrl,
    imageIa: optionalText(json.image_ia),
    author: wordsOf(json.author),
    section: wordsOf(json.section),
    category: wordsOf(json.category),
    subcategory: wordsOf(json.subcategory),
    type: stringOr(json.type),
    blocks: ensureMainImageBlock(blocks, json, mainImageUrl),
    authors: readDetailAuthors(json),
    tags: mapsOf(json.tags).map(tagFromJson),
  }
}

function parseTimestamp(value: unknown): Date | undefined {
  const seconds = parseEpochSeconds(value)
  const date = seconds === undefined ? undefined : new Date(seconds * 1000)
  return date && !Number.isNaN(date.getTime()) ? date : undefined
}

/** Finds the content of a block that keeps it elsewhere; absent when the block has none. */
function normalizeBlockJson(item: JsonMap, json: JsonMap, mainImageUrl: string): JsonMap | undefined {
  const { type } = item
  if (type === null || type === undefined) return undefined
  const content = item.content ?? contentElsewhere(item, json, mainImageUrl)
  if (content === null || content === undefined) return undefined
  return {
    ...item,
    content: type === 'main_image' ? completeMainImage(content, json, mainImageUrl) : content,
  }
}

function contentElsewhere(item: JsonMap, json: JsonMap, mainImageUrl: string): unknown {
  if ('value' in item) return item.value
  if ('text' in item) return item.text
  if (item.type === 'title') return textOf(json.title)
  if (item.type === 'subtitle' || item.type === 'subtitle-h2') return textOf(json.subtitle)
  if (item.type !== 'main_image' || mainImageUrl === '') return undefined
  const { url, caption, credit } = articleImageOf(json, mainImageUrl)
  return { image: url, description: caption, author: credit }
}

function readDetailAuthors(json: JsonMap): ArticleAuthor[] {
  const sharedSlug = stringOr(json.author_slug).trim()
  return mapsOf(json.authors).map((item) => {
    const author = authorFromJson(item)
    return author.slug.trim() === '' && sharedSlug !== '' ? { ...author, slug: sharedSlug } : author
  })
}

function tagFromJson({ name, slug }: JsonMap): ArticleTag {
  return { name: wordsOf(name), slug: stringOr(slug) }
}
