import { expect, test } from 'vitest'
import { BenefitsRepository } from '../data/BenefitsRepository'
import { isForMember, tierOf } from '../frame/tiers'
import { pageNumbers } from './pageNumbers'
import { benefitSiteLabel, formatBenefitValidity, weekdaysIn } from './validity'

test.each([
  [1, 1, '1'],
  [2, 1, '1 2'],
  [10, 1, '1 2 3 gap 10'],
  [10, 4, '1 gap 3 4 5 gap 10'],
  [10, 7, '1 gap 6 7 8 gap 10'],
  [10, 8, '1 gap 8 9 10'],
])('of %i pages, at %i', (pages, current, expected) => {
  expect(pageNumbers(pages, current).join(' ')).toBe(expected)
})

test('days, dates and addresses are read as far as they make sense', () => {
  expect(weekdaysIn('1;3;x;9;').map(Number).join('')).toBe('1010000')
  expect(formatBenefitValidity(undefined, new Date(2026, 3, 30))).toMatch(
    /^Valido del {2}a 30 de abril de 2026 V/,
  )
  expect(formatBenefitValidity(undefined, undefined)).toMatch(/^Vigencia/)
  expect(['https://hilo.example/club', 'hilo', ''].map(benefitSiteLabel)).toEqual([
    'Visite hilo.example',
    '',
    '',
  ])
})

test('a benefit is for its kind of members and the higher ones', () => {
  expect([1, 2, 3].map((member) => isForMember(2, member))).toEqual([false, true, true])
  expect([isForMember(0, 1), isForMember(7, 1)]).toEqual([true, true])
  expect(tierOf(9).name).toBe('Socio Esencial')
})

test('a benefit that has ended is gone from the device, with its code', async () => {
  const texts = new Map<string, string>()
  const benefits = new BenefitsRepository({
    kept: {
      read: async (name: string) => texts.get(name),
      write: async (name: string, text: string) => !!texts.set(name, text),
      names: async () => [...texts.keys()],
      remove: async (name: string) => void texts.delete(name),
    },
  } as never)
  const now = new Date()
  const day = (offset: number) => new Date(now.getFullYear(), now.getMonth(), now.getDate() + offset)
  for (const [id, endDate] of [
    [1, day(-1)],
    [2, day(0)],
    [3, undefined],
  ] as const)
    await benefits.keep({ id, endDate, codigoDescuento: 'LUNA20' } as never)
  expect(await benefits.keptBenefit(1)).toBeUndefined()
  expect((await benefits.keptBenefits()).map(({ id }) => id).sort()).toEqual([2, 3])
  expect([...texts.keys()]).toEqual(['benefit-2', 'benefit-3'])
})

test('what an earlier version of the app has kept of a benefit can be shown', async () => {
  const texts: Record<string, string> = {
    'benefit-7': '{"id":7,"title":"Ajiaco","discount":20,"canal":null,"endDate":"2999-12-31T05:00:00.000Z"}',
    'benefit-8': '{"title":"Sin número"}',
    'benefit-9': 'null',
  }
  const kept = { names: async () => Object.keys(texts), read: async (name: string) => texts[name] }
  const benefits = await new BenefitsRepository({ kept } as never).keptBenefits()
  expect(benefits).toMatchObject([{ id: 7, title: 'Ajiaco', discount: '', canal: '', segmentId: 0 }])
  expect(benefits[0]!.endDate).toEqual(new Date('2999-12-31T05:00:00.000Z'))
})

test('a damaged benefit or branch costs only itself', async () => {
  const answer = (data: unknown) =>
    new BenefitsRepository({
      client: {
        get: async (_: string, decode: (json: unknown) => unknown) => decode({ data }),
        picture: String,
      },
      lifetimes: { of: () => 0 },
    } as never)
  const benefits = await answer({
    0: {
      benefitId: 1,
      title: 'Pan &amp; café',
      discount: 30,
      imageHome: { original: 'a.jpg' },
      fechafinal: '2026-12-31T23:59:59.997',
    },
    1: null,
    2: { title: 'Sin número' },
    3: { benefitId: 3, title: 'Segmento', segmentId: 'todos' },
    5: { benefitId: '2', imageHome: false, fechafinal: '0000-00-00', segmentId: '3' },
  }).getHomeBanners()
  expect(benefits).toMatchObject([
    {
      benefitId: 1,
      title: 'Pan & café',
      discount: '30',
      imageHome: 'a.jpg',
      endDate: new Date(2026, 11, 31, 23, 59, 59, 997),
    },
    { benefitId: 2, title: '', imageHome: '', endDate: undefined, segmentId: 3 },
  ])
  const branch = { idBeneficio: 1, nombreBeneficio: 'Café', latitud: '4.7', longitud: -74.1 }
  const here = { latitude: 4.7, longitude: -74.1 }
  const beyond = { ...branch, latitud: '95', longitud: 190 }
  const branches = await answer([branch, { ...branch, latitud: null }, beyond]).getNearbyBenefits(here)
  expect(branches).toMatchObject([here, { latitude: 85, longitude: -170 }])
})
