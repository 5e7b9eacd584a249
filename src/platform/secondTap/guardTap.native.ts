import { useLayoutEffect, useRef } from 'react'
import type { GestureResponderEvent } from 'react-native'
import { isListening } from '../screenReader/isListening'

/** So many milliseconds after something has come, gone or moved, a tap there was meant for what stood there before. */
const reactionTime = 350
/** So far from the first tap the second one may come down. */
const reach = 28

interface Place {
  x: number
  y: number
}

interface GuardedPlace extends Place {
  since: number
}

/** Where the reader's finger came down last. */
let finger: Place | undefined
let guarded: GuardedPlace | undefined
let moved: GuardedPlace | undefined

/** The place under the reader's finger, for as long as a second tap may be on its way there. */
const placeOfTap = (): GuardedPlace | undefined => finger && { ...finger, since: Date.now() }

/** Who leads on by the phone's own way back has no second tap on its way. */
export function forgetTap() {
  finger = guarded = moved = undefined
}

/**
 * What stands under the reader's finger has just changed: the second of two quick taps doesn't count there. Everything
 * beside it can be tapped at once.
 */
export function guardTap(_isSpent = false) {
  guarded = placeOfTap()
}

/** Rows have gone: those below have moved up, also under a finger that is on its way to another one. */
export function guardRows() {
  moved = placeOfTap()
}

/** Who listens finds a control before they press it. */
function isStill(place: GuardedPlace | undefined): place is GuardedPlace {
  if (!place || isListening()) return false
  const age = Date.now() - place.since
  // A clock that was set back tells nothing.
  return age >= 0 && age < reactionTime
}

const isSecondTap = (
  { nativeEvent: { pageX, pageY } }: GestureResponderEvent,
  place: GuardedPlace | undefined,
) => isStill(place) && Math.hypot(pageX - place.x, pageY - place.y) < reach

/** For browsers: here views hear of touches on web pages too. */
export const noteTap = (_touch: object, _on: unknown) => {}

/** For a view that comes to lie under the finger, and leaves all around it as it was. */
export function useTapGuard(isOnTop = true) {
  const guarded = useRef<GuardedPlace>(undefined)
  useLayoutEffect(() => {
    if (isOnTop) guarded.current = placeOfTap()
  }, [isOnTop])
  return {
    onStartShouldSetResponderCapture: (event: GestureResponderEvent) => isSecondTap(event, guarded.current),
  }
}

/** For the view around everything: views hear of touches before what lies in them, and may keep them. */
export const appGuard = {
  onStartShouldSetResponderCapture(event: GestureResponderEvent) {
    if (isSecondTap(event, guarded)) return true
    finger = { x: event.nativeEvent.pageX, y: event.nativeEvent.pageY }
    return false
  },
}

/** For the rows of a list. */
export const rowGuard = {
  onStartShouldSetResponderCapture: ({ nativeEvent }: GestureResponderEvent) =>
    isStill(moved) && nativeEvent.pageY > moved.y - reach,
}
