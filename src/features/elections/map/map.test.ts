import { expect, test, vi } from 'vitest'
import { Connection } from '@/core/network/connection/Connection'
import { placeOf } from '@/ui/map/camera'
import { builtInRoster } from '../data/builtInRoster'
import type { DepartmentResults, ElectionResults } from '../model/ElectionResults'
import { placeOf as rankOf } from '../model/figures'
import { FollowedResults } from '../store/FollowedResults'
import { areasOf } from './areas'
import { cardCamera, chooserHeight, countryCamera, detailCamera, limitsOf } from './cameras'
import { ElectionMap } from './ElectionMap'
import { leaderIn, shortName } from './leaders'
import { findDepartmentUnder } from './shapes/findDepartmentUnder'
import { loadDepartmentShapes } from './shapes/loadDepartmentShapes'

const candidates = builtInRoster().candidates
const [ana, bruno, carla] = candidates

function told(code: string, ...votes: number[]): DepartmentResults {
  const candidateVotes = votes.map((count, index) => ({
    candidate: candidates[index]!,
    votes: count,
    percent: count,
  }))
  return { code, bulletinNumber: 1, lastUpdate: '', tablesReportedPercent: 10, votes: 100, candidateVotes }
}

const bulletin = (bulletinNumber: number, ...departments: DepartmentResults[]): ElectionResults => ({
  bulletinNumber,
  tablesReportedPercent: 10,
  totalVotes: 100,
  lastUpdate: '',
  candidates: [{ ...ana!, votes: 60 }, { ...bruno!, votes: 40 }, carla!],
  departments,
})

test.each([
  ['the one with more votes', [10, 20], bruno],
  ['nobody in a tie', [20, 20, 5], undefined],
  ['nobody before the first vote', [0, 0], undefined],
  ['who stands alone', [3], ana],
])('%s leads', (_, votes, leader) => {
  expect(leaderIn(told('05', ...votes))?.candidate).toBe(leader)
})

test('who has as many votes has the same place', () => {
  const department = told('05', 50, 50, 20)
  expect(department.candidateVotes.map((votes) => rankOf(votes, department))).toEqual([1, 1, 3])
})

test('candidates are called as people call them', () => {
  expect(
    ['María del Rosario Villamar de los Ríos', 'Ana Ruiz', 'Celio Guarnizo Amado'].map(shortName),
  ).toEqual(['Villamar', 'Ruiz', 'Guarnizo'])
})

const usual = bulletin(1, told('05', 60, 40), told('11', 40, 60), told('97', 50, 50))

interface Visit {
  at?: { latitude: number; longitude: number }
  /** What the newsroom has told before. */
  first?: ElectionResults | null
}

async function visit({ at, first = usual }: Visit = {}) {
  let last: ElectionResults | undefined
  const followed = new FollowedResults({
    fetch: async () => {
      if (!last) throw new Error('lost')
      return { told: [last], places: [] }
    },
    lifecycle: { isInForeground: true, subscribe: () => () => {} },
    connection: new Connection(),
  })
  const publish = async (results: ElectionResults | undefined) => {
    last = results
    await followed.refresh()
  }
  if (first) await publish(first)
  const position = {
    permission: async () => 'askable' as const,
    ask: async () => 'granted' as const,
    isServiceOn: async () => true,
    current: vi.fn(async () => at ?? Promise.reject(new Error('late'))),
    lastKnown: async () => undefined,
    placeOf: async () => undefined,
  }
  const logEvent = vi.fn()
  const tellReader = vi.fn()
  const preferences = {
    ensureInitialized: async () => {},
    getText: () => undefined,
    setText: async () => true,
    remove: async () => {},
  }
  const map = new ElectionMap({
    followed,
    position: { position, preferences, config: { getClampedInt: () => 30 } },
    logEvent,
    tellReader,
    explainsColours: true,
  })
  await map.load()
  const close = map.open()
  const findMe = async (answer: boolean) => {
    const done = map.findMe()
    await vi.waitFor(() => expect(map.question.question).toBe('softPrompt'))
    map.question.answer(answer)
    await done
  }
  return { map, publish, close, logEvent, tellReader, findMe, position }
}

