import { expect, it } from 'vitest'
import type { Board } from '@/features/boards/model/Board'
import { idsOf, news, newsList } from '../testArticles'
import { arrangeTravelBoards } from './arrangeTravelBoards'

const board = (kind: string, name: string, articles = newsList(1, 1)): Board => ({
  board: kind,
  name,
  articles,
})
const arranged = (...boards: Board[]) =>
  arrangeTravelBoards(boards).map(({ board: kind, name, articles }) => [kind, name, idsOf(articles)])

it('opens with four stories, the first sponsored one and a fifth story', () => {
  const sponsored = [news(90, { template: 'Sponsored' }), news(91, { template: 'sponsored' })]
  expect(arranged(board('category', 'Viajar', [...sponsored, ...newsList(1, 7)]))).toEqual([
    ['viajar-opening', 'Viajar', [1, 2, 3, 4, 90, 5]],
  ])
  expect(arranged(board('viajar-opening', 'X', sponsored))).toEqual([['viajar-opening', 'X', [90]]])
})

it('fills destinations from the further news, and never twice with the same while others are left', () => {
  const boards = arranged(
    board('viajar', 'Destinos nacionales', newsList(1, 3)),
    board('viajar', 'Destinos internacionales', newsList(11, 6)),
    board('viajar', 'Más noticias', newsList(21, 6)),
    board('viajar-multimedia', 'Videos', newsList(31, 4)),
  )
  expect(boards).toEqual([
    ['viajar-eight-notes', 'Destinos nacionales', [1, 2, 3, 21, 22, 23, 24, 25]],
    ['viajar-eight-notes', 'Destinos internacionales', [11, 12, 13, 14, 15, 16, 26, 31]],
    // What moved to the destinations is replaced; when nothing else is left it comes back.
    ['viajar-eight-notes', 'Más noticias', [32, 33, 34, 21, 22, 23, 24, 25]],
    ['viajar-multimedia', 'Videos', [31, 32, 33]],
  ])
})

it.each([
  ['comercial', 'Planes', [['viajar-commercial', 'Planes', 3]]],
  ['vida-viajar', 'Para ver', [['viajar-multimedia', 'Para ver', 3]]],
  ['vida-viajar', 'Vida y viajar', [['viajar-multimedia', 'Vida y viajar', 3]]],
  [
    'vida-viajar',
    'Vida, viajar',
    [
      ['viajar-eight-notes', 'Vida, viajar', 8],
      ['viajar-eight-notes', 'Vida, viajar', 8],
      ['viajar-eight-notes', 'Vida, viajar', 4],
    ],
  ],
  [
    'otra',
    'Crónicas',
    [
      ['viajar-eight-notes', 'Crónicas', 8],
      ['viajar-eight-notes', 'Crónicas', 8],
      ['viajar-eight-notes', 'Crónicas', 4],
    ],
  ],
])('lays out 20 news of a board "%s" named %s', (kind, name, expected) => {
  const boards = arrangeTravelBoards([board(kind, name, newsList(1, 20))])
  expect(
    boards.map(({ board: laidOut, name: title, articles }) => [laidOut, title, articles.length]),
  ).toEqual(expected)
})

it('fills up no board that somebody has paid for', () => {
  const paid = board('comercial', 'Destinos nacionales', newsList(1, 2))
  const [first] = arranged(paid, board('otra', 'Crónicas', newsList(11, 8)))
  expect(first).toEqual(['viajar-commercial', 'Destinos nacionales', [1, 2]])
})

it('takes no news away for a board that shows only its own', () => {
  const paid = board('comercial', 'Destinos nacionales', newsList(1, 2))
  expect(arranged(paid, board('otra', 'Más noticias', newsList(11, 10)))).toEqual([
    ['viajar-commercial', 'Destinos nacionales', [1, 2]],
    ['viajar-eight-notes', 'Más noticias', [11, 12, 13, 14, 15, 16, 17, 18]],
    ['viajar-eight-notes', 'Más noticias', [19, 20]],
  ])
})

it('drops a board without news', () => {
  expect(arranged(board('otra', 'Vacío', []))).toEqual([])
})
