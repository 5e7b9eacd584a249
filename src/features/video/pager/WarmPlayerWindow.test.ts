import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { WarmPlayerWindow, type WindowSettings } from './WarmPlayerWindow'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

const defaults = { isPreloading: true, isDeferred: false, slotsBefore: 1, slotsAfter: 1, mountDelay: 300 }
const open = (settings: Partial<WindowSettings> = {}) =>
  new WarmPlayerWindow(() => ({ ...defaults, ...settings }), 'board_videos')
const live = (window: WarmPlayerWindow) =>
  [-3, -2, -1, 0, 1, 2, 3].filter((page) => window.slotOf(page) !== 'cold')

test('neighbours get their player after the current film, and never more than the window holds', () => {
  const window = open()
  vi.advanceTimersByTime(1000)
  expect(live(window)).toEqual([0])
  window.pageLoaded(0)
  vi.advanceTimersByTime(299)
  expect(live(window)).toEqual([0])
  vi.advanceTimersByTime(1)
  expect(live(window)).toEqual([-1, 0, 1])

  window.pageLoaded(1)
  window.changePage(1)
  expect(live(window)).toEqual([0, 1])
  vi.advanceTimersByTime(300)
  expect(live(window)).toEqual([0, 1, 2])
})

test('no player is made under a moving finger', () => {
  const window = open()
  window.pageLoaded(0)
  vi.advanceTimersByTime(280)
  window.noteMove()
  vi.advanceTimersByTime(100)
  window.noteMove()
  vi.advanceTimersByTime(149)
  expect(live(window)).toEqual([0])
  vi.advanceTimersByTime(1)
  expect(live(window)).toEqual([-1, 0, 1])
})

test('no player is made while another page lies over the films', () => {
  const window = open()
  const cover = window.open()
  window.pageLoaded(0)
  cover()
  vi.advanceTimersByTime(1000)
  expect(live(window)).toEqual([0])
  window.open()
  vi.advanceTimersByTime(300)
  expect(live(window)).toEqual([-1, 0, 1])
})

test('a reader in a hurry warms nothing on the way', () => {
  const window = open()
  window.pageLoaded(0)
  vi.advanceTimersByTime(200)
  window.changePage(1)
  vi.advanceTimersByTime(1000)
  expect(live(window)).toEqual([0, 1])
  window.changePage(3)
  expect(live(window)).toEqual([3])
})

test.each([
  ['no neighbours wanted', { slotsBefore: 0, slotsAfter: 0 }, [0], [0]],
  ['without preloading all that are drawn', { isPreloading: false }, [-3, -2, -1, 0, 1, 2, 3], undefined],
  ['without preloading, deferred', { isPreloading: false, isDeferred: true }, [0], [-3, -2, -1, 0, 1, 2, 3]],
])('%s', (_, settings, before, after) => {
  const window = open(settings)
  expect(live(window)).toEqual(before)
  window.pageLoaded(0)
  vi.advanceTimersByTime(1000)
  expect(live(window)).toEqual(after ?? before)
})

test.each([
  [{}, { before: 1, after: 1 }, true],
  [{ slotsBefore: 1, slotsAfter: 3 }, { before: 1, after: 3 }, true],
  // The next page is drawn all the same, but there are fewer players than pages.
  [{ slotsBefore: 0, slotsAfter: 2 }, { before: 1, after: 2 }, false],
  [{ isPreloading: false, slotsAfter: 3 }, { before: 1, after: 1 }, true],
])('%o: as many pages as the newsroom wants', (settings, reach, areKept) => {
  expect(open(settings)).toMatchObject({ reach, areKept })
})
