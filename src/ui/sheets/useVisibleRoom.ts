import { type RefObject, useEffect } from 'react'

/** Keeps a layer out of the way of a phone's keyboard, which browsers lay over the page without making it smaller. */
export function useVisibleRoom(layer: RefObject<HTMLElement | null>, isOpen: boolean) {
  useEffect(() => {
    const room = window.visualViewport
    if (!isOpen || !room) return
    const keepClear = () => {
      // A reader who zooms in sees a part of the layer, not a smaller one.
      const isCovered = room.scale < 1.01 && room.height < window.innerHeight - 1
      if (!layer.current) return
      layer.current.style.height = isCovered ? `${room.height}px` : ''
      layer.current.style.top = isCovered ? `${room.offsetTop}px` : ''
    }
    keepClear()
    room.addEventListener('resize', keepClear)
    room.addEventListener('scroll', keepClear)
    return () => {
      room.removeEventListener('resize', keepClear)
      room.removeEventListener('scroll', keepClear)
    }
  }, [layer, isOpen])
}
