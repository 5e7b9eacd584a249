import { type RefObject, useEffect } from 'react'
import type { ViewInstance } from 'react-native'

const steps = Array.from({ length: 21 }, (_, step) => step / 20)

/** Tells how much of a view the reader can see, from 0 to 1, while somebody wants to know. */
export function useVisibleFraction(
  view: RefObject<ViewInstance | null>,
  onChange: ((fraction: number) => void) | undefined,
) {
  useEffect(() => {
    const element = view.current as unknown as Element | null
    if (!onChange || !element) return
    const watcher = new IntersectionObserver((entries) => onChange(entries.at(-1)!.intersectionRatio), {
      threshold: steps,
    })
    watcher.observe(element)
    return () => watcher.disconnect()
  }, [view, onChange])
}
