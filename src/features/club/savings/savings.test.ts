import { expect, test, vi } from 'vitest'
import { typeDocuments } from '../member/documents'
import { labelsOf } from './arcs'
import { ClubSavingsProvider } from './ClubSavingsProvider'
import {
  type ClubUsageSummary,
  emptySavingsIn,
  mostUsedAllies,
  mostUsedEntries,
  preciseShare,
  savingsEntries,
  usageSummaryFromReply,
} from './ClubUsageSummary'

const unused = { message: 'El cliente no ha realizado utilizaciones', cliente: { ahorroTotal: 0 } }

test.each([
  [404, 'Beneficiario INACTIVO', 0],
  [404, { message: 'Cliente no existe' }, 0],
  [404, unused, 0],
  [404, { ...unused, cliente: { ahorroTotal: 1500 } }, undefined],
  [404, { ...unused, categoriasPorcentaje: [] }, undefined],
  [500, 'cliente no existe', undefined],
])('status %i with %j', (status, json, total) => {
  expect(emptySavingsIn(status, json)?.totalSaving).toBe(total)
})

test('what is used and what is saved are ordered each in its own way', () => {
  const ally = (aliado: string, ahorro: number, cantidadUtilizaciones: number) => ({
    aliado,
    ahorro,
    cantidadUtilizaciones,
    categoria: 'Turismo',
    imagen: 'a.png',
  })
  const summary = usageSummaryFromReply(
    {
      cliente: { ahorroTotal: 900 },
      categoriasPorcentaje: [
        { categoriaId: 9, categoria: 'Otra', porcentaje: 30 },
        { categoriaId: 5, categoria: 'Turismo', porcentaje: 70 },
        { categoriaId: 1, categoria: 'Hogar', porcentaje: 0 },
      ],
      utilizacionesPorAliados: [ally('Hotel', 500, 0), ally('Café', 100, 9), ally('Cine', 300, 2)],
    },
    (path) => `https://club.example/${path}`,
  )
  expect(savingsEntries(summary).map((each) => each.ally)).toEqual(['Hotel', 'Cine', 'Café'])
  expect(mostUsedAllies(summary).map((each) => each.ally)).toEqual(['Café', 'Cine'])
  expect(mostUsedEntries(summary).map(({ color }) => color)).toEqual(['#FFDA3A', '#9E9E9E'])
  expect(summary.allies[0]?.imageUrl).toBe('https://club.example/a.png')
})

test('each period keeps its own savings, and campaigns that fail take none away', async () => {
  const answers: ((summary: ClubUsageSummary) => void)[] = []
  const ask = () => new Promise((resolve) => answers.push(resolve))
  const updateProfile = vi.fn()
  const savings = new ClubSavingsProvider({
    client: { ask, picture: String } as never,
    members: { document: { type: typeDocuments[1]!, number: '1' } },
    tags: { sendTags: () => Promise.reject(new Error('offline')) },
    analytics: { updateProfile },
  })
  const year = savings.loadSavings()
  const half = savings.setSavingsPeriod(true)
  const saved = (totalSaving: number) => ({
    totalSaving,
    allies: [],
    categories: [{ category: 'Turismo', percentage: 100, color: '' }],
  })
  answers[1]!(saved(6))
  answers[0]!(saved(12))
  await Promise.all([year, half])
  expect(savings.shown).toMatchObject({ value: { totalSaving: 6 }, isLoading: false })
  void savings.setSavingsPeriod(false)
  expect(savings.shown).toMatchObject({ value: { totalSaving: 12 }, isLoading: true })
  expect(updateProfile.mock.calls).toEqual([[{ Ahorro_6_Meses: 6 }], [{ Ahorro_12_Meses: 12 }]])
})

test('half a year that can’t be had leads back to the year, which stays', async () => {
  const failure = new Error('ill')
  const year = { totalSaving: 12, allies: [], categories: [] }
  const members = { document: { type: typeDocuments[1]!, number: '1' } }
  const savings = new ClubSavingsProvider({
    client: {
      ask: ({ body }: { body: { CantidadMeses: number } }) =>
        body.CantidadMeses === 12 ? Promise.resolve(year) : Promise.reject(failure),
      picture: String,
    } as never,
    members,
    tags: { sendTags: async () => {} },
    analytics: { updateProfile: () => {} },
  })
  await savings.loadSavings()
  // Touched twice while it was on its way, it is told once.
  const touches = [savings.setSavingsPeriod(true), savings.setSavingsPeriod(true)]
  expect(await Promise.allSettled(touches)).toMatchObject([{ reason: failure }, { status: 'fulfilled' }])
  expect([savings.isSixMonths, savings.shown.value]).toEqual([false, year])
  // By another document nothing is known of the year yet.
  members.document = { ...members.document, number: '2' }
  await expect(savings.setSavingsPeriod(true)).rejects.toBe(failure)
  await vi.waitFor(() => expect(savings.shown.value).toBe(year))
})

test('each piece of the ring says its share, and no two shares stand in each other', () => {
  expect([33.4, 35, 100 / 3].map(preciseShare)).toEqual(['33.4%', '35.0%', '33.33%'])
  const shares = [60, 30, 4, 2, 2, 1, 1].map((percentage) => ({ percentage }))
  for (const lineHeight of [16, 40]) {
    const labels = labelsOf(shares, lineHeight)
    expect(labels[0]!.isLeft).toBe(false)
    for (const side of [true, false]) {
      const heights = labels.filter(({ isLeft }) => isLeft === side).map(({ y }) => y)
      const sorted = heights.sort((one, other) => one - other)
      for (const [index, y] of sorted.slice(1).entries())
        expect(y - sorted[index]!).toBeGreaterThanOrEqual(lineHeight - 0.01)
    }
  }
  expect(labelsOf([{ percentage: 100 }], 16)[0]!.line).not.toContain('NaN')
})
