import { expect, it } from 'vitest'
import { setLogWriter } from '@/core/diagnostics/log'
import { news, newsJson } from '../testArticles'
import { extractFeedList, isBoard, mapBoardList, newsOfFeedItem } from './feedFormats'
import { newNewsOf } from './newNewsOf'
import { withId } from './withId'

it.each([
  ['a list', [1, 2], [1, 2]],
  ['a list under "data"', { data: [1] }, [1]],
  ['an object with a gap', { data: { 0: 1, 2: 3 } }, [1, 3]],
  ['an object without one', { data: 'x' }, []],
  ['nothing', null, []],
])('finds the items in %s', (_, json, list) => {
  expect(extractFeedList(json)).toEqual(list)
})

it.each([
  ['a named list of news', { name: 'Apertura', content: [] }, true],
  ['columns of news', { board: 'opening1', content: { a: { articles: [] } } }, true],
  ['a news item with a name', { name: 'x', url: '/x', title: 'X', content: [] }, false],
  ['a board with an address', { name: 'Apertura', url: '/x', title: 'X', content: [newsJson(1)] }, true],
  ['news with a name and a text', { ...newsJson(1), name: 'x', content: [{ type: 'text' }] }, false],
  [
    'news with what it recommends',
    { ...newsJson(1), content: [{ content: { links: [newsJson(2)] } }] },
    false,
  ],
  ['a board without a name', { content: [newsJson(1)] }, true],
  ['a board with a single story', { board: 'x', content: { url: '/x', title: 'X' } }, true],
  ['wrapped news', { id: 9, content: { url: '/x', title: 'X' } }, false],
  ['wrapped news without an address', { id: 9, content: { id: 1, title: 'X' } }, false],
  ['news without an address, in a wrapper with a name', { name: 'x', content: { id: 1, title: 'X' } }, false],
  [
    'news without an address, with a name and a text',
    { name: 'x', title: 'X', content: [{ type: 'text' }] },
    false,
  ],
  ['something without content', { board: 'x' }, false],
  ['a number', 7, false],
])('tells a board from news: %s', (_, item, expected) => {
  expect(isBoard(item)).toBe(expected)
})

it('takes news out of their wrapper', () => {
  expect(newsOfFeedItem({ id: 9, content: { id: 1 } })).toEqual({ id: 1 })
  const link = { link: { href: 'https://a.example' }, paragraph: 'Un enlace', image: '/a.jpg' }
  expect(newsOfFeedItem({ id: 'manualId', content: link })).toMatchObject({ id: 'manualId', ...link })
  for (const news of [
    { id: 1, content: 'text' },
    { ...newsJson(1), content: { id: 2, text: 'Ana Gil' } },
  ])
    expect(newsOfFeedItem(news)).toMatchObject(news)
  expect(newsOfFeedItem('x')).toBeUndefined()
})

it('keeps the boards around a damaged one, and logs what that was', () => {
  const lines: string[] = []
  setLogWriter((line) => lines.push(line))
  const boards = mapBoardList([
    { board: 'opening1', name: 'Uno', content: [newsJson(1)] },
    7,
    { name: 'Dos' },
  ])
  expect(boards.map(({ name, articles }) => [name, articles.length])).toEqual([
    ['Uno', 1],
    ['Dos', 0],
  ])
  setLogWriter(undefined)
  expect(lines).toEqual(['Damaged record left out: TypeError: An object was expected'])
})

it('knows the same news by id, address or title', () => {
  const known = [news(1), news(0, { url: '/a' }), news(0, { url: '', title: 'T' })]
  const next = [
    news(1, { title: 'Otra' }),
    news(0, { url: '/a' }),
    news(0, { url: '', title: 'T' }),
    news(2),
    news(2),
  ]
  expect(newNewsOf(next, known)).toEqual([news(2)])
})

it.each([
  ['article', 'https://a.example/agua-77', 77, 77],
  ['', 'https://kovarelo.example/agua-3500012', 0, 3500012],
  ['', 'https://kovarelo.example/mundial-2026', 0, 0],
  ['galeria', 'https://a.example/agua-3500012', 0, 0],
])('finds the number of %j news at %s: %i as a tab, %i on a page of its own', (type, url, asTab, onPage) => {
  const item = news(0, { type, url })
  expect([withId(item).id, withId(item, 'https://kovarelo.example/').id]).toEqual([asTab, onPage])
})
