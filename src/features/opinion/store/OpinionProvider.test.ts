import { expect, it, vi } from 'vitest'
import { articleFromJson } from '@/features/news/model/articleFromJson'
import { OpinionProvider } from './OpinionProvider'

const piece = (id: number) =>
  articleFromJson({ id, type: 'opinion', title: `Columna ${id}`, url: `/opinion/${id}` })
const day = (name: string, id: number) => ({ key: name, name, articles: [piece(id)] })
const week = (...names: string[]) => ({ days: names.map((name, index) => day(name, index + 1)) })
const wednesday = new Date(2026, 2, 11, 9)
const sunday = new Date(2026, 2, 8)
const monday = new Date(2026, 2, 9)

/** A newsroom that answers when the test says so. */
function slowNewsroom() {
  const waiting: { ask: string; answer: (value: unknown) => void; fail: () => void }[] = []
  const wait = (ask: string) =>
    new Promise<never>((resolve, reject) => {
      waiting.push({ ask, answer: resolve as never, fail: () => reject(new Error('Sin conexión')) })
    })
  const provider = new OpinionProvider(
    {
      getOpinionData: () => wait('week'),
      getOpinionArticlesByDate: (date) => wait(date.toDateString()),
    },
    () => wednesday,
  )
  return { provider, waiting }
}

const settled = () => new Promise((resolve) => setTimeout(resolve))
const shown = ({ currentArticles }: OpinionProvider) => currentArticles.map(({ id }) => id)

it.each([
  [['Lunes', 'Martes', 'Miércoles'], 'Miércoles'],
  [['Lunes', 'miércoles', 'Miercoles'], 'Lunes'],
  [[], ''],
])('opens the week %j on "%s"', async (names, label) => {
  const provider = new OpinionProvider(
    { getOpinionData: async () => week(...names), getOpinionArticlesByDate: vi.fn() },
    () => wednesday,
  )
  await provider.open()
  expect(provider.selectedLabel).toBe(label)
})

it('keeps the day that the reader chose while the week was loading anew', async () => {
  const { provider, waiting } = slowNewsroom()
  void provider.open()
  waiting[0]!.answer(week('Lunes', 'Martes', 'Miércoles'))
  await settled()
  void provider.reload()
  provider.selectDay(0)
  waiting[1]!.answer(week('Lunes', 'Martes', 'Miércoles'))
  await settled()
  expect([provider.selectedLabel, shown(provider), provider.isLoading]).toEqual(['Lunes', [1], false])
})

it('a day that comes before the chosen one does not take its place', async () => {
  let names = ['Martes', 'Miércoles', 'Jueves']
  const feeds = { getOpinionData: async () => week(...names), getOpinionArticlesByDate: vi.fn() }
  const provider = new OpinionProvider(feeds, () => wednesday)
  await provider.open()
  provider.selectDay(2)
  names = ['Lunes', ...names]
  await provider.reload()
  expect(provider.selectedLabel).toBe('Jueves')
})

it.each([
  ['nobody has chosen one', [], 'Jueves'],
  ['the reader is back at today', [0, 2], 'Jueves'],
  ['the reader has chosen one', [0], 'Lunes'],
])('after midnight the next day is shown where %s', async (_, choices, label) => {
  let now = wednesday
  const feeds = {
    getOpinionData: async () => week('Lunes', 'Martes', 'Miércoles', 'Jueves'),
    getOpinionArticlesByDate: vi.fn(),
  }
  const provider = new OpinionProvider(feeds, () => now)
  await provider.open()
  for (const day of choices) provider.selectDay(day)
  now = new Date(2026, 2, 12, 7)
  await provider.loadOpinionData()
  expect(provider.selectedLabel).toBe(label)
})

it.each([
  ['has read on waits until they look for another day', 300, 'Martes'],
  ['stands at the top is there at once', 0, 'Miércoles'],
])('a week that comes late after waking, where its reader %s', async (_, offset, label) => {
  const { provider, waiting } = slowNewsroom()
  void provider.open()
  waiting[0]!.answer(week('Martes'))
  await settled()
  provider.readTo(offset)
  void provider.loadOpinionData()
  vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 3000)
  waiting[1]!.answer(week('Martes', 'Miércoles'))
  await settled()
  expect([provider.selectedLabel, provider.isLoading]).toEqual([label, false])
  provider.toggleDayMenu()
  expect(provider.selectedLabel).toBe('Miércoles')
  vi.restoreAllMocks()
})

it.each<[string, (provider: OpinionProvider) => void, boolean, string]>([
  ['the reader has come from another page', () => {}, false, 'Miércoles'],
  ['the newsroom had to be asked twice', () => {}, true, 'Miércoles'],
  ['the reader has read on', (provider) => provider.readTo(300), false, 'Martes'],
  ['the reader has read on while the newsroom failed', (provider) => provider.readTo(300), true, 'Martes'],
])('a week that comes late where %s', async (_, read, fails, label) => {
  const { provider, waiting } = slowNewsroom()
  void provider.open()
  waiting[0]!.answer(week('Martes'))
  await settled()
  void provider.loadOpinionData(60_000)
  read(provider)
  if (fails) {
    waiting[1]!.fail()
    await settled()
    void provider.resume()
  }
  vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 8000)
  waiting.at(-1)!.answer(week('Martes', 'Miércoles'))
  await settled()
  expect([provider.selectedLabel, provider.failure]).toEqual([label, undefined])
  // At the very top, everybody wants what is new.
  provider.readTo(0)
  expect(provider.selectedLabel).toBe('Miércoles')
  vi.restoreAllMocks()
})

