import { expect, it, vi } from 'vitest'
import { MediaPrefetcher } from './MediaPrefetcher'

it('loads the pictures around the reader, each once, and tries again where there was none', () => {
  const items = [
    { id: 1, image: 'a' },
    { id: 2, image: '' },
    { id: 3, image: 'c' },
    { id: 4, image: 'd' },
  ]
  const prefetch = vi.fn(async () => {})
  const media = new MediaPrefetcher(() => items, prefetch)
  media.prefetchAround(0)
  media.prefetchAround(1)
  items[1] = { id: 2, image: 'b' }
  media.prefetchAround(1)
  expect(prefetch.mock.calls).toEqual([['a'], ['c'], ['b']])
})
