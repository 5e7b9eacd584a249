import { tellApp } from './callHandler'

/** What the page itself misses: pictures, scripts and styles. The first few tell the story, also where none of them comes. */
export default function tellMissing(most: number): void {
  let told = 0
  addEventListener(
    'error',
    ({ target }) => {
      const { src, href } = target as Partial<HTMLImageElement & HTMLLinkElement>
      const address = src || href
      if (typeof address !== 'string' || ++told > most) return
      // 0 where the server of the file doesn't want it to be known.
      const [file] = performance.getEntriesByName(address) as PerformanceResourceTiming[]
      tellApp('fileIsMissing', address, file?.responseStatus ?? 0)
    },
    true,
  )
}
