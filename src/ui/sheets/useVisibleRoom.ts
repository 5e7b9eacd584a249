import { type RefObject, useEffect } from 'react'

/** Above the keyboard of a phone on its side there is less. */
const tight = 250

/** Keeps a layer out of the way of a phone's keyboard, which browsers lay over the page without making it smaller. */
export function useVisibleRoom(layer: RefObject<HTMLElement | null>, isOpen: boolean) {
  useEffect(() => {
    const room = window.visualViewport
    if (!isOpen || !room) return
    const keepClear = () => {
      // A reader who zooms in sees a part of the layer, not a smaller one.
      const isCovered = room.scale < 1.01 && room.height < window.innerHeight - 1
      if (!layer.current) return
      const { style } = layer.current
      const height = isCovered ? `${room.height}px` : ''
      const changes = style.height !== height
      const wasTight = layer.current.hasAttribute('data-tight')
      style.height = height
      style.top = isCovered ? `${room.offsetTop}px` : ''
      layer.current.toggleAttribute('data-tight', isCovered && room.height < tight)
      // Browsers show the field that is written in before the layer becomes smaller.
      const field = document.activeElement
      if (changes && (isCovered || wasTight) && layer.current.contains(field))
        field?.scrollIntoView({ block: 'nearest' })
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
