import { beforeEach, expect, it, vi } from 'vitest'
import { idsOf, news, newsList } from '../testArticles'
import { SectionsNewsProvider } from './SectionsNewsProvider'

const lifetimes = { of: (key: string): number => (key.includes('boards') ? 180_000 : 120_000) }
const board = { board: 'opening1', name: 'Economía', articles: newsList(1, 2) }

const feeds = {
  lifetimes,
  travelPath: 'vida/viajar',
  getSectionNews: vi.fn(),
  getSubSectionNews: vi.fn(),
  getBoardsBySection: vi.fn(),
}
let now = 0
let provider: SectionsNewsProvider

beforeEach(() => {
  now = 0
  provider = new SectionsNewsProvider(feeds, () => now)
  // Feeds name a story twice now and then.
  feeds.getSectionNews.mockReset().mockResolvedValue([...newsList(1, 12), news(12)])
  feeds.getSubSectionNews
    .mockReset()
    .mockImplementation(async (page: number) => (page > 3 ? [] : newsList(page * 10, 10)))
  feeds.getBoardsBySection.mockReset().mockResolvedValue([board])
})

it('opens a section once for all who ask, and again when it has grown old', async () => {
  const section = provider.section('economia')
  await Promise.all([section.open(), provider.getNewsBySection('/economia', 'userInteraction')])
  await section.open()
  expect([section.news.length, section.boards, section.isComplete]).toEqual([12, [board], true])
  expect([feeds.getSectionNews, feeds.getBoardsBySection].map((ask) => ask.mock.calls.length)).toEqual([1, 1])

  now = 120_000
  feeds.getSectionNews.mockResolvedValue(newsList(50, 1))
  const reopened = section.open()
  expect(section.news).toHaveLength(12)
  await reopened
  expect(idsOf(section.news)).toEqual([50])
  expect(feeds.getBoardsBySection).toHaveBeenCalledTimes(1)
})

it('asks anew as soon as the newsroom has switched the cache off', async () => {
  const section = provider.section('economia')
  await section.open()
  vi.spyOn(lifetimes, 'of').mockReturnValue(0)
  now = 2_000
  await section.open()
  expect(feeds.getSectionNews).toHaveBeenCalledTimes(2)
  vi.restoreAllMocks()
})

it('leaves a section alone for a moment after it has answered, also where answers are not kept', async () => {
  const kept = { of: () => 0 }
  provider = new SectionsNewsProvider({ ...feeds, lifetimes: kept }, () => now)
  const visit = async () => {
    await provider.getNewsBySection('economia', 'userInteraction')
    return feeds.getSectionNews.mock.calls.length
  }
  expect([await visit(), await visit()]).toEqual([1, 1])
  now = 1200
  expect(await visit()).toBe(2)
})

it('keeps what it shows when a refresh fails, and asks again', async () => {
  const section = provider.section('economia')
  feeds.getSectionNews.mockRejectedValueOnce(new Error('offline'))
  await section.open()
  expect([section.news, section.hasFailed, section.isComplete]).toEqual([[], true, false])

  await section.open()
  expect([section.news.length, section.hasFailed]).toEqual([12, false])

  feeds.getSectionNews.mockRejectedValueOnce(new Error('offline'))
  await section.open(true)
  expect([section.news.length, section.hasFailed]).toEqual([12, true])
})

it('reads a section page by page when it has no list of its own, to its end', async () => {
  feeds.getSectionNews.mockResolvedValue([])
  const section = provider.section('datos')
  await section.open()
  expect([section.news.length, section.pagination?.hasMore, section.isComplete]).toEqual([10, true, false])
  await section.loadMore()
  await section.loadMore()
  expect(idsOf(section.news)).toEqual(idsOf(newsList(10, 30)))
  await section.loadMore()
  expect([section.news.length, section.isComplete]).toEqual([30, true])
  await section.loadMore()
  expect(feeds.getSubSectionNews).toHaveBeenCalledTimes(4)
})

