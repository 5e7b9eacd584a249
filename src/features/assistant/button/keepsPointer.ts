import type { PointerEvent } from 'react-native'

/** A quick mouse has left the button before it counts as moving: until it lets go, it belongs to the button all the same. */
export const keepsPointer = {
  onPointerDown({ nativeEvent }: PointerEvent) {
    const { target, pointerId } = nativeEvent as unknown as globalThis.PointerEvent
    ;(target as Element).setPointerCapture(pointerId)
  },
}
