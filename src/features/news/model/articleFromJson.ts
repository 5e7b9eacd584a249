import { isJsonObject, type JsonMap, listOf, textOf } from '@/core/text/json'
import { readEach } from '@/core/text/readEach'
import type { Article, ArticleAuthor, ArticleImage, ArticleSponsor, RelatedLink } from './Article'
import { readPublishedAt } from './feedDates'
import { findMainVideo, readAutoplay, readDurationSeconds, readVideoUrl } from './feedVideo'
import { optionalWords, parseWholeNumber, pictureWords, wordsOf } from './jsonValues'
import { opinionKinds, pieceTitle } from './pieceTitle'
import { isYouTubeLink } from './youtubeLinks'

/**
 * The single decoder of the content API's article items. The API has no one shape: an item may sit in an
 * opinion wrapper, its texts in a nested "content", dates and videos under many names. A damaged part is
 * left out, never the article.
 */
export function articleFromJson(json: JsonMap): Article {
  const opinionKind = opinionKinds.find((kind) => isJsonObject(json[kind]))
  const body = opinionKind ? (json[opinionKind] as JsonMap) : json
  /** What lies around the body; nothing for an item without a wrapper, so that its keys aren't searched twice. */
  const outer = opinionKind ? { ...json, [opinionKind]: undefined } : {}
  const content = isJsonObject(body.content) ? body.content : undefined

  const type = textOf(body.type) || (opinionKind ?? '')
  const text = wordsOf(body.text || content?.text)
  const paragraph = body.paragraph || content?.paragraph
  const lead = wordsOf(body.lead) || wordsOf(paragraph)
  const video = findMainVideo(body) ?? findMainVideo(outer)
  const mediaUrl = readMediaUrl(body, content, type)
  const videoUrl = readVideoUrl(video)

  return {
    id: readArticleId(json.id) ?? readArticleId(body.id) ?? 0,
    title: pieceTitle(wordsOf(body.title), type) || lead || text,
    epigraph: wordsOf(body.epigraph) || wordsOf(body.subtitle),
    type,
    partner: textOf(body.partner),
    mediaUrl,
    contentType: textOf(body.content_type),
    publishedAt: readPublishedAt(body, outer) ?? 0,
    editor: wordsOf(body.editor),
    image: addressIn(typeof body.image_app === 'string' ? body.image_app : body.image),
    sourceImage: addressIn(body.image),
    imageIa: pictureWords(body.image_ia) || wordsOf(body.image_description),
    // What was found may be no more than a picture.
    videoUrl: [videoUrl, mediaUrl].find(isYouTubeLink) ?? videoUrl,
    durationSeconds: readDurationSeconds(body, video, outer),
    htmlContent: readHtmlContent(body, content, type),
    author: isJsonObject(body.author)
      ? 'Desconocido'
      : optionalWords(typeof body.author === 'string' && body.author),
    section: wordsOf(body.section),
    category: wordsOf(body.category),
    text,
    audioUrl: addressIn(body.audio_url),
    lead,
    leadLines: linesOf(paragraph) ?? linesOf(body.lead),
    authors: listOf(body.authors) && readEach(body.authors, authorFromJson),
    images: listOf(body.images) && readEach(body.images, imageFromJson),
    sponsor: sponsorFromJson(body.sponsor),
    template: textOf(body.template ?? json.template),
    autoplay: readAutoplay(video),
    hasAudio: true,
    relatedLinks: listOf(body.related_links) && relatedLinksFromJson(body.related_links),
    isEditorial: opinionKind === 'editorial',
    opinionKind,
  }
}

/** An article in a list. One that has nothing to show would be an empty card. */
export function articleItemFromJson(json: JsonMap): Article {
  const article = articleFromJson(json)
  const { title, image, sourceImage, images, htmlContent, mediaUrl, videoUrl } = article
  if (title || image || sourceImage || images?.length || htmlContent || mediaUrl || videoUrl) return article
  throw new TypeError('An article needs something to show')
}

/** Some editors' systems write "0" or "null" where there is none. */
function addressIn(value: unknown): string {
  const address = textOf(value)
  return /[./]/.test(address) ? address : ''
}

function linesOf(text: unknown): string[] | undefined {
  const lines = textOf(text).split(/<br\s*\/?>/i)
  return lines.length > 1 ? lines.map(wordsOf) : undefined
}

export function authorFromJson(json: JsonMap): ArticleAuthor {
  return {
    name: wordsOf(json.signature),
    image: textOf(json.image),
    description: wordsOf(json.description),
    cargo: wordsOf(json.cargo),
    slug: textOf(json.slug),
    mail: textOf(json.mail),
  }
}

function imageFromJson(json: JsonMap): ArticleImage {
  return {
    url: textOf(json.url) || undefined,
    caption: optionalWords(json.text),
    credit: optionalWords(json.credit),
  }
}

/** Feeds fill in an empty one where nobody has paid. */
export function sponsorFromJson(json: unknown): ArticleSponsor | undefined {
  if (!isJsonObject(json)) return undefined
  const text = optionalWords(json.text)
  const image = textOf(json.image).trim() || undefined
  const href = (isJsonObject(json.link) && textOf(json.link.href)) || undefined
  return text || image ? { text, image, href } : undefined
}

/** Rows of their form that editors have left empty are no links. */
export function relatedLinksFromJson(list: unknown): RelatedLink[] {
  return readEach(list, ({ link, text, title }) => {
    if (!isJsonObject(link)) throw new TypeError('A link needs a target')
    return { href: textOf(link.href), text: wordsOf(text) || wordsOf(title), type: textOf(link.type) }
  }).filter(({ href, text }) => href && text)
}

/** "manualId" marks hand-made items: they have no article behind them. */
export function readArticleId(value: unknown): number | undefined {
  return value === 'manualId' ? 0 : parseWholeNumber(textOf(value))
}

function readMediaUrl(body: JsonMap, content: JsonMap | undefined, type: string): string {
  const url = textOf(body.url).trim()
  if (url !== '') return url
  const { link } = content ?? body
  const href = isJsonObject(link) ? textOf(link.href).trim() : ''
  if (href !== '') return href
  if (content) return textOf(content.url ?? content.src).trim()
  return type.toLowerCase() === 'iframe' && typeof body.content === 'string' ? body.content.trim() : ''
}

const tagStart = /<\s*[a-z]/i

function readHtmlContent(body: JsonMap, content: JsonMap | undefined, type: string): string | undefined {
  const candidates = [body.html, body.html_content, body.htmlContent]
  if (content) candidates.push(content.html, content.content, content.markup, content.value)
  if (type.toLowerCase() === 'html') candidates.push(body.content)
  return candidates.map(textOf).find(hasTag)?.trim()
}

function hasTag(text: string): boolean {
  const start = text.search(tagStart)
  return start >= 0 && text.includes('>', start)
}