it.each([
  [0, 'Miércoles'],
  [300, 'Martes'],
])('after a short look elsewhere, whoever is %i points down finds "%s"', async (offset, label) => {
  const { provider, waiting } = slowNewsroom()
  void provider.open()
  waiting[0]!.answer(week('Martes'))
  await settled()
  provider.readTo(offset)
  vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 20 * 60_000)
  void provider.loadOpinionData(0)
  waiting[1]!.answer(week('Martes', 'Miércoles'))
  await settled()
  expect(provider.selectedLabel).toBe(label)
  vi.restoreAllMocks()
})

it('whoever opens the pages anew is in the middle of nothing, however late the week comes', async () => {
  const { provider, waiting } = slowNewsroom()
  void provider.open()
  waiting[0]!.answer(week('Martes'))
  await settled()
  provider.readTo(300)
  void provider.open(60_000)
  waiting[1]!.fail()
  await settled()
  vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 90_000)
  void provider.resume()
  waiting[2]!.answer(week('Martes', 'Miércoles'))
  await settled()
  expect(provider.selectedLabel).toBe('Miércoles')
  vi.restoreAllMocks()
})

it('a day on which nobody has written yet stays until something comes, however late', async () => {
  const { provider, waiting } = slowNewsroom()
  void provider.open()
  expect(provider.isLoading).toBe(true)
  waiting[0]!.answer({ days: [{ key: '3', name: 'Miércoles', articles: [] }] })
  await settled()
  void provider.loadOpinionData()
  expect([waiting.length, provider.isLoading]).toEqual([2, false])
  vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 3000)
  waiting[1]!.answer(week('Miércoles'))
  await settled()
  expect(shown(provider)).toEqual([1])
  vi.restoreAllMocks()
})

it('shows the date that was chosen last, whichever answer comes first', async () => {
  const { provider, waiting } = slowNewsroom()
  void provider.selectCustomDate(sunday)
  void provider.selectCustomDate(monday)
  waiting[1]!.answer([piece(9)])
  await settled()
  expect([provider.selectedLabel, shown(provider), provider.isLoading]).toEqual(['09/03/2026', [9], false])
  waiting[0]!.answer([piece(8)])
  await settled()
  expect(shown(provider)).toEqual([9])
})

it('leaves a weekday alone when the answer for a date comes late', async () => {
  const { provider, waiting } = slowNewsroom()
  void provider.open()
  waiting[0]!.answer(week('Lunes'))
  await settled()
  void provider.selectCustomDate(sunday)
  provider.selectDay(0)
  waiting[1]!.fail()
  await settled()
  expect([shown(provider), provider.failure, provider.isLoading]).toEqual([[1], undefined, false])
})

it('asks for the same date again after a failure', async () => {
  const { provider, waiting } = slowNewsroom()
  void provider.selectCustomDate(sunday)
  waiting[0]!.fail()
  await settled()
  expect([provider.failure, provider.isLoading]).toEqual([new Error('Sin conexión'), false])
  void provider.reload()
  expect([waiting.map(({ ask }) => ask), provider.isLoading]).toEqual([
    [sunday.toDateString(), sunday.toDateString()],
    true,
  ])
  waiting[1]!.answer([])
  await settled()
  expect([shown(provider), provider.failure]).toEqual([[], undefined])
})

it.each([
  ['could not be had', false],
  ['nobody had written on yet', true],
])('a date that %s is asked for again when the reader comes back', async (_, hasAnswer) => {
  const { provider, waiting } = slowNewsroom()
  void provider.selectCustomDate(sunday)
  if (hasAnswer) waiting[0]!.answer([])
  else waiting[0]!.fail()
  await settled()
  void provider.open()
  expect(waiting.map(({ ask }) => ask)).toEqual([sunday.toDateString(), sunday.toDateString(), 'week'])
  waiting[1]!.answer([piece(8)])
  await settled()
  expect([shown(provider), provider.failure]).toEqual([[8], undefined])
})

it('keeps the week when a reload fails', async () => {
  const { provider, waiting } = slowNewsroom()
  void provider.open()
  waiting[0]!.answer(week('Miércoles'))
  await settled()
  void provider.reload()
  waiting[1]!.fail()
  await settled()
  expect([shown(provider), provider.failure]).toEqual([[1], new Error('Sin conexión')])
})

it('changes nothing for a day that the week does not have', () => {
  const { provider } = slowNewsroom()
  provider.selectDay(-1)
  provider.selectDay(0)
  expect(provider.selectedDayIndex).toBe(-1)
})
