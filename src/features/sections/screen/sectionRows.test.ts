import { expect, it } from 'vitest'
import type { Board } from '@/features/boards/model/Board'
import { newsList } from '../testArticles'
import { newsRows } from './newsRows'
import { type SectionContent, sectionRows, subsectionRows } from './sectionRows'

const shapes: Record<string, string> = { format1: 'L', format3: 'P', format4: 'r' }

it.each([
  [0, ''],
  [4, 'LLLL'],
  [5, 'LLLLr'],
  [6, 'LLLLP'],
  [7, 'LLLLPr'],
  [8, 'LLLLPP'],
  [10, 'LLLLPPrr'],
])('lays %i news out on a phone as %s', (count, expected) => {
  const rows = newsRows(newsList(1, count), false)
  expect(rows.map(({ cells }) => shapes[cells[0]![0]!.format]).join('')).toBe(expected)
})

it('sets two news side by side on a tablet, and leaves the last place free', () => {
  const rows = newsRows(newsList(1, 5), true)
  expect(rows.map(({ cells }) => cells.map((cell) => cell[0]?.article.id))).toEqual([
    [1, 2],
    [3, 4],
    [5, undefined],
  ])
})

const board = (kind: string, name: string): Board => ({ board: kind, name, articles: newsList(1, 3) })
const content = (given: Partial<SectionContent>): SectionContent => ({
  path: 'economia',
  boards: [],
  news: newsList(1, 2),
  isTravel: false,
  isTablet: false,
  ads: { header: 'one', footer: 'two', inline: 'three' },
  ...given,
})
const kinds = (given: Partial<SectionContent>) => sectionRows(content(given)).map(({ kind }) => kind)

it('puts the boards between two places for advertising, and the news below', () => {
  const boards = [board('opening1', 'Economía'), board('category', 'Empresas')]
  expect(kinds({ boards })).toEqual(['ad', 'board', 'board', 'ad', 'moreNews', 'news', 'news'])
  expect(kinds({ boards, ads: {} })).toEqual(['board', 'board', 'moreNews', 'news', 'news'])
  expect(kinds({})).toEqual(['ad', 'news', 'news'])
  expect(kinds({ news: [] })).toEqual([])
  const untitled = [board('category', ''), board('category', 'Empresas')]
  expect(kinds({ boards: untitled, isTab: true })).toEqual(['ad', 'news', 'news'])
  const damaged = { board: '', name: '', articles: [] }
  expect(kinds({ boards: [damaged, ...boards], isTab: true })).toEqual(kinds({ boards }))
})

it('gives travel boards of one name one heading, and no second list of further news', () => {
  const boards = [
    board('viajar-opening', 'VIAJAR'),
    board('viajar-eight-notes', 'Crónicas'),
    board('viajar-eight-notes', 'Crónicas'),
    board('viajar-commercial', 'Planes'),
    board('viajar-eight-notes', 'Más noticias'),
  ]
  const rows = sectionRows(content({ boards, isTravel: true, ads: {} }))
  expect(rows.map((row) => row.kind === 'board' && [row.hidesTitle, row.isSponsored])).toEqual([
    [true, false],
    [false, false],
    [true, false],
    [false, true],
    [false, false],
  ])
  // As a tab it has it all the same.
  expect(kinds({ boards, isTravel: true, isTab: true }).slice(-3)).toEqual(['moreNews', 'news', 'news'])
})

it('has advertising behind the large stories of a subsection, on phones only', () => {
  const places = (count: number, isTablet = false) =>
    subsectionRows(content({ news: newsList(1, count), isTablet })).findIndex(({ kind }) => kind === 'ad')
  expect([places(4), places(5), places(20), places(20, true)]).toEqual([-1, 4, 4, -1])
})
