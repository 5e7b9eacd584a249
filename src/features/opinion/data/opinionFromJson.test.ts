import { expect, it, vi } from 'vitest'
import { readWhole } from '@/core/text/readEach'
import { opinionDataFromJson } from './opinionFromJson'

const piece = (id: number) => ({ id, type: 'opinion', title: `Columna ${id}`, url: `/opinion/${id}` })

it('reads the days in the order of their keys, and the cartoons', () => {
  const { days, caricatures } = opinionDataFromJson([
    {
      board: 'opinion',
      content: {
        '2': { name: 'Martes' },
        '10': { name: 'Otro', articles: [piece(1), 'damaged', piece(2)] },
        '3': null,
        '4': { articles: [piece(3)] },
        '5': [],
        '6': { name: 'Sábado', articles: null },
        '7': { name: 'Domingo', articles: { 0: piece(6), 2: piece(7) } },
      },
    },
    { board: 'opinion' },
    null,
    { board: 'caricaturas', name: 'Caricaturas', content: [piece(8)] },
    { board: 'caricaturas', name: 'Caricaturas', content: [piece(4)] },
    { board: 'caricaturas', content: false },
    { board: 'deportes', content: [piece(5)] },
  ])
  expect(days.map(({ name, articles }) => [name, articles.map(({ id }) => id)])).toEqual([
    ['Otro', [1, 2]],
    ['Martes', []],
    ['Sábado', []],
    ['Domingo', [6, 7]],
  ])
  expect(caricatures?.articles.map(({ id }) => id)).toEqual([4])
})

it('has nothing to report of days on which nobody writes', () => {
  const report = vi.fn()
  const content = { 1: null, 2: [], 3: { name: null }, 4: { name: 'Jueves', articles: null } }
  const { days } = readWhole(() => opinionDataFromJson([{ board: 'opinion', content }]), report)
  expect([days.length, report.mock.calls]).toEqual([1, []])
})

it('has nothing for an answer of another shape', () => {
  expect(opinionDataFromJson({ data: [] })).toEqual({ days: [], caricatures: undefined })
})
