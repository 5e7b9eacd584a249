/** The browser notes a few hundred requests and then no more. What matters of them is kept here. */
const redirected = new Set<string>()

const isRedirected = (request: PerformanceEntry | undefined) =>
  request !== undefined && (request as PerformanceResourceTiming).redirectStart > 0

globalThis.performance?.addEventListener?.('resourcetimingbufferfull', () => {
  for (const request of performance.getEntriesByType('resource'))
    if (isRedirected(request)) redirected.add(request.name)
  performance.clearResourceTimings()
})

/** For a picture that was lost in resizing our site sends the reader to its grey stand-in. */
export function wasLedElsewhere({ currentSrc }: HTMLImageElement): boolean {
  return (
    redirected.has(currentSrc) || isRedirected(performance.getEntriesByName(currentSrc, 'resource').at(-1))
  )
}
