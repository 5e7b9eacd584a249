import { expect, test, vi } from 'vitest'
import { Connection } from '@/core/network/connection/Connection'
import { ApiException } from '@/core/network/failures/ApiException'
import type { BenefitListItem, BenefitPage } from '../data/Benefit'
import type { BenefitWish } from '../data/BenefitsRepository'
import { NothingTold } from '../data/knownData'
import { BenefitFiltersProvider, benefitCategories } from './BenefitFiltersProvider'
import { BenefitsProvider } from './BenefitsProvider'

const item = (benefitId: number) => ({ benefitId }) as BenefitListItem
const detail = { id: 7, title: 'Ajiaco' }

function club() {
  const waiting: [BenefitWish, (page: BenefitPage) => void][] = []
  const filters = new BenefitFiltersProvider()
  const repository = {
    listBenefits: vi.fn(
      (wish: BenefitWish) => new Promise<BenefitPage>((answer) => waiting.push([wish, answer])),
    ),
    getFeaturedBenefits: vi.fn(async (_category: number) => []),
    getHomeBanners: async () => Array.from({ length: 9 }, (_, index) => item(index)),
    getBenefitDetail: vi.fn(async () => detail as never),
    complete: async (items: readonly BenefitListItem[], _onFailure: (failure: unknown) => void) => [...items],
    keep: vi.fn(async () => true),
    drop: vi.fn(async () => {}),
    keptBenefit: async (id: number) => (id === 7 ? (detail as never) : undefined),
    keptBenefits: async () => [detail as never],
    forget: async () => {},
  }
  const connection = new Connection()
  const benefits = new BenefitsProvider(repository, filters, connection)
  return { benefits, connection, filters, repository, waiting }
}

test('a slow answer never shows the benefits of another kind', async () => {
  const { benefits, filters, waiting } = club()
  const food = benefits.visit()
  filters.selectCategory(benefitCategories[4]!)
  const travel = benefits.visit()
  waiting[1]![1]({ items: [item(5)], total: 1 })
  waiting[0]![1]({ items: [item(3)], total: 40 })
  await Promise.all([food, travel])
  expect(waiting.map(([wish]) => wish.categoryId)).toEqual([3, 5])
  expect(benefits.items).toEqual([item(5)])
})

test('the first page follows the kind that the reader has chosen on the map', async () => {
  const { benefits, filters, repository, waiting } = club()
  const visit = async () => {
    const visited = benefits.visit()
    waiting.at(-1)![1]({ items: [item(waiting.length)], total: 1 })
    await visited
  }
  await visit()
  filters.selectCategory(undefined)
  await visit()
  expect(waiting.map(([wish]) => wish.categoryId)).toEqual([3, undefined])
  // What the club features is always of one kind.
  expect(repository.getFeaturedBenefits.mock.calls.flat()).toEqual([3])
  expect(benefits.items).toEqual([item(2)])
})

test('who was on a page that there is no more begins anew', async () => {
  const { benefits, waiting } = club()
  const turned = benefits.selectPage(2)
  waiting[0]![1]({ items: [], total: 1 })
  await vi.waitFor(() => expect(waiting).toHaveLength(2))
  waiting[1]![1]({ items: [item(1)], total: 1 })
  await turned
  expect(benefits).toMatchObject({ page: 1, items: [item(1)] })
})

test('a benefit is offered to the end of its last day, and its name comes once the club can say it', async () => {
  vi.useFakeTimers({ now: new Date(2026, 4, 31, 23, 50) })
  const { benefits, connection, repository, waiting } = club()
  const lasting = { ...item(1), endDate: new Date(2026, 5, 30) }
  const ending = { ...item(2), endDate: new Date(2026, 4, 31) }
  const visited = benefits.visit()
  waiting[0]![1]({ items: [lasting, ending], total: 2 })
  await visited
  expect(benefits.items).toEqual([lasting, ending])
  vi.setSystemTime(new Date(2026, 5, 1, 0, 1))
  expect(benefits.items).toEqual([lasting])
  vi.useRealTimers()

  const named = repository.complete
  repository.complete = async (items, onFailure) => {
    onFailure(new ApiException('', { statusCode: 503 }))
    return items.map((each) => ({ ...each, title: 'Sin título' }))
  }
  benefits.banners.forget()
  await benefits.banners.ask()
  expect(benefits.banners.value?.[0]?.title).toBe('Sin título')
  repository.complete = named
  connection.noteCheck(true)
  await vi.waitFor(() => expect(benefits.banners.value?.[0]).toEqual(item(0)))
})

test('a search starts when the reader pauses, and with three letters', () => {
  vi.useFakeTimers()
  const { benefits, repository } = club()
  for (const text of ['ca', ' ca ', 'caf', 'café']) benefits.searchBenefits(text)
  vi.runAllTimers()
  expect(repository.listBenefits.mock.calls).toEqual([[{ size: 50, page: 0, keyword: 'café' }]])
  benefits.searchBenefits('cafés')
  benefits.searchBenefits('')
  vi.runAllTimers()
  expect(repository.listBenefits).toHaveBeenCalledTimes(1)
  vi.useRealTimers()
})

test('what was opened once is there until the club answers, and while it is ill; what it took away is not', async () => {
  const { benefits, repository } = club()
  const open = async (id: number) => {
    const benefit = benefits.openBenefit(id, () => 1)
    const asked = benefit.ask()
    await vi.waitFor(() => expect(benefit.value).toEqual(id === 7 ? detail : undefined))
    await asked
    return benefit
  }
  await open(7)
  expect(repository.keep).toHaveBeenCalledWith(detail)
  for (const failure of [
    new ApiException('', { kind: 'connection' }),
    new ApiException('', { statusCode: 500 }),
    new NothingTold('', { statusCode: 404 }),
  ]) {
    repository.getBenefitDetail.mockRejectedValue(failure)
    expect((await open(7)).value).toEqual(detail)
    expect((await open(8)).failure).toBeDefined()
  }
  expect(repository.drop).not.toHaveBeenCalled()
  repository.getBenefitDetail.mockRejectedValue(new ApiException('', { statusCode: 404 }))
  await open(7)
  expect(repository.drop).toHaveBeenCalledWith(7)
})

test('a benefit that arrives after its reader has signed out is kept for nobody', async () => {
  const { benefits, repository } = club()
  let tier: number | undefined = 1
  const asked = benefits.openBenefit(7, () => tier).ask()
  tier = undefined
  await asked
  expect(repository.keep).not.toHaveBeenCalled()
})

test('what could not be looked for is not said again while the same word is looked for anew', async () => {
  const { benefits, repository } = club()
  repository.listBenefits.mockRejectedValueOnce(new ApiException('', { kind: 'timeout' }))
  await benefits.search('ramen')
  expect(benefits.results.failure).toBeDefined()
  benefits.searchBenefits('')
  void benefits.search('ramen')
  expect([benefits.results.isLoading, benefits.results.failure]).toEqual([true, undefined])
})

test('what was found is there again for the same word, also when it could not be renewed meanwhile', async () => {
  const { benefits, repository } = club()
  repository.listBenefits.mockResolvedValueOnce({ items: [item(1)], total: 1 })
  await benefits.search('ramen')
  repository.listBenefits.mockRejectedValue(new ApiException('', { kind: 'connection' }))
  await benefits.results.ask()
  benefits.searchBenefits('')
  await benefits.search('ramen')
  expect(benefits.results.value).toEqual([item(1)])
})
