import { isJsonObject, type JsonMap, listOf } from '@/core/text/json'
import { readEach } from '@/core/text/readEach'
import type { Board } from '@/features/boards/model/Board'
import { boardFromJson } from '@/features/boards/model/boardFromJson'
import { collectBoardContent } from '@/features/news/model/boardContent'

/** The items of an answer: it is a list, or holds one under "data". */
export function extractFeedList(json: unknown): readonly unknown[] {
  return listOf(json) ?? listOf(isJsonObject(json) && json.data) ?? []
}

const isNewsItem = (item: unknown) => isJsonObject(item) && 'url' in item && 'title' in item

/**
 * Some sections send their news in boards. Each item tells for itself: an odd one makes the others no other kind. Some boards
 * have an address and a title as news have, and some news have a name and paragraphs.
 */
export function isBoard(item: unknown): boolean {
  if (!isJsonObject(item) || isNewsItem(item.content)) return false
  if (!isNewsItem(item)) return Array.isArray(item.content) || isJsonObject(item.content)
  return ('board' in item || 'name' in item) && collectBoardContent(item.content).length > 0
}

/** The news of a feed's item, which may sit in a wrapper. */
export function newsOfFeedItem(item: unknown): JsonMap | undefined {
  if (!isJsonObject(item)) return undefined
  return isJsonObject(item.content) ? item.content : item
}

export const mapBoardList = (list: readonly unknown[]): Board[] => readEach(list, boardFromJson)
