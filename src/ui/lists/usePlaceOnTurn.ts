import { type RefObject, useEffect } from 'react'
import { holdPlace } from './holdPlace'

/** By then a flick has come to rest. */
const pause = 150

/** Whoever turns the phone reads on where they were, though every row has another height now. */
export function usePlaceOnTurn(scroller: RefObject<HTMLElement | null>) {
  useEffect(() => {
    const list = scroller.current
    if (!list) return
    let width = list.clientWidth
    let place: { row: Element; share: number } | undefined
    let timer: ReturnType<typeof setTimeout>
    const look = () => {
      const edge = list.getBoundingClientRect().top
      const row = [...list.children].find((each) => each.getBoundingClientRect().bottom > edge)
      const { top = 0, height = 0 } = row?.getBoundingClientRect() ?? {}
      place = row && list.scrollTop > 0 ? { row, share: (edge - top) / (height || 1) } : undefined
    }
    const onScroll = () => {
      clearTimeout(timer)
      timer = setTimeout(look, pause)
    }
    let letGo = () => {}
    const watcher = new ResizeObserver(() => {
      if (list.clientWidth === width || list.clientWidth === 0) return
      width = list.clientWidth
      letGo()
      if (!place) return
      const { row, share } = place
      letGo = holdPlace(list, row, (height) => share * height)
    })
    watcher.observe(list)
    list.addEventListener('scroll', onScroll, { passive: true })
    return () => {
      clearTimeout(timer)
      letGo()
      watcher.disconnect()
      list.removeEventListener('scroll', onScroll)
    }
  }, [scroller])
}
