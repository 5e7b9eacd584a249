import { useImperativeHandle, useRef } from 'react'
import { View, type ViewInstance } from 'react-native'
import { prefersCalm } from '@/platform/calmMotion/prefersCalm'
import { glideTime, type SlidingRowProps } from './SlidingRowProps'

/** A row of a list that can be pushed out of its place without being drawn anew. */
export function SlidingRow({ ref, onHeight, style, children }: SlidingRowProps) {
  const row = useRef<ViewInstance>(null)
  useImperativeHandle(ref, () => ({
    moveTo(y, isGliding = false) {
      const element = row.current as unknown as HTMLElement | null
      if (!element) return
      // The browser must have drawn the old place before it can move away from it.
      if (isGliding) element.getBoundingClientRect()
      element.style.transition = isGliding && !prefersCalm() ? `transform ${glideTime}ms ease-out` : 'none'
      element.style.transform = y === 0 ? '' : `translateY(${y}px)`
    },
  }))
  return (
    <View ref={row} onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)} style={style}>
      {children}
    </View>
  )
}
