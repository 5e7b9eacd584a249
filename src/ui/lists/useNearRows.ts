import { type RefObject, useEffect, useRef } from 'react'

/** How far above and below the screen rows are drawn, so that a fast finger never gets ahead of them. */
const reach = 1600

/** A browser draws a row of a scrolling list only once it is in sight, which is too late: this has it drawn before. */
export function useNearRows(
  scroller: RefObject<HTMLElement | null>,
  items: readonly unknown[],
  made: number,
) {
  const watcher = useRef<IntersectionObserver>(undefined)

  useEffect(() => {
    const draw = (entries: IntersectionObserverEntry[]) => {
      for (const { target, isIntersecting } of entries) {
        ;(target as HTMLElement).style.contentVisibility = isIntersecting ? 'visible' : 'auto'
      }
    }
    watcher.current = new IntersectionObserver(draw, {
      root: scroller.current,
      rootMargin: `${reach}px 0px`,
    })
    return () => watcher.current?.disconnect()
  }, [scroller])

  // biome-ignore lint/correctness/useExhaustiveDependencies: new rows are watched as well
  useEffect(() => {
    const rows = scroller.current?.querySelectorAll(':scope > [data-row]') ?? []
    for (const row of rows) watcher.current?.observe(row)
  }, [scroller, items, made])
}
