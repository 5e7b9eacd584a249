import { useImperativeHandle, useRef } from 'react'
import { StyleSheet, View, type ViewInstance } from 'react-native'
import { elementOf } from '@/platform/pageElement/elementOf'
import type { UnderlineProps } from './UnderlineProps'

/** Drawn this wide and stretched to its tab: moving it costs the browser no layout. */
const drawnWidth = 100
const glideTime = 180

/** The bar under the current tab. It is moved from outside, so that nothing is rendered while a finger moves. */
export function Underline({ color, ref }: UnderlineProps) {
  const bar = useRef<ViewInstance>(null)
  useImperativeHandle(ref, () => ({
    place(rect, glides = false) {
      const { style } = elementOf(bar.current!)
      style.opacity = rect ? '1' : '0'
      style.transition = glides ? `transform ${glideTime}ms ease-out` : 'none'
      if (rect) style.transform = `translateX(${rect.left}px) scaleX(${rect.width / drawnWidth})`
    },
  }))
  return <View ref={bar} pointerEvents="none" style={[styles.bar, { backgroundColor: color }]} />
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    width: drawnWidth,
    height: 3,
    borderRadius: 1.5,
    opacity: 0,
    transformOrigin: 'left',
  },
})
