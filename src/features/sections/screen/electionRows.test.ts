import { expect, test } from 'vitest'
import type { Board } from '@/features/boards/model/Board'
import { newsList } from '../testArticles'
import { electionRows } from './electionRows'

/** "opening1: Elecciones" */
const boards = (...names: string[]) =>
  names.map((text): Board => {
    const [board = '', name = ''] = text.split(': ')
    return { board, name, articles: newsList(1, 1) }
  })

const layout = (some: Board[], news = 0) =>
  electionRows({
    path: 'politica/elecciones-colombia-2026',
    boards: some,
    news: newsList(1, news),
    isTravel: false,
    isTablet: false,
    ads: { footer: 'unit' },
  })
    .map((row) =>
      row.kind === 'board' ? row.board.board : row.kind === 'election' ? `<${row.piece.kind}>` : row.kind,
    )
    .join(' ')

test('the results of the night come first, what helps voters stands apart, and a countdown there is once', () => {
  const some = boards(
    'opening1: Elecciones',
    'free-html: Resultados free-html',
    'elecciones-2026: Elecciones 2026',
    'user-services: Todo lo que debes saber',
    'countdown: Cuenta regresiva',
    'category: Boletines',
  )
  expect(layout(some)).toBe(
    'free-html <countdown> <logo> opening1 <end> ad elecciones-2026 <newsletter> <guides> <questions>',
  )
})

test('nothing stands there twice, whatever the editors call it', () => {
  const some = boards('free-html: Elecciones Colombia en vivo', 'elecciones-2026: Elecciones Colombia 2026')
  expect(layout(some)).toBe('free-html <countdown> ad elecciones-2026 <newsletter> <questions>')
})

test('groups of guides keep their names, and a board that has a countdown elsewhere has none here', () => {
  const some = boards('a: Servicios al usuario en casa', 'b: Servicios al usuario en el puesto')
  const rows = electionRows({
    path: '',
    boards: some,
    news: [],
    isTravel: false,
    isTablet: false,
    ads: { footer: 'unit' },
  })
  const groups = rows.flatMap((row) =>
    row.kind === 'election' && row.piece.kind === 'guides' ? [row.piece.group] : [],
  )
  expect(groups).toEqual(some.map(({ name }) => name))
  expect(layout(boards('maquillable: Elecciones'))).toMatch(/^<countdown> <logo> maquillable <end>/)
})

test('the questions stand behind the first eight news', () => {
  expect(layout([], 10)).toBe(
    '<countdown> ad <newsletter> moreNews news news news news news news <questions> news news',
  )
})
