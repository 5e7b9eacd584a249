import { type RefObject, startTransition, useEffect, useState } from 'react'
import type { ViewInstance } from 'react-native'
import { elementOf } from '@/platform/pageElement/elementOf'
import { takeTurn } from './takeTurn'

/** So early that a page has found its height before the reader sees it. */
const reach = 1_400

/** Whether something is on the screen or not far from it. What the reader is busy with stays, wherever it is. */
export function useNear(place: RefObject<ViewInstance | null>): boolean {
  const [isNear, setNear] = useState(false)
  useEffect(() => {
    const element = elementOf(place.current)
    if (!element) return
    let giveUp = () => {}
    const watcher = new IntersectionObserver(
      (changes) => {
        const isIntersecting = changes.at(-1)?.isIntersecting ?? false
        giveUp()
        if (isIntersecting) giveUp = takeTurn(() => startTransition(() => setNear(true)))
        else setNear(element.contains(document.activeElement))
      },
      { root: scrollerOf(element), rootMargin: `${reach}px 0px` },
    )
    watcher.observe(element)
    return () => {
      giveUp()
      watcher.disconnect()
    }
  }, [place])
  return isNear
}

/** Whether any of the `height` points from the upper edge of something down can be seen. */
export function isInSight(place: RefObject<ViewInstance | null>, height: number): boolean {
  const top = elementOf(place.current)?.getBoundingClientRect().top ?? Infinity
  return top < innerHeight && top + height > 0
}

function scrollerOf(element: HTMLElement): Element | null {
  for (let each = element.parentElement; each; each = each.parentElement)
    if (/auto|scroll/.test(getComputedStyle(each).overflowY)) return each
  return null
}
