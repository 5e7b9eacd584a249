import { type RefObject, useRef } from 'react'
import type { PointerEvent, ViewInstance, ViewProps, ViewStyle } from 'react-native'
import { elementOf } from '@/platform/pageElement/elementOf'

/** The browser must leave these movements to us. */
const style = { touchAction: 'none', userSelect: 'none' } as ViewStyle

/** How far a sheet is pulled before letting go closes it. */
const enough = 80

/** Lets a finger on the sheet's head pull the whole sheet down and away. */
export function useSwipeDown(sheet: RefObject<ViewInstance | null>, onClose: () => void): ViewProps {
  const start = useRef<number>(undefined)

  const place = (distance: string, follows: boolean) => {
    const element = elementOf(sheet.current)
    if (!element) return
    element.style.transition = follows ? 'none' : ''
    element.style.transform = distance && `translateY(${distance})`
  }
  const pulled = ({ nativeEvent }: PointerEvent) => Math.max(0, nativeEvent.clientY - (start.current ?? 0))
  const release = () => {
    start.current = undefined
    place('', false)
  }

  return {
    style,
    onPointerDown({ nativeEvent, currentTarget }) {
      if (nativeEvent.pointerType === 'mouse') return
      start.current = nativeEvent.clientY
      elementOf(currentTarget).setPointerCapture(nativeEvent.pointerId)
    },
    onPointerMove(event) {
      if (start.current !== undefined) place(`${pulled(event)}px`, true)
    },
    onPointerUp(event) {
      if (start.current === undefined) return
      if (pulled(event) < enough) return release()
      start.current = undefined
      place('100%', false)
      onClose()
      // A sheet whose owner keeps it open comes back.
      setTimeout(release, 300)
    },
    onPointerCancel: release,
  }
}
