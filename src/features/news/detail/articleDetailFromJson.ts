import { isJsonObject, type JsonMap, textOf } from '@/core/text/json'
import type { ArticleAuthor } from '../model/Article'
import { authorFromJson, readArticleId } from '../model/articleFromJson'
import { dateOf } from '../model/feedDates'
import { mapsOf, pictureWords, wordsOf } from '../model/jsonValues'
import { pieceTitle } from '../model/pieceTitle'
import type { ArticleDetail } from './ArticleDetail'
import { ensureMainImageBlock, orderHeaderBlocks } from './headerBlocks'
import { articleImageOf, completeMainImage, resolveMainImageUrl } from './mainImage'
import { readBlocks } from './parseBlock'

/** Fails only when there is no article to speak of: without id or title. */
export function articleDetailFromJson(json: unknown): ArticleDetail {
  const id = isJsonObject(json) ? readArticleId(json.id) : undefined
  if (!isJsonObject(json) || id === undefined || !['string', 'number'].includes(typeof json.title)) {
    throw new TypeError('An article needs an id and a title')
  }
  const mainImageUrl = resolveMainImageUrl(json)
  const items = mapsOf(json.content)
    .map((item) => normalizeBlockJson(item, json, mainImageUrl))
    .filter((item) => item !== undefined)
  const written = wordsOf(json.title)
  const title = pieceTitle(written, textOf(json.type))
  const blocks = orderHeaderBlocks(readBlocks(items), json).map((block) =>
    block.type === 'title' && block.data.text.trim() === written
      ? { ...block, data: { text: title } }
      : block,
  )

  return {
    id,
    title,
    partner: textOf(json.partner),
    seoReach: json.articulo_alcance_SEO === true,
    ...(json.premium === true && { isPremium: true }),
    url: textOf(json.url),
    contentType: textOf(json.content_type),
    // An article without a date is of today; one that can't be says nothing.
    publishedAt: dateOf(json.timestamp ?? Date.now()),
    lastModifiedAt: dateOf(json.articulo_fecha_ultima_modificacion),
    mainImageUrl,
    imageIa: pictureWords(json.image_ia) || undefined,
    author: wordsOf(json.author),
    section: wordsOf(json.section),
    category: wordsOf(json.category),
    subcategory: wordsOf(json.subcategory),
    type: textOf(json.type),
    blocks: ensureMainImageBlock(blocks, json, mainImageUrl),
    authors: readDetailAuthors(json),
    tags: mapsOf(json.tags).map(({ name, slug }) => ({ name: wordsOf(name), slug: textOf(slug) })),
  }
}

/** Finds the content of a block that keeps it elsewhere; absent when the block has none. */
function normalizeBlockJson(item: JsonMap, json: JsonMap, mainImageUrl: string): JsonMap | undefined {
  const { type } = item
  // An empty text is meant: an editor's empty subheading isn't the article's summary once more.
  const content = item.content ?? contentElsewhere(item, json, mainImageUrl) ?? undefined
  if (!type || content === undefined) return undefined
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
  const sharedSlug = textOf(json.author_slug).trim()
  return mapsOf(json.authors)
    .map(authorFromJson)
    .map((author) => (author.slug.trim() === '' && sharedSlug ? { ...author, slug: sharedSlug } : author))
    .filter(({ name }) => name !== '')
}
