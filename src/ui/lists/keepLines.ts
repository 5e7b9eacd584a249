import { engine } from '@/platform/engine/engine'
import { hearLists } from './hearLists'
import { held } from './holdPlace'
import { findLandmark, landmarksInSight } from './landmarks'

/**
 * For Safari, as long as it has no `overflow-anchor`: what is being read in a list stays where it is when something above
 * it finds its height late, as embedded pages do. Answers with the way to end it.
 */
export function keepLines(): () => void {
  if (engine.keepsLine()) return () => {}
  const lines = new WeakMap<Element, { line: Element; top: number }>()
  const settle = (list: HTMLElement) => {
    const before = lines.get(list)
    if (before?.line.isConnected && list.scrollTop > 0 && !held.has(list)) {
      const growth = topIn(list, before.line) - before.top
      // By so much, not to a place: the finger has gone on since the browser told of it.
      if (Math.abs(growth) >= 1) list.scrollBy(0, growth)
    }
    // At the very top the reader wants what is new.
    const [first] = list.scrollTop > 0 ? landmarksInSight(list) : []
    const line = first && findLandmark(list, first)
    if (line) lines.set(list, { line, top: topIn(list, line) })
    else lines.delete(list)
  }
  const watcher = new ResizeObserver((changes) => {
    const lists = new Set(changes.map(({ target }) => target.parentElement))
    for (const list of lists) if (list) settle(list)
  })
  const watched = new WeakSet<Element>()
  const end = hearLists((list) => {
    settle(list)
    for (const each of list.children) {
      if (watched.has(each)) continue
      watched.add(each)
      watcher.observe(each)
    }
  })
  return () => {
    end()
    watcher.disconnect()
  }
}

/** Within all that scrolls, so that the reader's own way doesn't count. */
const topIn = (list: HTMLElement, element: Element) =>
  element.getBoundingClientRect().top - list.getBoundingClientRect().top + list.scrollTop
