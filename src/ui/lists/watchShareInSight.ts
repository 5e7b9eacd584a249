import type { RefObject } from 'react'
import { Dimensions, type ViewInstance } from 'react-native'
import { seconds } from '@/core/time/durations'
import { listMovement } from './listMovement'

const pause = 0.4 * seconds
/** For what moves without a list. */
const longPause = 5 * seconds
/** Looks that have found the same place. */
const restsAfter = 3

/**
 * Tells which share of a view is on the screen, until the returned function is called. Phones tell nobody that a view
 * has moved, so it is looked for: often while it moves, hardly ever once it rests.
 */
export function watchShareInSight(
  view: RefObject<ViewInstance | null>,
  tell: (share: number) => void,
): () => void {
  let place = ''
  let unmoved = 0
  let timer: ReturnType<typeof setTimeout>
  const look = () => {
    view.current?.measureInWindow((x, y, width, height) => {
      const screen = Dimensions.get('window')
      const seen = overlap(x, width, screen.width) * overlap(y, height, screen.height)
      tell(seen / (width * height || 1))
      const found = [x, y, width, height, screen.width].join()
      unmoved = found === place ? unmoved + 1 : 0
      place = found
    })
    timer = setTimeout(look, unmoved < restsAfter ? pause : longPause)
  }
  timer = setTimeout(look, pause)
  const stopListening = listMovement.listen(() => {
    const isResting = unmoved >= restsAfter
    unmoved = 0
    if (!isResting) return
    clearTimeout(timer)
    timer = setTimeout(look, pause)
  })
  return () => {
    clearTimeout(timer)
    stopListening()
  }
}

const overlap = (start: number, length: number, room: number) =>
  Math.max(0, Math.min(start + length, room) - Math.max(start, 0))
