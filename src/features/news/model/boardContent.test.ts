import { expect, it } from 'vitest'
import { buildExternalLinkItem, collectBoardContent, normalizeBoardFormat } from './boardContent'

it('finds the articles of a board however they are nested', () => {
  const opinion = { opinion: { title: 'O' } }
  const article = { url: 'u', title: 't' }
  const linked = { content: { link: { href: '/a' }, text: 'T' } }
  const frame = { type: 'iframe', content: 'https://a.b' }
  const numbered = { id: 7, type: 'article', title: 't', images: [{ url: '/a.jpg', title: 'Pie' }] }
  expect(
    collectBoardContent([
      { ...opinion, url: 'x', title: 'y' },
      { content: [article, { type: 'iframe', content: ' ' }] },
      { first: linked, second: [frame], third: 'texto' },
      { type: 'opinion', title: 'Columnas', content: [numbered] },
    ]),
  ).toEqual([opinion, article, linked, frame, numbered])
})

it('knows the old names of the opening boards', () => {
  expect([' Board-Opening ', 'board-opening-two', 'Otro', undefined].map(normalizeBoardFormat)).toEqual([
    'opening1',
    'opening2',
    'otro',
    '',
  ])
})

it('turns a hand-made link into an item, if it leads somewhere', () => {
  expect(buildExternalLinkItem({ link: { href: ' https://a.b ' }, text: 'T' })).toMatchObject({
    id: 'manualId',
    url: 'https://a.b',
    title: 'T',
  })
  expect(buildExternalLinkItem({ link: { href: '' }, text: 'T' })).toBeUndefined()
})
