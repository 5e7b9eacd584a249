import { log } from '@/core/diagnostics/log'
import { isJsonObject, readEach } from '@/core/text/json'
import type { Article } from '@/features/news/model/Article'
import { articleFromJson, sponsorFromJson } from '@/features/news/model/articleFromJson'
import {
  buildExternalLinkItem,
  collectBoardContent,
  normalizeBoardFormat,
} from '@/features/news/model/boardContent'
import { textOf, wordsOf } from '@/features/news/model/jsonValues'
import type { Board } from './Board'

/** One entry of a boards feed. A damaged item costs that item; only something that is no object is refused. */
export function boardFromJson(json: unknown): Board {
  if (!isJsonObject(json)) throw new TypeError('A board must be an object')
  return {
    board: normalizeBoardFormat(textOf(json.board)),
    name: wordsOf(json.name),
    articles: articlesOf(json.content),
    sponsor: isJsonObject(json.sponsor) ? sponsorFromJson(json.sponsor) : undefined,
  }
}

function articlesOf(content: unknown): Article[] {
  const collected = collectBoardContent(content)
  const articles = readAll(collected.length > 0 ? collected : looseEntries(content), 'news')
  if (articles.length > 0) return articles
  const link = buildExternalLinkItem(content)
  return link ? readAll([link], 'synthetic board') : []
}

/** Items that lack what marks them as articles still count when nothing else is there. */
function looseEntries(content: unknown): unknown[] {
  if (Array.isArray(content)) return content
  if (!isJsonObject(content)) return []
  return Object.values(content).flatMap((column) =>
    isJsonObject(column) && Array.isArray(column.articles) ? column.articles : [],
  )
}

function readAll(entries: readonly unknown[], kind: string): Article[] {
  return readEach(entries, articleFromJson, (error) =>
    log.debug(`BoardNewsMapper: Skipping malformed ${kind} entry: ${error}`),
  ).filter(hasSomethingToShow)
}

/** What a board of a kind that this app doesn't know holds may be no stories: a heading would stand above empty rows. */
function hasSomethingToShow({ title, image, sourceImage, images, htmlContent, mediaUrl, videoUrl }: Article) {
  return Boolean(title || image || sourceImage || images?.length || htmlContent || mediaUrl || videoUrl)
}
