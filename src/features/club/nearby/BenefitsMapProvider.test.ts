import { autorun } from 'mobx'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { Connection } from '@/core/network/connection/Connection'
import { ApiException } from '@/core/network/failures/ApiException'
import type { Coordinates, FormerPlace, PositionPermission } from '@/platform/position/Position'
import { BenefitsMapProvider, cityCentre } from './BenefitsMapProvider'
import { distanceBetween, type NearbyBenefit } from './NearbyBenefit'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

const home = { latitude: 4.65, longitude: -74.06 }
const north = ({ latitude, longitude }: Coordinates, metres: number) => ({
  latitude: latitude + metres / 111_320,
  longitude,
})

function phone(permission: PositionPermission) {
  const connection = new Connection()
  const device = {
    permission,
    isOn: true,
    place: home as Coordinates,
    isExact: true,
    isFound: true,
    remembered: undefined as FormerPlace | undefined,
    failure: undefined as unknown,
    answer: undefined as Promise<PositionPermission> | undefined,
  }
  const asked: Coordinates[] = []
  const lastFound = {}
  const repository = {
    getNearbyBenefits: async (centre: Coordinates) => {
      asked.push(centre)
      if (device.failure) throw device.failure
      return [300, 100].map((metres) => ({ ...north(centre, metres), benefitId: metres }) as NearbyBenefit)
    },
  }
  const open = () =>
    new BenefitsMapProvider({
      lastFound,
      connection,
      repository,
      position: {
        position: {
          permission: async () => device.permission,
          ask: async () => device.answer ?? device.permission,
          isServiceOn: async () => device.isOn,
          current: async (_: number, options?: { isExact: boolean }) => {
            if (!device.isFound || (options?.isExact && !device.isExact))
              throw new Error('No position in time')
            return device.place
          },
          lastKnown: async () => device.remembered,
          placeOf: async () => undefined,
        },
        preferences: {
          ensureInitialized: async () => {},
          getText: () => undefined,
          setText: async () => true,
          remove: async () => {},
        },
        config: { getClampedInt: () => 30 },
      } as never,
    })
  return { device, asked, connection, map: open(), open, repository }
}

test('a visit finds the reader once, unless they wish it anew; the nearest benefit comes first', async () => {
  const { device, asked, map } = phone('granted')
  await map.locate()
  expect(map.found.value?.map(({ benefitId }) => benefitId)).toEqual([100, 300])
  map.select(1)
  device.place = north(home, 400)
  device.isExact = false
  await map.locate()
  expect([map.reader, map.index]).toEqual([home, 1])
  await map.locate({ isWished: true })
  expect([map.reader, asked.at(-1), map.index]).toEqual([device.place, device.place, 0])
})

test('a map begins where the one before has found its reader', async () => {
  const { asked, map, open } = phone('granted')
  await map.glance()
  map.close()
  const next = open()
  expect(next.reader).toEqual(home)
  await next.found.ask()
  expect(asked.at(-1)).toEqual(home)
})

test('where the reader was a while ago is where a map begins, and no longer where they are', async () => {
  const { asked, device, map, open } = phone('granted')
  await map.locate()
  device.isFound = false
  const soon = open()
  await soon.locate()
  expect([soon.trouble, soon.reader]).toEqual([undefined, home])
  vi.advanceTimersByTime(11 * 60_000)
  const later = open()
  expect([later.reader, later.start]).toEqual([undefined, home])
  for (const each of [later, map]) {
    await each.locate()
    expect([each.trouble, each.reader, asked.at(-1)]).toEqual(['lost', undefined, home])
  }
  // Found again around the corner they go on with the same map.
  later.select(1)
  const said: unknown[] = []
  const stop = autorun(() => said.push(later.trouble))
  await later.locate()
  device.isFound = true
  device.place = north(home, 20)
  await later.locate()
  stop()
  expect(said).toEqual(['lost', undefined])
  expect([later.trouble, later.reader, later.index, asked.at(-1)]).toEqual([undefined, home, 1, home])
  device.isFound = false
  device.remembered = { ...north(home, 900), at: Date.now() - 11 * 60_000 }
  await later.locate({ isWished: true })
  expect([later.trouble, later.reader, later.start]).toEqual(['lost', undefined, north(home, 900)])
  device.isOn = false
  const hidden = open()
  await hidden.locate()
  expect([hidden.trouble, hidden.reader, hidden.start]).toEqual(['off', undefined, later.start])
})

test('the next morning a map finds its reader anew, and shows nothing of yesterday', async () => {
  vi.setSystemTime(new Date(2026, 4, 31, 20))
  const { device, asked, map } = phone('granted')
  await map.locate()
  device.place = north(home, 400)
  device.failure = new ApiException('', { statusCode: 503 })
  vi.setSystemTime(new Date(2026, 5, 1, 7))
  await map.locate()
  expect([map.reader, asked.at(-1), map.found.value]).toEqual([device.place, device.place, undefined])
})

