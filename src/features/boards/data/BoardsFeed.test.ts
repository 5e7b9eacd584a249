import { expect, it, vi } from 'vitest'
import { ApiClient } from '@/core/network/client/ApiClient'
import { BoardsFeed } from './BoardsFeed'

const item = (id: number) => ({ id, url: `/a-${id}`, title: `T${id}` })

function feedOf(body: unknown) {
  const fetch = vi.fn(
    async (_url: RequestInfo | URL, _init?: RequestInit) => new Response(JSON.stringify(body)),
  )
  const api = new ApiClient({ baseUrl: 'https://api.example/', fetch })
  const reportFailure = vi.spyOn(api, 'reportFailure')
  const now = () => new Date(2026, 2, 8, 10, 15, 30, 123)
  return { fetch, reportFailure, feed: new BoardsFeed(api, { of: () => 60_000 }, now) }
}

it('reads every way in which the newsroom writes the items of a board', async () => {
  const { feed } = feedOf({
    data: [
      {
        board: ' Board-Opening ',
        name: 'Uno<br/>dos &amp; <b>tres</b>',
        content: [item(1), 5, { opinion: { title: 'O' } }],
      },
      { board: 'columnas', content: { left: { articles: [item(1)] }, right: { articles: [item(2)] } } },
      { board: 'enlace', content: { link: { href: 'https://a.example' }, paragraph: 'P' } },
      { board: 'sin-marcas', content: [{ id: 7, title: 'Sin dirección' }, null] },
      { board: 'tasas', name: 'Tasas', content: [{ moneda: 'USD', valor: 3920 }] },
      { board: 'vacio', content: null, sponsor: { text: 'S', link: { href: '/s' } } },
    ],
  })
  const boards = await feed.getBoardsNews()
  expect(
    boards.map(({ board, name, articles }) => [board, name, articles.map((article) => article.id)]),
  ).toEqual([
    ['opening1', 'Uno dos & tres', [1, 0]],
    ['columnas', '', [1, 2]],
    ['enlace', '', [0]],
    ['sin-marcas', '', [7]],
    ['tasas', 'Tasas', []],
    ['vacio', '', []],
  ])
  expect(boards[2]?.articles[0]).toMatchObject({ type: 'externo', mediaUrl: 'https://a.example', title: 'P' })
  expect(boards[5]?.sponsor).toMatchObject({ text: 'S', href: '/s' })
})

it.each([
  [[3, { board: 'a', content: [item(1)] }, { board: 'b' }]],
  [{ 0: 3, 2: { board: 'a', content: { 1: item(1), 4: null } }, 5: { board: 'b' } }],
])('loses a damaged board and nothing else, with one report: %j', async (data) => {
  const { feed, reportFailure } = feedOf({ data })
  expect((await feed.getBoardsNews()).map((board) => board.board)).toEqual(['a', 'b'])
  expect(reportFailure).toHaveBeenCalledOnce()
  expect(reportFailure.mock.calls[0]?.[0]).toBe('servicios/feeds/home [board_item]')
})

it.each([[{ data: {} }], [[]], [null]])('rejects %j: that is no front page', async (body) => {
  await expect(feedOf(body).feed.getBoardsNews()).rejects.toThrow()
})

it('tells the time on the wire, yet keeps the answer for the next reader of the feed', async () => {
  const { feed, fetch } = feedOf({ data: [] })
  await feed.getBoardsNews()
  await feed.getBoardsNews()
  await feed.getBoardsNews({ forceRefresh: true })
  expect(fetch).toHaveBeenCalledTimes(2)
  expect(fetch.mock.calls[0]?.[0]).toBe('https://api.example/servicios/feeds/home?2026-03-08T10:15:00.000')
})

it('has the same edition sent only once', async () => {
  const { feed, fetch } = feedOf({ data: [{ board: 'a', content: [item(1)] }] })
  fetch.mockResolvedValueOnce(new Response('{"data":[{"board":"a"}]}', { headers: { ETag: 'W/"1"' } }))
  fetch.mockResolvedValueOnce(new Response(null, { status: 304 }))
  const boards = await feed.getBoardsNews()
  expect(await feed.getBoardsNews({ forceRefresh: true })).toBe(boards)
  expect(fetch.mock.lastCall?.[1]).toMatchObject({ headers: { 'If-None-Match': 'W/"1"' } })
  expect((await feed.getBoardsNews({ forceRefresh: true }))[0]?.articles).toHaveLength(1)
})
