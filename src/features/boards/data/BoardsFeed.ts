import type { CacheLifetimes } from '@/core/config/CacheLifetimes'
import { log } from '@/core/diagnostics/log'
import type { ApiClient } from '@/core/network/client/ApiClient'
import { isJsonObject } from '@/core/text/json'
import type { Board } from '../model/Board'
import { boardFromJson } from '../model/boardFromJson'

const address = 'servicios/feeds/home'

/** The boards of the front page, as the editors arranged them. */
export class BoardsFeed {
  constructor(
    private readonly api: Pick<ApiClient, 'getJson' | 'reportFailure'>,
    private readonly lifetimes: Pick<CacheLifetimes, 'boards'>,
    private readonly now: () => Date = () => new Date(),
  ) {}

  /** Rejects when the feed as a whole can't be had or read: an empty list means an empty front page. */
  async getBoardsNews(options: { forceRefresh?: boolean } = {}): Promise<Board[]> {
    return this.api.getJson(address, (json) => this.readFeed(json), {
      lifetime: this.lifetimes.boards,
      forceRefresh: options.forceRefresh,
      stamp: localTimeText(this.now()),
    })
  }

  private readFeed(json: unknown): Board[] {
    if (!isJsonObject(json) || !Array.isArray(json.data)) {
      throw new TypeError("Invalid response format: 'data' is not a List")
    }
    return json.data.flatMap((item) => this.readBoard(item))
  }

  /** A damaged board costs that board and one report. */
  private readBoard(json: unknown): Board[] {
    try {
      return [boardFromJson(json)]
    } catch (error) {
      log.debug(`BoardsNewsDatasourceImpl: Skipping malformed board item: ${error}`)
      this.api.reportFailure(`${address} [board_item]`, error, { method: 'GET' })
      return []
    }
  }
}

/** "2026-03-08T10:15:30.123" on the reader's clock. */
function localTimeText(time: Date): string {
  const local = new Date(time.getTime() - time.getTimezoneOffset() * 60_000)
  return local.toISOString().slice(0, -1)
}
