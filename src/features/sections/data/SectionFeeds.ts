import type { CacheLifetimes } from '@/core/config/CacheLifetimes'
import { log } from '@/core/diagnostics/log'
import type { ApiClient } from '@/core/network/client/ApiClient'
import { ApiException } from '@/core/network/failures/ApiException'
import { readEach } from '@/core/text/readEach'
import type { Board } from '@/features/boards/model/Board'
import type { Article } from '@/features/news/model/Article'
import { articleItemFromJson } from '@/features/news/model/articleFromJson'
import { arrangeTravelBoards } from './arrangeTravelBoards'
import { extractFeedList, isBoard, mapBoardList, newsOfFeedItem } from './feedFormats'
import { isTravelSection, normalizeSectionPath } from './sectionPaths'

interface FeedRequest {
  lifetime: number
  forceRefresh?: boolean
}

/** The three feeds behind a section's page. Each rejects when it can't be had: an empty list is an empty section. */
export class SectionFeeds {
  constructor(
    private readonly api: Pick<ApiClient, 'getJson' | 'reportFailure'>,
    readonly lifetimes: Pick<CacheLifetimes, 'of'>,
    /** Where this build keeps the boards of the travel section. */
    readonly travelPath = '',
  ) {}

  /** The section's latest news, up to a hundred. */
  getSectionNews(section: string, forceRefresh = false): Promise<Article[]> {
    const address = `servicios/feeds/articles/category/${pathInAddress(section)}/100`
    const decode = (json: unknown) => this.newsIn(json, address)
    return this.ask(address, decode, {
      forceRefresh,
      lifetime: this.lifetimes.of('cache_ttl_section_news_minutes'),
    })
  }

  /** One page of a section's news, from 1. Beyond the last page there is nothing. */
  getSubSectionNews(page: number, section: string, forceRefresh = false): Promise<Article[]> {
    const address = `servicios/feeds/category/${pathInAddress(section)}?page=${page}`
    const isTravel = isTravelSection(section, this.travelPath)
    const decode = (json: unknown) => this.newsIn(json, address, isTravel)
    return this.ask(address, decode, {
      forceRefresh,
      lifetime: this.lifetimes.of('cache_ttl_subsection_news_minutes'),
    })
  }

  getBoardsBySection(section: string, forceRefresh = false): Promise<Board[]> {
    const address = `servicios/feeds/category/${pathInAddress(section)}`
    const decode = (json: unknown) => {
      const boards = mapBoardList(extractFeedList(json).filter(isBoard))
      return isTravelSection(section, this.travelPath) ? arrangeTravelBoards(boards) : boards
    }
    return this.ask(address, decode, {
      forceRefresh,
      lifetime: this.lifetimes.of('cache_ttl_section_boards_minutes'),
    })
  }

  /** A list that the newsroom doesn't have is empty. */
  private async ask<T>(address: string, decode: (json: unknown) => T[], request: FeedRequest): Promise<T[]> {
    try {
      return await this.api.getJson(address, decode, { ...request, feature: 'section_news', expected: [404] })
    } catch (error) {
      if (!(error instanceof ApiException) || error.statusCode !== 404) throw error
      log.debug(`SubSection feed vacío/no encontrado (404): ${address}`)
      return []
    }
  }

  /** Some answers have all or part of their news in boards. */
  private newsIn(json: unknown, address: string, isOfBoards = false): Article[] {
    return extractFeedList(json).flatMap((item) =>
      isOfBoards || isBoard(item)
        ? mapBoardList([item]).flatMap(({ articles }) => articles)
        : this.readNews([item], address),
    )
  }

  /** A damaged item costs that item and one report. */
  private readNews(list: readonly unknown[], address: string): Article[] {
    const news = list.flatMap((item) => newsOfFeedItem(item) ?? [])
    return readEach(news, articleItemFromJson, (error) =>
      this.api.reportFailure(`${address} [news_item]`, error, { method: 'GET', feature: 'section_news' }),
    )
  }
}

/** Sections also come from typed addresses: nothing in them may end the path. */
function pathInAddress(section: string): string {
  return normalizeSectionPath(section).split('/').map(encodeURIComponent).join('/')
}
