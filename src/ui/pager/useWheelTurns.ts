import { type RefObject, useEffect, useRef } from 'react'
import { movesInside } from './movesInside'

/** As long as a page glides. */
const glide = 350
/** Wheels and pads fall silent for as long between two movements of a hand. */
const pause = 150
/** A hand that only rests on a pad moves it by less. */
const meant = 30

/** There is one wheel: what it began over something that then went away goes on over what lay below. */
const last = { time: 0, distance: 0 }
let moved = 0
let turned = 0

/**
 * Every turn of the wheel turns one page: browsers would go back from wherever one notch leads. What moves inside of a
 * page does so first.
 */
export function useWheelTurns(room: RefObject<unknown>, onTurn: (by: 1 | -1) => void) {
  const turn = useRef(onTurn)
  turn.current = onTurn
  useEffect(() => {
    const element = room.current as HTMLElement
    const onWheel = (event: WheelEvent) => {
      const { deltaX, deltaY, timeStamp } = event
      if (event.ctrlKey || event.shiftKey || Math.abs(deltaX) > Math.abs(deltaY)) return
      if (movesInside(event.target as Element, element, deltaY)) return
      event.preventDefault()
      const distance = event.deltaMode === WheelEvent.DOM_DELTA_PIXEL ? deltaY : Math.sign(deltaY) * 100
      const size = Math.abs(distance)
      // Pads go on for a while by themselves, by less and less; notches are all the same.
      const isNew =
        timeStamp - last.time > pause || size > last.distance || (size === last.distance && size >= 100)
      last.time = timeStamp
      last.distance = size
      if (timeStamp - turned < glide) return
      moved = isNew ? moved + distance : 0
      if (Math.abs(moved) < meant) return
      turned = timeStamp
      moved = 0
      turn.current(distance > 0 ? 1 : -1)
    }
    // Only a listener that is not passive may keep the browser from scrolling.
    element.addEventListener('wheel', onWheel, { passive: false })
    return () => element.removeEventListener('wheel', onWheel)
  }, [room])
}
