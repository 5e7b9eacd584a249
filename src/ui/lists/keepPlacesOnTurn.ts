import { hearLists } from './hearLists'
import { holdPlace } from './holdPlace'

/** By then a flick has come to rest. */
const pause = 150

interface Reader {
  /** Of the list, when they last looked. */
  width: number
  row?: Element
  share: number
  timer?: ReturnType<typeof setTimeout>
  letGo?: () => void
}

/**
 * Whoever turns the phone reads on where they were, though every row has another height now. Answers with the way to end
 * it.
 */
export function keepPlacesOnTurn(): () => void {
  const readers = new WeakMap<Element, Reader>()
  const watcher = new ResizeObserver((changes) => {
    for (const { target } of changes) {
      const list = target as HTMLElement
      const reader = readers.get(list)!
      if (list.clientWidth === reader.width || list.clientWidth === 0) continue
      reader.width = list.clientWidth
      reader.letGo?.()
      const { row, share } = reader
      reader.letGo = row && holdPlace(list, row, (height) => share * height)
    }
  })
  const look = (list: HTMLElement, reader: Reader) => {
    const edge = list.getBoundingClientRect().top
    const row = [...list.children].find((each) => each.getBoundingClientRect().bottom > edge)
    const { top = 0, height = 0 } = row?.getBoundingClientRect() ?? {}
    reader.row = list.scrollTop > 0 ? row : undefined
    reader.share = (edge - top) / (height || 1)
  }
  const end = hearLists((list) => {
    const reader = readers.get(list) ?? { width: list.clientWidth, share: 0 }
    if (!readers.has(list)) {
      readers.set(list, reader)
      watcher.observe(list)
    }
    clearTimeout(reader.timer)
    reader.timer = setTimeout(() => look(list, reader), pause)
  })
  return () => {
    end()
    watcher.disconnect()
  }
}
