import { isJsonObject, type JsonMap, listOf, textOf } from '@/core/text/json'
import { readEach } from '@/core/text/readEach'
import type { Article } from '@/features/news/model/Article'
import { articleItemFromJson, sponsorFromJson } from '@/features/news/model/articleFromJson'
import {
  buildExternalLinkItem,
  collectBoardContent,
  normalizeBoardFormat,
} from '@/features/news/model/boardContent'
import { wordsOf } from '@/features/news/model/jsonValues'
import type { Board } from './Board'

/** One entry of a boards feed. A damaged item costs that item. */
export function boardFromJson(json: JsonMap): Board {
  return {
    board: normalizeBoardFormat(textOf(json.board)),
    name: wordsOf(json.name),
    articles: articlesOf(json.content),
    sponsor: sponsorFromJson(json.sponsor),
  }
}

function articlesOf(content: unknown): Article[] {
  const collected = collectBoardContent(content)
  const articles = readEach(collected.length > 0 ? collected : looseEntries(content), articleItemFromJson)
  if (articles.length > 0) return articles
  const link = buildExternalLinkItem(content)
  return link ? [articleItemFromJson(link)] : []
}

/** Items that lack what marks them as articles still count when nothing else is there. */
function looseEntries(content: unknown): readonly unknown[] {
  const columns = isJsonObject(content) ? Object.values(content) : []
  return (
    listOf(content) ?? columns.flatMap((column) => (isJsonObject(column) && listOf(column.articles)) || [])
  )
}
