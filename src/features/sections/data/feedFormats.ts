import { log } from '@/core/diagnostics/log'
import { isJsonObject, readEach } from '@/core/text/json'
import type { Board } from '@/features/boards/model/Board'
import { boardFromJson } from '@/features/boards/model/boardFromJson'

type JsonMap = Record<string, unknown>

/** The items of an answer: it is a list, or holds one under "data". */
export function extractFeedList(json: unknown): readonly unknown[] {
  if (Array.isArray(json)) return json
  return isJsonObject(json) && Array.isArray(json.data) ? json.data : []
}

const isNewsItem = (item: unknown) => isJsonObject(item) && 'url' in item && 'title' in item

/** Some sections send their news in boards. The first item tells. */
export function isBoardShapedFeed([first]: readonly unknown[]): boolean {
  if (!isJsonObject(first) || isNewsItem(first) || isNewsItem(first.content)) return false
  const isNamed = 'board' in first || 'name' in first
  return isNamed && (Array.isArray(first.content) || isJsonObject(first.content))
}

/** Asked for its boards, a section without any answers with its news. */
export function hasNoBoards([first]: readonly unknown[]): boolean {
  return isJsonObject(first) && !['board', 'content', 'name'].some((key) => key in first)
}

/** The news of a feed's item, which may sit in a wrapper. */
export function newsOfFeedItem(item: unknown): JsonMap | undefined {
  if (!isJsonObject(item)) return undefined
  return isJsonObject(item.content) ? item.content : item
}

/** A damaged board costs that board. */
export function mapBoardList(list: readonly unknown[]): Board[] {
  return readEach(list, boardFromJson, (error, item) =>
    log.debug(
      isJsonObject(item)
        ? `BoardNewsMapper: skipping malformed board item: ${error}`
        : `BoardNewsMapper: skipping non-map board item (${typeof item})`,
    ),
  )
}
