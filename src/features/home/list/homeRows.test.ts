import { expect, test } from 'vitest'
import type { Board } from '@/features/boards/model/Board'
import { articleFromJson } from '@/features/news/model/articleFromJson'
import { type FrontPage, homeRows } from './homeRows'

const adUnits = ['one', 'two', 'three', 'four']

/** "opening1" or "elecciones-2026: Boletines de elecciones". */
function boardsOf(text: string): Board[] {
  return text.split(',').map((part) => {
    const [board = '', name = ''] = part.split(':').map((word) => word.trim())
    return { board, name, articles: [articleFromJson({ id: 1 })] }
  })
}

function rowsOf(text: string, page: Partial<FrontPage> = {}) {
  const usual = { isFriezeClosed: false, hasElectionsUi: true, hasIndicators: true, adUnits }
  return homeRows({ boards: boardsOf(text), ...usual, ...page })
}

/** Boards by their identifier, "^" for a hidden title, "+" for space above; the rest by kind. */
function outline(text: string, page?: Partial<FrontPage>) {
  return rowsOf(text, page)
    .map((row) => {
      if (row.kind === 'ad') return `[${row.adUnitId}]`
      if (row.kind !== 'board') return row.kind
      return `${row.hidesTitle ? '^' : ''}${row.hasSpaceAbove ? '+' : ''}${row.board.board}`
    })
    .join(' ')
}

const noAds = { adUnits: [] }

test.each([
  ['a, b, c, d, e, f', '^+a b [one] c d [two] e f [three]'],
  ['a, b, c, articulo-destacado-home, e, f', '^+a b [one] c articulo-destacado-home e [two] f'],
  ['friso-urgente, a, b, c', 'friso-urgente a [one] b c [two]'],
  ['a, b, c, d, e, f, g, h, i, j', '^+a b [one] c d [two] e f [three] g h [four] i j'],
])('of %s, every second board has a banner below it', (boards, expected) => {
  expect(outline(boards)).toBe(expected)
})

test('a closed frieze counts for the banners but not for the titles', () => {
  expect(outline('friso-urgente, a, b', { isFriezeClosed: true })).toBe('^+a [one] b')
})

test('a frieze without news is none', () => {
  const [frieze, ...others] = boardsOf('friso-urgente, a, b, c')
  const boards = [{ ...frieze!, articles: [] }, ...others]
  expect(rowsOf('', { boards })).toEqual(rowsOf('', { boards: others }))
})

test('a place without a unit stays empty and moves no other', () => {
  expect(outline('a, b, c, d', { adUnits: [undefined, 'two'] })).toBe('^+a b c d [two]')
})

test.each([
  ['opening1, apertura-panorama', '^+opening1 ^apertura-panorama'],
  ['x, opening2, agenda-dia', '^+x opening2 ^agenda-dia'],
  ['x, deportes, agenda-dia', '^+x deportes agenda-dia'],
])('of %s, what goes on with an opening has no title', (boards, expected) => {
  expect(outline(boards, noAds)).toBe(expected)
})

test.each([
  ['economia, podcast', '^+economia podcast indicators'],
  ['economia, gente', '^+economia indicators gente'],
  ['gente', '^+gente'],
  ['emergencia2, x', '^+emergencia2 elections x'],
  ['x, y: Elecciones', '^+x y countdown'],
  ['x: Elecciones, y: Cuenta regresiva', '^+x y'],
  ['x: Elecciones, y: Boletines de elecciones', '^+x y'],
  ['maquillable: Elecciones, y', '^+maquillable y'],
  ['x: Elecciones, user-services: Countdown', '^+x countdown user-services'],
])('of %s, the blocks stand at their boards', (boards, expected) => {
  expect(outline(boards, noAds)).toBe(expected)
})

test('two boards of one name have different keys', () => {
  const keys = rowsOf('category: Cultura, category: Cultura', noAds).map(({ key }) => key)
  expect(new Set(keys).size).toBe(2)
})
