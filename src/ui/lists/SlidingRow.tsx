import { useImperativeHandle, useRef } from 'react'
import { View, type ViewInstance } from 'react-native'
import { prefersCalm } from '@/platform/calmMotion/prefersCalm'
import { elementOf } from '@/platform/pageElement/elementOf'
import { glideTime, type SlidingRowProps } from './SlidingRowProps'

/** A row of a list that can be pushed out of its place without being drawn anew. */
export function SlidingRow({
  ref,
  isSideways = false,
  onLength,
  time = glideTime,
  style,
  children,
}: SlidingRowProps) {
  const row = useRef<ViewInstance>(null)
  useImperativeHandle(ref, () => ({
    moveTo(offset, isGliding = false) {
      const element = elementOf(row.current)
      if (!element) return
      // The browser must have drawn the old place before it can move away from it.
      if (isGliding) element.getBoundingClientRect()
      element.style.transition = isGliding && !prefersCalm() ? `transform ${time}ms ease-out` : 'none'
      element.style.transform = offset === 0 ? '' : `translate${isSideways ? 'X' : 'Y'}(${offset}px)`
    },
  }))
  return (
    <View
      ref={row}
      onLayout={({ nativeEvent: { layout } }) => onLength(isSideways ? layout.width : layout.height)}
      style={style}
    >
      {children}
    </View>
  )
}
