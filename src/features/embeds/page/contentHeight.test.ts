// @vitest-environment happy-dom
import { beforeEach, expect, test, vi } from 'vitest'

beforeEach(() => vi.resetModules())

/** What the words need. */
const words = 340

test.each([
  ['is as high as its words', () => words],
  ['fills its frame', (frame: number) => Math.max(words, frame)],
  ['fills its frame, besides its margins', (frame: number) => frame + 8],
  ['has no doctype, and fills its frame up to its margins', (frame: number) => Math.max(words, frame - 16)],
])('a body that %s comes to rest around its words', async (_, end) => {
  const { measureContent } = await import('./contentHeight')
  document.body.innerHTML = '<p>Palabras</p>'
  const boxOf = (bottom: () => number) => () => new DOMRect(0, 0, 300, bottom())
  document.body.getBoundingClientRect = boxOf(() => end(innerHeight))
  document.querySelector('p')!.getBoundingClientRect = boxOf(() => words)
  const whole = { get: () => Math.max(innerHeight, words, end(innerHeight)) }
  Object.defineProperty(document.documentElement, 'scrollHeight', { configurable: true, ...whole })
  for (const first of [200, 900]) {
    vi.stubGlobal('innerHeight', first)
    for (let step = 0; step < 4; step++) vi.stubGlobal('innerHeight', measureContent('').height)
    expect(innerHeight).toBe(measureContent('').height)
    expect(innerHeight - words).toBeLessThan(30)
  }
})