test('a picture of the map asks nobody anything', async () => {
  const { device, asked, map } = phone('askable')
  await map.glance()
  expect([map.question.question, asked]).toEqual([undefined, []])
  device.permission = 'granted'
  await map.glance()
  expect([map.reader, asked]).toEqual([home, [home]])
})

test('a picture of the map that the club was away for gets its places by itself', async () => {
  const { connection, device, map } = phone('granted')
  device.failure = new ApiException('', { statusCode: 503 })
  await map.glance()
  device.failure = undefined
  connection.noteCheck(true)
  await vi.waitFor(() => expect(map.found.value).toHaveLength(2))
})

test('who hides where they are sees the city, and why; so does who has switched the search off', async () => {
  const { device, asked, map } = phone('askable')
  const visit = map.locate()
  await vi.waitFor(() => expect(map.question.question).toBe('softPrompt'))
  map.question.answer(false)
  await visit
  expect([map.trouble, map.reader, asked]).toEqual(['refused', undefined, [cityCentre]])
  device.permission = 'granted'
  device.isOn = false
  await map.locate()
  expect(map.trouble).toBe('off')
})

test('why nobody is found stays said while the phone is asked once more, so that nothing moves', async () => {
  const { device, map } = phone('askable')
  const visit = async () => {
    const visited = map.locate()
    await vi.waitFor(() => expect(map.question.question).toBe('softPrompt'))
    map.question.answer(false)
    await visited
  }
  await visit()
  const said: unknown[] = []
  autorun(() => said.push(map.trouble))
  await visit()
  device.permission = 'granted'
  await map.locate()
  expect(said).toEqual(['refused', undefined])
})

test('whoever leaves the question unanswered sees the city meanwhile, and after its time limit', async () => {
  const { device, asked, map } = phone('askable')
  const visit = map.locate()
  await vi.waitFor(() => expect(map.question.question).toBe('softPrompt'))
  let giveUp = (_: Error) => {}
  device.answer = new Promise((_, reject) => {
    giveUp = reject
  })
  map.question.answer(true)
  await vi.advanceTimersByTimeAsync(2000)
  expect([asked, map.isLocating]).toEqual([[cityCentre], true])
  giveUp(new Error('No answer in time'))
  await visit
  expect([map.trouble, map.isLocating]).toEqual(['refused', false])
})

test('only who moves the map far enough, and rests, asks the club again', async () => {
  const { asked, map } = phone('granted')
  await map.locate()
  map.lookAround(north(home, 40))
  await vi.advanceTimersByTimeAsync(1000)
  map.lookAround(north(home, 200))
  await vi.advanceTimersByTimeAsync(500)
  map.lookAround(north(home, 400))
  await vi.advanceTimersByTimeAsync(1000)
  map.lookAround(north(home, 800))
  await vi.advanceTimersByTimeAsync(500)
  map.lookAround(north(home, 410))
  await vi.advanceTimersByTimeAsync(1000)
  expect(asked.map((centre) => Math.round(distanceBetween(centre, home)))).toEqual([0, 400])
})

test('who chooses another kind before the map has settled sees it where they are', async () => {
  const { asked, map } = phone('granted')
  await map.locate()
  map.lookAround(north(home, 400))
  await map.selectCategory(undefined)
  await vi.advanceTimersByTimeAsync(1000)
  expect(asked.map((centre) => Math.round(distanceBetween(centre, home)))).toEqual([0, 400])
})

test('who looks at a benefit, and then for another kind, is shown what is around it', async () => {
  const { asked, map } = phone('granted')
  await map.locate()
  map.select(1)
  await map.selectCategory(undefined)
  expect(asked.map((centre) => Math.round(distanceBetween(centre, home)))).toEqual([0, 300])
})

test('who wishes for another kind is led to the nearest of it, unless they have moved the map on', async () => {
  const { map } = phone('granted')
  await map.locate()
  await map.selectCategory(undefined)
  expect([map.leadsToKind(), map.leadsToKind()]).toEqual([true, false])
  void map.selectCategory(undefined)
  map.lookAround(north(home, 400))
  await vi.advanceTimersByTimeAsync(1000)
  expect(map.leadsToKind()).toBe(false)
})

test('a branch that the reader has chosen stays before them when the map moves on', async () => {
  const { map, repository } = phone('granted')
  const branches = [100, 300].map((metres) => ({ ...north(home, metres), benefitId: 7 }) as NearbyBenefit)
  repository.getNearbyBenefits = async () => branches.map((each) => ({ ...each }))
  await map.locate()
  map.select(1)
  map.lookAround(north(home, 200))
  await vi.advanceTimersByTimeAsync(1000)
  expect(map.index).toBe(1)
})
