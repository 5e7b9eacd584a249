import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { EmbeddedHtmlController, type EmbedLimits } from './EmbeddedHtmlController'

const screen = 844
const report = (h: number, more = {}) => ({
  h,
  raw: h,
  meaningful: h - 8,
  vh: screen,
  quality: 'good',
  ...more,
})
const controllerOf = (limits: Partial<EmbedLimits> = {}) =>
  new EmbeddedHtmlController({ start: 760, ...limits }, () => screen)

beforeEach(() => {
  vi.useFakeTimers()
})
afterEach(() => {
  vi.useRealTimers()
})

it.each<[string, Partial<EmbedLimits>, unknown, number, boolean]>([
  ['nothing said', {}, undefined, 760, false],
  ['nonsense', {}, { h: 'alto' }, 760, false],
  ['a small piece', {}, report(180), 180, false],
  ['a whole page', {}, report(1500), 1500, false],
  ['a long one', {}, report(2500), 2200, true],
  ['a long infographic', { expandsToContent: true }, report(20_000), 20_000, false],
  ['a bare number, as text', {}, '700', 700, false],
  ['a low player', { start: 250, least: 180, collapsed: 900 }, report(120), 180, false],
  ['a high player', { start: 250, least: 180, collapsed: 900 }, report(2000), 900, true],
  ['a map', { most: 4000 }, report(5000), 2200, true],
])('%s', (_, limits, message, height, canExpand) => {
  const piece = controllerOf(limits)
  piece.applyHeightReport(message)
  expect(piece).toMatchObject({ height, canExpand })
})

it('opens a long piece, and folds it again once it has become short', () => {
  const piece = controllerOf()
  piece.applyHeightReport(report(2900))
  piece.expand()
  expect(piece).toMatchObject({ height: 2900, canExpand: false })
  piece.applyHeightReport(report(1800))
  expect(piece).toMatchObject({ height: 1800, isExpanded: false })
  // Its pictures are there again.
  piece.applyHeightReport(report(2900))
  expect(piece).toMatchObject({ height: 2900, canExpand: false })
})

it('takes a single odd report for a slip, and lets the reader open a piece that insists', () => {
  const piece = controllerOf()
  piece.applyHeightReport(report(600))
  piece.applyHeightReport(report(18_000))
  expect(piece).toMatchObject({ height: 600, canExpand: false })
  piece.applyHeightReport(report(18_010))
  expect(piece).toMatchObject({ height: 600, canExpand: true })
  piece.expand()
  expect(piece.height).toBe(18_010)
})

it.each([
  ['stands by', [], true],
  ['takes back', [report(640)], false],
])('an odd height that a page %s', (_, later, canExpand) => {
  const piece = controllerOf()
  for (const said of [report(600), report(18_000), ...later]) piece.applyHeightReport(said)
  piece.armHeightProbeFallback()
  vi.advanceTimersByTime(1_800)
  expect(piece.canExpand).toBe(canExpand)
})

it('shows all of an infographic that was low until its picture came', () => {
  const piece = controllerOf({ expandsToContent: true })
  piece.applyHeightReport(report(300))
  piece.applyHeightReport(report(4_000))
  vi.advanceTimersByTime(1_800)
  expect(piece.height).toBe(4_000)
})

it('offers to open a page that never says how high it is', () => {
  const piece = controllerOf()
  piece.resetMeasurement()
  piece.armHeightProbeFallback()
  vi.advanceTimersByTime(1_799)
  expect(piece.canExpand).toBe(false)
  vi.advanceTimersByTime(1)
  expect(piece.canExpand).toBe(true)
  piece.expand()
  expect(piece.height).toBeGreaterThan(screen)
})

it('holds a page that adds to itself for ever, but not one that the reader unfolds', () => {
  const grow = (source: string) => {
    const piece = controllerOf()
    for (let height = 400; height < 1400; height += 40 + (height % 7)) {
      piece.applyHeightReport(report(height, { source }))
      vi.advanceTimersByTime(2_000)
    }
    return piece
  }
  expect(grow('mutation')).toMatchObject({ isRestless: true, canExpand: true })
  expect(grow('mutation').height).toBeLessThan(700)
  expect(grow('touch')).toMatchObject({ isRestless: false, canExpand: false })
})

it('shows all of a page whose pictures come one after the other', () => {
  const piece = controllerOf()
  for (let height = 300; height <= 1_800; height += 250) {
    piece.applyHeightReport(report(height, { source: 'picture' }))
    vi.advanceTimersByTime(1_000)
  }
  expect(piece).toMatchObject({ height: 1_800, isRestless: false })
})

it('holds a page that draws its pictures anew every few seconds, and is low until they have come', () => {
  const piece = controllerOf()
  piece.applyHeightReport(report(600))
  for (let times = 0; times < 10; times++) {
    piece.applyHeightReport(report(300, { source: 'mutation' }))
    vi.advanceTimersByTime(1_000)
    piece.applyHeightReport(report(600, { source: 'picture' }))
    vi.advanceTimersByTime(4_000)
  }
  expect(piece.isRestless).toBe(true)
})

it('gives a page that was long in coming its time to come to rest', () => {
  const piece = controllerOf()
  vi.advanceTimersByTime(10_000)
  for (const height of [300, 500, 720, 1_000, 1_250]) piece.applyHeightReport(report(height))
  expect(piece).toMatchObject({ height: 1_250, isRestless: false })
})

it('holds a page that always wants to be a little higher than its frame', () => {
  const piece = controllerOf()
  piece.applyHeightReport(report(500))
  for (let times = 0; times < 50; times++) piece.applyHeightReport(report(piece.height + 30))
  expect(piece).toMatchObject({ height: 500, isRestless: true })
})

it('gives a touch to the part of the page that can still scroll', () => {
  const piece = controllerOf()
  piece.applyHeightReport(report(700))
  const table = {
    left: 0,
    top: 100,
    right: 700,
    bottom: 600,
    scrollTop: 0,
    scrollHeight: 900,
    clientHeight: 500,
  }
  piece.setElectionRegions({ active: true, regions: [table], vw: 700, vh: 1400 })
  // The page is drawn at half its size.
  expect(piece.decideGesture({ x: 10, y: 100 }, 350)).toBe(true)
  expect(piece.decideGesture({ x: 10, y: 100 }, 350, 12)).toBe(false)
  expect(piece.decideGesture({ x: 10, y: 400 }, 350)).toBe(false)
  piece.lockWebGesture()
  expect(piece.decideGesture({ x: 10, y: 400 }, 350)).toBe(true)
  vi.advanceTimersByTime(2_200)
  expect(piece.gestureLockedByWeb).toBe(false)
})
