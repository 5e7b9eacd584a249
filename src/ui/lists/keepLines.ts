import { engine } from '@/platform/engine/engine'
import { hearLists } from './hearLists'
import { held } from './holdPlace'
import { findLandmark, landmarksInSight } from './landmarks'

/** Points a millisecond: what flies by like this nobody reads. */
const fast = 1
/** Lists that move tell so more often. */
const pause = 100

interface Reader {
  line?: Element
  /** Of the line, within all that scrolls: the reader's own way doesn't count. */
  top: number
  place: number
  movedAt: number
  isFlying: boolean
}

/**
 * For Safari, as long as it has no `overflow-anchor`: what is being read in a list stays where it is when something above
 * it finds its height late, as embedded pages do. Answers with the way to end it.
 */
export function keepLines(): () => void {
  if (engine.keepsLine()) return () => {}
  const readers = new WeakMap<Element, Reader>()
  const settle = (list: HTMLElement, reader: Reader) => {
    const { line, top, movedAt, isFlying } = reader
    // Whoever puts the list right ends its flight: on an iPhone that of a flick, anywhere the way back to the top.
    const isLetGo = held.has(list) || (isFlying && performance.now() - movedAt < pause)
    if (line?.isConnected && list.scrollTop > 0 && !isLetGo) {
      const growth = topIn(list, line) - top
      // By so much, not to a place: the finger has gone on since the browser told of it.
      if (Math.abs(growth) >= 1) list.scrollBy(0, growth)
    }
    // At the very top the reader wants what is new.
    const [first] = list.scrollTop > 0 ? landmarksInSight(list) : []
    reader.line = (first && findLandmark(list, first)) ?? undefined
    if (reader.line) reader.top = topIn(list, reader.line)
    reader.place = list.scrollTop
  }
  const watcher = new ResizeObserver((changes) => {
    const lists = new Set(changes.map(({ target }) => target.parentElement))
    for (const list of lists) {
      const reader = list && readers.get(list)
      if (reader) settle(list, reader)
    }
  })
  const watched = new WeakSet<Element>()
  const end = hearLists((list) => {
    const reader = readers.get(list) ?? { top: 0, place: list.scrollTop, movedAt: 0, isFlying: false }
    readers.set(list, reader)
    const now = performance.now()
    reader.isFlying = Math.abs(list.scrollTop - reader.place) > fast * (now - reader.movedAt)
    reader.movedAt = now
    settle(list, reader)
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

const topIn = (list: HTMLElement, element: Element) =>
  element.getBoundingClientRect().top - list.getBoundingClientRect().top + list.scrollTop
