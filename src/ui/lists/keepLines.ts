import { engine } from '@/platform/engine/engine'
import { findLandmark, landmarksInSight, rowsOf } from './landmarks'

/**
 * `overflow-anchor` for Safari, the only browser without it: what is being read in a list stays where it is when
 * something above it finds its height late, as embedded pages do. Answers with the way to end it.
 */
export function keepLines(): () => void {
  if (engine.keepsLine()) return () => {}
  const lists = new WeakMap<EventTarget, () => void>()
  const onScroll = ({ target }: Event) => {
    if (!(target instanceof HTMLElement) || !rowsOf(target)[0]) return
    const settle = lists.get(target) ?? keepLine(target)
    lists.set(target, settle)
    settle()
  }
  const how = { capture: true, passive: true }
  addEventListener('scroll', onScroll, how)
  return () => removeEventListener('scroll', onScroll, how)
}

function keepLine(list: HTMLElement): () => void {
  const { style } = list
  const watched = new WeakSet<Element>()
  let line: Element | null | undefined
  let top = 0
  /** Within all that scrolls, so that the reader's own way doesn't count. */
  const topOf = (element: Element) =>
    element.getBoundingClientRect().top - list.getBoundingClientRect().top + list.scrollTop
  const look = () => {
    // At the very top the reader wants what is new.
    const [first] = list.scrollTop > 0 ? landmarksInSight(list) : []
    line = first && findLandmark(list, first)
    if (line) top = topOf(line)
  }
  const settle = () => {
    const growth = line?.isConnected && anchor !== 'none' && list.scrollTop > 0 ? topOf(line) - top : 0
    if (Math.abs(growth) >= 1) list.scrollTop += growth
    look()
  }
  const watcher = new ResizeObserver(settle)
  // Whoever brings the list to a place says so as to the other browsers: from there on it is kept.
  let anchor = style.overflowAnchor
  Object.defineProperty(style, 'overflowAnchor', {
    get: () => anchor,
    set(value: string) {
      anchor = value
      look()
    },
  })
  return () => {
    settle()
    // Never while heights are being told: the browser would complain of a loop.
    for (const each of list.children) {
      if (watched.has(each)) continue
      watched.add(each)
      watcher.observe(each)
    }
  }
}
