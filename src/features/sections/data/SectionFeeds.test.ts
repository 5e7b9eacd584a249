import { expect, it, vi } from 'vitest'
import { ApiClient } from '@/core/network/client/ApiClient'
import { idsOf, newsJson } from '../testArticles'
import { SectionFeeds } from './SectionFeeds'

const lifetimes = { of: () => 0 }

function feedsAnswering(status: number, body: unknown) {
  const fetch = vi.fn(async (_url: string) => new Response(JSON.stringify(body), { status }))
  const api = new ApiClient({ baseUrl: 'https://kovarelo.example/', fetch: fetch as never })
  const reportFailure = vi.spyOn(api, 'reportFailure')
  return {
    feeds: new SectionFeeds(api, lifetimes),
    fetch,
    reported: () => reportFailure.mock.calls.filter(([, , call]) => call.report !== false),
  }
}

it('asks for the addresses that the newsroom knows, whatever the path brings along', async () => {
  const { feeds, fetch } = feedsAnswering(200, [])
  await feeds.getSectionNews(' /economia/')
  await feeds.getSubSectionNews(3, 'economia/empresas')
  await feeds.getBoardsBySection('vida?page=2')
  expect(
    fetch.mock.calls.map(([url]) => url.replace('https://kovarelo.example/servicios/feeds/', '')),
  ).toEqual([
    'articles/category/economia/100',
    'category/economia/empresas?page=3',
    'category/vida%3Fpage%3D2',
  ])
})

it('reads news, wrapped or not, and leaves out what is none', async () => {
  const { url: _, ...withoutAddress } = newsJson(3)
  const { feeds } = feedsAnswering(200, [
    newsJson(1),
    { id: 9, content: newsJson(2) },
    { id: 10, content: withoutAddress },
    'x',
    null,
  ])
  expect(idsOf(await feeds.getSectionNews('economia'))).toEqual([1, 2, 3])
  expect(idsOf(await feeds.getSubSectionNews(1, 'economia/empresas'))).toEqual([1, 2, 3])
  expect(await feeds.getBoardsBySection('economia')).toEqual([])
})

it('joins the news of pages that come in boards', async () => {
  const { feeds } = feedsAnswering(200, {
    data: [
      { board: 'viajar', name: 'Uno', content: [newsJson(1)] },
      { board: 'viajar', name: 'Dos', content: [newsJson(2), newsJson(3)] },
    ],
  })
  expect(idsOf(await feeds.getSubSectionNews(1, 'vida/viajar-nacionales'))).toEqual([1, 2, 3])
  expect(idsOf(await feeds.getSectionNews('economia'))).toEqual([1, 2, 3])
})

it('reads each item as what it is, wherever an odd one stands', async () => {
  const odd = { name: 'Raro', content: [] }
  const board = { board: 'opening1', name: 'Uno', url: '/uno', title: 'Uno', content: [newsJson(1)] }
  const { url: _, title: __, ...plain } = board
  for (const place of [0, 1, 2]) {
    const among = (items: object[]) => feedsAnswering(200, items.toSpliced(place, 0, odd)).feeds
    expect(idsOf(await among([newsJson(1), newsJson(2)]).getSubSectionNews(1, 'economia/empresas'))).toEqual([
      1, 2,
    ])
    expect(idsOf(await among([plain, newsJson(2)]).getSubSectionNews(1, 'economia'))).toEqual([1, 2])
    const boards = await among([board, board]).getBoardsBySection('economia')
    expect(boards.map(({ articles }) => articles.length)).toEqual([1, 1].toSpliced(place, 0, 0))
  }
})

it('has no boards for a section that answers with news', async () => {
  expect(await feedsAnswering(200, [newsJson(1)]).feeds.getBoardsBySection('economia')).toEqual([])
})

it('takes a missing page for an empty one, without a report', async () => {
  const { feeds, reported } = feedsAnswering(404, {})
  expect(await feeds.getSubSectionNews(9, 'economia/empresas')).toEqual([])
  expect(reported()).toHaveLength(0)
})

it('tells a failure from an empty section, with one report', async () => {
  const { feeds, reported } = feedsAnswering(500, {})
  await expect(feeds.getSectionNews('economia')).rejects.toMatchObject({ statusCode: 500 })
  expect(reported()).toHaveLength(1)
})
