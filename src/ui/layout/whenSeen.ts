import type { ViewInstance } from 'react-native'

const waiting = new WeakMap<Element, () => void>()
// One for all: lists wait with many views at once.
let watcher: IntersectionObserver | undefined

/** Does something as soon as the reader sees a view. Called off with the returned function. */
export function whenSeen(view: ViewInstance | null, act: () => void): () => void {
  const element = view as unknown as Element | null
  if (!element) return () => {}
  watcher ??= new IntersectionObserver((changes) => {
    for (const { target, isIntersecting } of changes) if (isIntersecting) waiting.get(target)?.()
  })
  const stop = () => {
    watcher?.unobserve(element)
    waiting.delete(element)
  }
  waiting.set(element, () => {
    stop()
    act()
  })
  watcher.observe(element)
  return stop
}
