import { isJsonObject } from '@/core/text/json'
import type { Article, ArticleAuthor, ArticleImage, ArticleSponsor, RelatedLink } from './Article'
import { readPublishedAt } from './feedDates'
import { findMainVideo, readAutoplay, readDurationSeconds, readVideoUrl } from './feedVideo'
import {
  type JsonMap,
  mapsOf,
  optionalText,
  optionalWords,
  parseWholeNumber,
  stringOr,
  textOf,
  wordsOf,
} from './jsonValues'
import { opinionKinds, pieceTitle } from './pieceTitle'
import { isYouTubeLink } from './youtubeLinks'

/**
 * The single decoder of the content API's article items. The API has no one shape: an item may sit in an
 * opinion wrapper, its texts in a nested "content", dates and videos under many names. A damaged part is
 * left out, never the article; only something that is no object at all is refused.
 */
export function articleFromJson(json: unknown): Article {
  if (!isJsonObject(json)) throw new TypeError('An article item must be an object')
  const opinionKind = opinionKinds.find((kind) => isJsonObject(json[kind]))
  const body = opinionKind ? (json[opinionKind] as JsonMap) : json
  /** What lies around the body; nothing for an item without a wrapper, so that its keys aren't searched twice. */
  const outer = opinionKind ? json : {}
  const content = isJsonObject(body.content) ? body.content : undefined

  const type = textOf(body.type) || (opinionKind ?? '')
  const text = wordsOf(body.text ?? content?.text)
  const lead = wordsOf(body.lead) || wordsOf(body.paragraph ?? content?.paragraph)
  const video = findMainVideo(body) ?? findMainVideo(outer)
  const mediaUrl = readMediaUrl(body, content, type)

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
    image: textOf(body.image_app ?? body.image),
    sourceImage: textOf(body.image),
    imageIa: textOf(body.image_ia).trim() || textOf(body.image_description).trim(),
    videoUrl: readVideoUrl(video) || (isYouTubeLink(mediaUrl) ? mediaUrl : ''),
    durationSeconds: readDurationSeconds(body, video, outer),
    htmlContent: readHtmlContent(body, content, type),
    author: isJsonObject(body.author) ? 'Desconocido' : optionalWords(body.author),
    section: wordsOf(body.section),
    category: wordsOf(body.category),
    text,
    audioUrl: textOf(body.audio_url),
    lead,
    leadLines: linesOf(body.paragraph ?? content?.paragraph),
    authors: Array.isArray(body.authors) ? mapsOf(body.authors).map(authorFromJson) : undefined,
    images: Array.isArray(body.images) ? mapsOf(body.images).map(imageFromJson) : undefined,
    sponsor: isJsonObject(body.sponsor) ? sponsorFromJson(body.sponsor) : undefined,
    template: textOf(body.template ?? json.template),
    autoplay: readAutoplay(video),
    hasAudio: true,
    relatedLinks: Array.isArray(body.related_links) ? relatedLinksFromJson(body.related_links) : undefined,
    isEditorial: opinionKind === 'editorial',
    opinionKind,
  }
}

function linesOf(text: unknown): string[] | undefined {
  const lines = textOf(text).split(/<br\s*\/?>/i)
  return lines.length > 1 ? lines.map(wordsOf) : undefined
}

export function authorFromJson(json: JsonMap): ArticleAuthor {
  return {
    name: optionalWords(json.signature) ?? '',
    image: stringOr(json.image),
    description: optionalWords(json.description) ?? '',
    cargo: optionalWords(json.cargo) ?? '',
    slug: stringOr(json.slug),
    mail: stringOr(json.mail),
  }
}

function imageFromJson(json: JsonMap): ArticleImage {
  return {
    url: optionalText(json.url),
    caption: optionalWords(json.text),
    credit: optionalWords(json.credit),
  }
}

export function sponsorFromJson(json: JsonMap): ArticleSponsor {
  return {
    text: optionalWords(json.text),
    image: optionalText(json.image),
    href: isJsonObject(json.link) ? optionalText(json.link.href) : undefined,
  }
}

/** Links without a target object can't be opened and are left out. */
export function relatedLinksFromJson(list: unknown): RelatedLink[] {
  return mapsOf(list).flatMap(({ link, text, title }) =>
    isJsonObject(link)
      ? [
          {
            href: stringOr(link.href),
            text: optionalWords(text) ?? optionalWords(title) ?? '',
            type: stringOr(link.type),
          },
        ]
      : [],
  )
}

/** "manualId" marks hand-made items: they have no article behind them. */
function readArticleId(value: unknown): number | undefined {
  if (value === 'manualId') return 0
  if (typeof value === 'string') return parseWholeNumber(value)
  return Number.isInteger(value) ? (value as number) : undefined
}

function readMediaUrl(body: JsonMap, content: JsonMap | undefined, type: string): string {
  const url = textOf(body.url).trim()
  if (url !== '') return url
  if (content) {
    const href = isJsonObject(content.link) ? textOf(content.link.href).trim() : ''
    return href || textOf(content.url ?? content.src).trim()
  }
  return type.toLowerCase() === 'iframe' && typeof body.content === 'string' ? body.content.trim() : ''
}

const tagStart = /<\s*[a-z]/i

function readHtmlContent(body: JsonMap, content: JsonMap | undefined, type: string): string | undefined {
  const candidates = [body.html, body.html_content, body.htmlContent]
  if (content) candidates.push(content.html, content.content, content.markup, content.value)
  if (type.toLowerCase() === 'html') candidates.push(body.content)
  const html = candidates.find((value) => typeof value === 'string' && hasTag(value))
  return optionalText(html)?.trim()
}

function hasTag(text: string): boolean {
  const start = text.search(tagStart)
  return start >= 0 && text.includes('>', start)
}
