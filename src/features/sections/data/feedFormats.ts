import { isJsonObject, type JsonMap, listOf } from '@/core/text/json'
import { readEach } from '@/core/text/readEach'
import type { Board } from '@/features/boards/model/Board'
import { boardFromJson } from '@/features/boards/model/boardFromJson'
import { collectBoardContent } from '@/features/news/model/boardContent'

/** The items of an answer: it is a list, or holds one under "data". */
export function extractFeedList(json: unknown): readonly unknown[] {
  return listOf(json) ?? listOf(isJsonObject(json) && json.data) ?? []
}

const hasWordsOfNews = (item: unknown) => isJsonObject(item) && ('url' in item || 'title' in item)

/**
 * Some sections send their news in boards. Each item tells for itself: an odd one makes the others no other kind. What has a
 * name or a kind is a board, also an empty one, unless it looks like news: then it is what it holds that tells. Without either
 * it is one only as a list of news; a single record there is an item's own.
 */
export function isBoard(item: unknown): boolean {
  if (!isJsonObject(item)) return false
  const { content } = item
  const isNamed = 'board' in item || 'name' in item
  // What an article recommends in its text is no news of its own.
  if (!isNamed && hasWordsOfNews(item)) return false
  if (!Array.isArray(content) && !(isNamed && isJsonObject(content))) return false
  const isPlain = isNamed && !hasWordsOfNews(item) && !hasWordsOfNews(content)
  return isPlain || collectBoardContent(content).length > 0
}

/** The news of a feed's item, which may sit in a wrapper. Of some only the texts lie deeper, or the link that editors made. */
export function newsOfFeedItem(item: unknown): JsonMap | undefined {
  if (!isJsonObject(item)) return undefined
  const { content } = item
  if (!isJsonObject(content)) return item
  const isNews = !('title' in content) && (hasWordsOfNews(item) || 'link' in content)
  return isNews ? { ...content, ...item } : content
}

export const mapBoardList = (list: readonly unknown[]): Board[] => readEach(list, boardFromJson)