it('asks for the boards of a section that has got a list of its own after its pages', async () => {
  feeds.getSectionNews.mockResolvedValueOnce([])
  await provider.getNewsBySection('datos', 'userInteraction')
  const section = provider.section('datos')
  await section.open()
  expect(feeds.getBoardsBySection).not.toHaveBeenCalled()
  now = 120_000
  await section.open()
  await vi.waitFor(() => expect([section.isOpen, section.boards]).toEqual([true, [board]]))
})

it('has not failed for want of boards where its news come in pages', async () => {
  feeds.getSectionNews.mockResolvedValue([])
  feeds.getBoardsBySection.mockRejectedValue(new Error('offline'))
  const section = provider.section('datos')
  await section.open()
  expect([section.news.length, section.failure]).toEqual([10, undefined])

  // Nor has a refresh, which brings no further pages.
  feeds.getSubSectionNews.mockRejectedValueOnce(new Error('offline'))
  await section.loadMore()
  await section.open(true)
  expect([section.failure, section.more.failure]).toEqual([undefined, new Error('offline')])
  await section.resume()
  expect([section.news.length, section.more.failure]).toEqual([20, undefined])
})

it('opens a subsection without boards, and leaves out news that move to the next page', async () => {
  const section = provider.section('economia/empresas', false)
  await section.open()
  feeds.getSubSectionNews.mockResolvedValueOnce([news(19), news(20), news(21)])
  await section.loadMore()
  expect(idsOf(section.news).slice(-3)).toEqual([19, 20, 21])
  expect(feeds.getSectionNews).not.toHaveBeenCalled()
  expect(feeds.getBoardsBySection).not.toHaveBeenCalled()

  const tab = provider.section('economia/empresas')
  await tab.open()
  expect([tab.boards, tab.news.length]).toEqual([[board], 12])
})

it('reads on where so much was published that a whole page is known, and ends where the last page comes again', async () => {
  const section = provider.section('economia/empresas', false)
  await section.open()
  feeds.getSubSectionNews.mockResolvedValueOnce(newsList(10, 10))
  await section.loadMore()
  expect([section.news.length, section.pagination]).toEqual([20, { page: 3, hasMore: true }])
  feeds.getSubSectionNews.mockResolvedValue(newsList(30, 10))
  await section.loadMore()
  expect([section.news.length, section.isComplete]).toEqual([20, true])
})

it('asks for the same page again after a failure', async () => {
  const section = provider.section('economia/empresas', false)
  await section.open()
  feeds.getSubSectionNews.mockRejectedValueOnce(new Error('offline'))
  await section.loadMore()
  expect([section.pagination, section.more.failure]).toEqual([
    { page: 1, hasMore: true },
    new Error('offline'),
  ])
  await section.loadMore()
  expect(feeds.getSubSectionNews.mock.calls.map(([page]) => page)).toEqual([1, 2, 2])
  expect(section.news).toHaveLength(20)
})

it('puts newer news before the pages that were read, and starts over when they no longer meet', async () => {
  const section = provider.section('economia/empresas', false)
  await section.open()
  await section.loadMore()
  feeds.getSubSectionNews.mockResolvedValueOnce([news(8), news(9), ...newsList(10, 8)])
  await section.open(true)
  expect(idsOf(section.news)).toEqual(idsOf(newsList(8, 22)))

  feeds.getSubSectionNews.mockResolvedValueOnce(newsList(100, 10))
  await section.open(true)
  expect([section.news.length, section.pagination?.page]).toEqual([10, 1])
})

it('lets what is only made ready wait a moment', async () => {
  vi.useFakeTimers()
  const warmup = provider.getNewsBySection('economia')
  expect(feeds.getSectionNews).not.toHaveBeenCalled()
  await vi.advanceTimersByTimeAsync(300)
  expect(await warmup).toHaveLength(12)
  vi.useRealTimers()
})
