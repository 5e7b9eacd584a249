import { ApiDebouncer } from '@/core/network/client/ApiDebouncer'
import type { Board } from '@/features/boards/model/Board'
import type { Article } from '@/features/news/model/Article'
import { feedPathOf, isSubsection } from '../data/sectionPaths'
import { type Feeds, Section } from './Section'

/** A reader who waits is served at once; what is only made ready may wait for what the reader does next. */
type ApiCallPriority = 'userInteraction' | 'backgroundWarmup'

const warmupDelay = 300

/** All sections that were opened since the app started. */
export class SectionsNewsProvider {
  private readonly sections = new Map<string, Section>()
  private readonly warmups = new ApiDebouncer(warmupDelay)

  constructor(
    private readonly feeds: Feeds,
    private readonly clock: () => number = Date.now,
  ) {}

  /** Only on a page of its own a part of another section is one plain list: as a tab it has boards like all others. */
  section(alias: string, isTab = true): Section {
    const { travelPath } = this.feeds
    const path = feedPathOf(alias, travelPath)
    const isList = !isTab && isSubsection(path, travelPath)
    const key = isList ? `list ${path}` : path
    const known = this.sections.get(key)
    if (known) return known
    const section = new Section(path, this.feeds, this.clock, isList)
    this.sections.set(key, section)
    return section
  }

  /** Never rejects: what can't be had is left to the section's own page to tell. */
  async getNewsBySection(
    path: string,
    priority: ApiCallPriority = 'backgroundWarmup',
  ): Promise<readonly Article[]> {
    const section = this.section(path)
    if (section.path === '') return []
    if (priority === 'userInteraction') await section.loadNews()
    else await this.warmups.run(`getNewsBySection_${section.path}`, () => section.loadNews())
    return section.news
  }

  async getBoardsBySection(path: string): Promise<readonly Board[]> {
    const section = this.section(path)
    await section.loadBoards()
    return section.boards
  }
}
