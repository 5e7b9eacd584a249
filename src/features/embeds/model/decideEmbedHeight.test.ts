import { expect, it } from 'vitest'
import { type BlockHeights, decideEmbedHeight } from './decideEmbedHeight'
import type { HeightReport } from './HeightReport'

const screen = 800
const report = (given: Partial<HeightReport>): HeightReport => ({
  height: 0,
  raw: 0,
  meaningful: 0,
  viewport: screen,
  quality: 'good',
  source: 'probe',
  ...given,
})

it.each<[string, Partial<HeightReport>, number, string]>([
  ['a single line', { height: 40, raw: 40, quality: 'fallback' }, 64, 'fallback'],
  ['a small table on a page as high as the screen', { height: 500, raw: 500, meaningful: 70 }, 78, 'compact'],
  ['nothing to see yet', { height: 30 }, 320, 'good'],
  ['measured too early', { height: 320, raw: 900, meaningful: 300 }, 900, 'raw-fallback'],
  ['endless', { height: 90_000, raw: 90_000, meaningful: 90_000 }, 60_000, 'good'],
])('%s', (_, given, height, label) => {
  expect(decideEmbedHeight(report(given), { viewport: screen })).toMatchObject({ height, label })
})

it.each<[string, Partial<HeightReport>, Partial<BlockHeights>, number | undefined]>([
  ['a leap without a reason waits', { viewport: 0 }, {}, undefined],
  ['a loaded page may leap', { viewport: 0, source: 'load' }, {}, 1200],
  ['so may one that says what it sees', {}, {}, 1200],
  ['said twice it counts', { viewport: 0 }, { reference: 1250, changedAt: 9_000 }, 1200],
  ['but not much later', { viewport: 0 }, { reference: 1250, changedAt: 5_000 }, undefined],
])('%s', (_, given, block, height) => {
  const sample = report({ height: 1200, ...given })
  const decision = decideEmbedHeight(sample, { viewport: screen, current: 400, ...block }, 10_000)
  expect(decision.height).toBe(height)
  expect(decision.pending).toBe(height === undefined ? 1200 : undefined)
})
