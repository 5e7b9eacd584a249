import { describe, expect, it, vi } from 'vitest'
import { AppImageCacheManager } from './AppImageCacheManager'
import { imageDiagnosticsContext } from './imageDiagnosticsContext'
import { MediaPrefetcher } from './MediaPrefetcher'

const picture = 'https://x.example/uploads/a.jpg'

function manager() {
  const cache = {
    download: vi.fn(async (url: string) => ({ status: 200, finalUrl: url })),
    empty: vi.fn(async () => {}),
  }
  const reporter = { recordError: vi.fn(async () => {}), logEventWithFields: vi.fn() }
  return { cache, reporter, pictures: new AppImageCacheManager(cache, reporter) }
}

describe('AppImageCacheManager', () => {
  it.each([
    {
      status: 200,
      finalUrl: 'https://x.example/img/SIN-FOTO.png',
      failure: { status: 404, message: 'Fallback content' },
    },
    { status: 500, finalUrl: picture, failure: { status: 500, message: 'HTTP error' } },
    { status: 302, finalUrl: picture, failure: { status: 302, message: 'HTTP error' } },
  ])('refuses status $status from $finalUrl', async ({ failure, ...answer }) => {
    const { cache, pictures } = manager()
    cache.download.mockResolvedValue(answer)
    await expect(pictures.download(picture)).rejects.toMatchObject(failure)
    expect(await pictures.prefetch(picture)).toBe(false)
  })

  it.each([200, 304])('takes status %i for a picture', async (status) => {
    const { cache, pictures } = manager()
    cache.download.mockResolvedValue({ status, finalUrl: picture })
    expect(await pictures.prefetch(picture)).toBe(true)
  })

  it('downloads ten at once, each only once', async () => {
    const { cache, pictures } = manager()
    const finish: (() => void)[] = []
    cache.download.mockImplementation(async (finalUrl) => {
      await new Promise<void>((resolve) => finish.push(resolve))
      return { status: 200, finalUrl }
    })
    const urls = Array.from({ length: 12 }, (_, index) => `${picture}?${index}`)
    const all = Promise.all([...urls, ...urls].map((url) => pictures.prefetch(url)))
    expect(cache.download).toHaveBeenCalledTimes(10)
    while (finish.length > 0) {
      finish.shift()?.()
      await new Promise((resolve) => setTimeout(resolve))
    }
    expect(await all).toHaveLength(24)
    expect(cache.download).toHaveBeenCalledTimes(12)
  })

  it.each([
    { fullTimes: 1, arrives: true, severities: ['P4'] },
    { fullTimes: 2, arrives: false, severities: ['P4', 'P3'] },
  ])(
    'empties a store that was full $fullTimes times and tries once more',
    async ({ fullTimes, arrives, severities }) => {
      const { cache, reporter, pictures } = manager()
      for (let time = 0; time < fullTimes; time++) {
        cache.download.mockRejectedValueOnce(new Error('SQLite: Database or disk is full'))
      }
      expect(await pictures.prefetch(picture)).toBe(arrives)
      expect(cache.empty).toHaveBeenCalledOnce()
      const reports = reporter.recordError.mock.calls as unknown as [Error, { severity: string }][]
      expect(reports.map(([, { severity }]) => severity)).toEqual(severities)
    },
  )
})

it.each([
  ['https://X.example/a/b.JPG?c=d.png', 'x.example', 'jpg'],
  ['https://x.example/a', 'x.example', 'unknown'],
  ['', 'invalid', 'unknown'],
])('a report about "%s" names %s and %s', (url, image_host, image_ext) => {
  expect(imageDiagnosticsContext(url)).toMatchObject({ image_host, image_ext })
})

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
