import type { CacheLifetimes } from '@/core/config/CacheLifetimes'
import { log } from '@/core/diagnostics/log'
import type { ApiClient, Tagged } from '@/core/network/client/ApiClient'
import { isJsonObject, listOf } from '@/core/text/json'
import { readEach } from '@/core/text/readEach'
import type { Board } from '../model/Board'
import { boardFromJson } from '../model/boardFromJson'

const address = 'servicios/feeds/home'

/** The boards of the front page, as the editors arranged them. */
export class BoardsFeed {
  /** What the newsroom sent last. Until it has something newer, it needn't send that again. */
  edition?: Tagged<readonly Board[]>

  constructor(
    private readonly api: Pick<ApiClient, 'getJson' | 'reportFailure'>,
    private readonly lifetimes: Pick<CacheLifetimes, 'of'>,
    private readonly now: () => Date = () => new Date(),
  ) {}

  /** Rejects when the feed as a whole can't be had or read: an empty list means an empty front page. */
  async getBoardsNews(options: { forceRefresh?: boolean } = {}): Promise<readonly Board[]> {
    const read = (json: unknown, headers: Headers): readonly Board[] => {
      const boards = this.readFeed(json)
      const tag = headers.get('ETag')
      this.edition = tag ? { tag, value: boards } : undefined
      return boards
    }
    return this.api.getJson(address, read, {
      lifetime: this.lifetimes.of('cache_ttl_boards_minutes'),
      forceRefresh: options.forceRefresh,
      stamp: localMinute(this.now()),
      known: this.edition,
    })
  }

  private readFeed(json: unknown): Board[] {
    if (!isJsonObject(json) || !listOf(json.data)) {
      throw new TypeError("Invalid response format: 'data' is not a List")
    }
    return readEach(json.data, boardFromJson, (error) => {
      log.debug(`BoardsNewsDatasourceImpl: Skipping malformed board item: ${error}`)
      this.api.reportFailure(`${address} [board_item]`, error, { method: 'GET' })
    })
  }
}

/** "2026-03-08T10:15:00.000" on the reader's clock: all who ask within a minute can have the same answer. */
function localMinute(time: Date): string {
  const local = new Date(time.getTime() - time.getTimezoneOffset() * 60_000)
  return `${local.toISOString().slice(0, 16)}:00.000`
}