test('with a filter only the departments of its candidate can be chosen, except from one to the next', async () => {
  const { map, publish, logEvent } = await visit()
  const colors = { ground: '', quiet: 'quiet', tied: 'tied', border: '', selectedBorder: '' }
  const fillOf = (code: string) => areasOf(map, colors).find(({ id }) => id === code)?.fill
  map.select('11', 'Mapa')
  expect(logEvent).toHaveBeenCalledWith('elections_vote_department', {
    election_department_name: 'Bogotá',
    election_origin_action: 'Mapa',
    event_origin: 'app',
  })
  map.openDetail()
  map.filterBy(ana!)
  expect(map).toMatchObject({ selectedCode: undefined, isDetail: false, notice: undefined })
  map.select('11')
  map.select('97')
  expect(map.selectedCode).toBeUndefined()
  map.select('05')
  expect(map.selectedCode).toBe('05')
  expect([fillOf('05'), fillOf('11')]).toEqual([ana!.color, 'quiet'])
  map.openDetail()
  map.select('11', 'Interior Mapa')
  expect(map).toMatchObject({ selectedCode: '11', isDetail: true })
  expect([fillOf('05'), fillOf('11')]).toEqual(['quiet', bruno!.color])
  map.filterBy(carla!)
  expect(map.notice).toBe('notLeading')
  map.filterBy(bruno!)
  expect(map.notice).toBeUndefined()
  await publish({ ...bulletin(2, told('05', 60)), candidates: [ana!] })
  expect(map.filter).toBeUndefined()
})

test('a new bulletin changes what is open, and says so once there are votes', async () => {
  const { map, publish, close } = await visit()
  map.select('05')
  await publish(bulletin(1, told('05', 61, 40)))
  expect(map.hasNewBulletin).toBe(false)
  await publish(bulletin(2, told('05', 70, 90)))
  expect(map.hasNewBulletin).toBe(true)
  expect(map).toMatchObject({
    selectedCode: '05',
    selectedResults: { candidateVotes: [{ votes: 70 }, { votes: 90 }] },
  })
  map.closeBulletinNotice()
  // Some tell the country alone.
  await publish(bulletin(3))
  expect(map.hasNewBulletin).toBe(true)
  close()
})

test('a department without figures says why: five things, five words', async () => {
  const { map, publish, close } = await visit({ first: null })
  const silence = () => map.silenceIn('08')
  expect(silence()).toBe('loading')
  await vi.waitFor(() => expect(silence()).toBe('failed'))
  const answer = publish({ ...bulletin(1), candidates: [ana!] })
  expect(silence()).toBe('failed')
  await answer
  expect(silence()).toBe('uncounted')
  await publish(usual)
  expect(silence()).toBe('missing')
  await publish(bulletin(2, told('08', 1)))
  expect(silence()).toBeUndefined()
  close()
})

test('the reader is found on the islands, at home for the capital abroad, and told when nobody knows', async () => {
  const islander = await visit({ at: { latitude: 12.58, longitude: -81.7 } })
  await islander.findMe(true)
  expect(islander.map).toMatchObject({ ownCode: '88', selectedCode: '88' })
  islander.map.filterBy(ana!)
  await islander.map.findMe()
  expect(islander.tellReader).toHaveBeenCalledExactlyOnceWith(expect.not.stringMatching(/San Andrés|Ana/))
  const traveller = await visit({ at: { latitude: 40.4, longitude: -3.7 } })
  await traveller.findMe(true)
  expect(traveller.map.selectedCode).toBe('11')
  const impatient = await visit({ at: { latitude: 40.4, longitude: -3.7 } })
  impatient.position.current.mockImplementation(async () => {
    impatient.map.select('05', 'Mapa')
    return { latitude: 40.4, longitude: -3.7 }
  })
  await impatient.findMe(true)
  expect(impatient.map).toMatchObject({ ownCode: '11', selectedCode: '05' })
  const lost = await visit()
  await lost.findMe(true)
  // The strip still offers to look for them.
  expect(lost.map).toMatchObject({ selectedCode: undefined, isPlaceShared: true, isFindingReader: false })
  expect(lost.tellReader).toHaveBeenCalledOnce()
  const silent = await visit()
  await silent.findMe(false)
  expect(silent.position.current).not.toHaveBeenCalled()
  expect(silent.map.isPlaceShared).toBe(false)
})

