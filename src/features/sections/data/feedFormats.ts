import { isJsonObject, type JsonMap, listOf } from '@/core/text/json'
import { readEach } from '@/core/text/readEach'
import type { Board } from '@/features/boards/model/Board'
import { boardFromJson } from '@/features/boards/model/boardFromJson'

/** The items of an answer: it is a list, or holds one under "data". */
export function extractFeedList(json: unknown): readonly unknown[] {
  return listOf(json) ?? listOf(isJsonObject(json) && json.data) ?? []
}

const isNewsItem = (item: unknown) => isJsonObject(item) && 'url' in item && 'title' in item

/** Asked for its boards, a section without any answers with its news. Some boards have an address and a title as well. */
export const isNoNews = (item: unknown) =>
  isJsonObject(item) &&
  !isNewsItem(item.content) &&
  ('board' in item || 'name' in item || ('content' in item && !isNewsItem(item)))

/** Some sections send their news in boards. Each item tells for itself: an odd one makes the others no other kind. */
export function isBoard(item: unknown): boolean {
  if (!isJsonObject(item) || isNewsItem(item) || isNewsItem(item.content)) return false
  const isNamed = 'board' in item || 'name' in item
  return isNamed && (Array.isArray(item.content) || isJsonObject(item.content))
}

/** The news of a feed's item, which may sit in a wrapper. */
export function newsOfFeedItem(item: unknown): JsonMap | undefined {
  if (!isJsonObject(item)) return undefined
  return isJsonObject(item.content) ? item.content : item
}

export const mapBoardList = (list: readonly unknown[]): Board[] => readEach(list, boardFromJson)