test('where another candidate leads the reader is found, counted once and told why nothing opens', async () => {
  const { map, findMe, logEvent, tellReader } = await visit({ at: { latitude: 4.6, longitude: -74.08 } })
  map.filterBy(ana!)
  await findMe(true)
  await map.findMe()
  expect(map.selectedCode).toBeUndefined()
  expect(logEvent.mock.calls.filter(([name]) => name === 'elections_map_location')).toEqual([
    ['elections_map_location', { election_department: 'Bogotá', event_origin: 'app' }],
  ])
  expect(tellReader).toHaveBeenCalledTimes(2)
})

const covered = { left: 0, top: chooserHeight, right: 0, bottom: 0 }

test.each([
  ['phone', 390, 690, 300],
  ['small phone', 360, 480, 300],
  ['large letters', 390, 600, 470],
  ['sideways', 844, 282, 150],
  ['tablet', 834, 960, 300],
])('on a %s every card is whole and points at its department', async (_, width, height, card) => {
  const size = { width, height }
  const limits = limitsOf(countryCamera(size, covered), true)
  for (const shape of await loadDepartmentShapes()) {
    const camera = cardCamera(shape, size, covered, card)
    const { x, y } = placeOf(shape.anchor, camera, size)
    expect([shape.name, x]).toEqual([shape.name, expect.closeTo(width / 2, 3)])
    expect(y - card).toBeGreaterThanOrEqual(covered.top)
    expect(y).toBeLessThan(height)
    // The map doesn't stop on the way there.
    const { southWest, northEast } = limits.bounds!
    expect(camera.centre.latitude).toBeGreaterThan(southWest.latitude)
    expect(camera.centre.latitude).toBeLessThan(northEast.latitude)
    expect(camera.zoom).toBeGreaterThanOrEqual(limits.minZoom)
    const beside = { ...covered, bottom: height * 0.6 }
    const detail = detailCamera(shape, size, beside)
    const [low, high] = [shape.bounds.southWest, shape.bounds.northEast].map((at) =>
      placeOf(at, detail, size),
    )
    expect(low!.y).toBeLessThan(height * 0.4)
    expect(high!.y).toBeGreaterThan(covered.top)
  }
})

test.each([
  ['phone', 390, 690],
  ['phone with bars of its own', 390, 600],
  ['small phone', 360, 480],
  ['tablet', 834, 960],
])('on a %s the buttons in the corner cover nothing of the country', async (_, width, height) => {
  const size = { width, height }
  const shapes = await loadDepartmentShapes()
  for (const bottom of [30, height / 3]) {
    const camera = countryCamera(size, { ...covered, bottom })
    const spots = shapes
      .flatMap(({ polygons }) => polygons.flatMap(({ outerRing }) => outerRing))
      .map((at) => placeOf(at, camera, size))
    const isCovered = spots.some(({ x, y }) => x > width - 60 && y > height - 260)
    expect(isCovered).toBe(false)
    const [lowest, leftmost] = [Math.max(...spots.map(({ y }) => y)), Math.min(...spots.map(({ x }) => x))]
    expect(lowest).toBeLessThan(height - bottom)
    expect(leftmost).toBeGreaterThan(0)
    expect(Math.max(...spots.map(({ x }) => x)) - leftmost).toBeGreaterThan(width / 2.4)
  }
})

test('a finger finds every department on the map of the country, also the smallest', async () => {
  const size = { width: 390, height: 690 }
  const shapes = await loadDepartmentShapes()
  const { zoom } = countryCamera(size, covered)
  for (const shape of shapes) expect(findDepartmentUnder(shape.anchor, zoom, shapes)?.name).toBe(shape.name)
  const inTheSea = { latitude: 10.7, longitude: -77.5 }
  expect(findDepartmentUnder(inTheSea, zoom, shapes)?.name).toBe('San Andrés')
  expect(findDepartmentUnder({ latitude: 6, longitude: -79.1 }, zoom, shapes)).toBeUndefined()
})
