import { useRef, useState } from 'react'
import { type GestureResponderEvent, Platform, StyleSheet, View } from 'react-native'
import { clamp } from '@/core/numbers/clamp'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import type { SliderProps } from './SliderProps'

/** A finger that shakes still taps. */
const slack = 4
/** iPhones offer them by themselves, and would once more under these names: `accessibilityIncrement` in `RCTViewComponentView.mm`. */
const steps = Platform.OS === 'android' ? [{ name: 'increment' }, { name: 'decrement' }] : undefined

/** A line with a knob that follows the finger anywhere on it, but for one that goes on to scroll the page. */
export function Slider(props: SliderProps) {
  const { label, value, min = 0, max, step = 1, textOf, onChange, onSlide, color, ground, isBroad } = props
  const line = isBroad ? 10 : 4
  const thumb = isBroad ? 24 : 14
  const [width, setWidth] = useState(0)
  const [held, setHeld] = useState<number>()
  /** Where the line begins on the screen: the finger may leave it above or below. */
  const left = useRef(0)
  const start = useRef({ x: 0, y: 0 })
  const shown = clamp(held ?? value, min, max)
  const part = max > min ? (shown - min) / (max - min) : 0
  /** As on the phone's own sliders: nobody goes through a recording second by second. */
  const swipe = Math.max(step, Math.round((max - min) / 20))

  const valueAt = ({ nativeEvent }: GestureResponderEvent) => {
    const place = (nativeEvent.pageX - left.current) / width
    return clamp(min + Math.round((place * (max - min)) / step) * step, min, max)
  }
  const slide = (event: GestureResponderEvent) => {
    const next = valueAt(event)
    setHeld(next)
    onSlide?.(next)
  }
  const letGo = () => {
    setHeld(undefined)
    onSlide?.(undefined)
  }
  const choose = (event: GestureResponderEvent) => {
    letGo()
    onChange(valueAt(event))
  }
  return (
    <View
      // Only a finger that moves along the line is kept from whoever else wants it.
      onMoveShouldSetResponderCapture={({ nativeEvent: { pageX, pageY } }) => {
        const along = Math.abs(pageX - start.current.x)
        return width > 0 && along > slack && along > Math.abs(pageY - start.current.y)
      }}
      // True: Android's own scrolling must leave it alone, too.
      onResponderGrant={() => true}
      onResponderTerminationRequest={() => false}
      onResponderMove={slide}
      onResponderRelease={choose}
      onResponderTerminate={letGo}
    >
      <View
        accessible
        hitSlop={6}
        accessibilityRole="adjustable"
        accessibilityLabel={useTranslated(label)}
        accessibilityValue={{ min, max: Math.round(max), now: Math.round(shown), text: textOf?.(shown) }}
        accessibilityActions={steps}
        onAccessibilityAction={({ nativeEvent }) =>
          onChange(clamp(value + (nativeEvent.actionName === 'increment' ? swipe : -swipe), min, max))
        }
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        onStartShouldSetResponder={() => width > 0}
        onResponderGrant={(event) => {
          const { pageX, pageY, locationX } = event.nativeEvent
          left.current = pageX - locationX
          start.current = { x: pageX, y: pageY }
          slide(event)
        }}
        onResponderRelease={choose}
        onResponderTerminate={letGo}
        style={styles.slider}
      >
        <View
          pointerEvents="none"
          style={[styles.line, { height: line, borderRadius: line / 2, backgroundColor: ground }]}
        >
          <View style={[styles.filled, { width: `${part * 100}%`, backgroundColor: color }]} />
        </View>
        <View
          pointerEvents="none"
          style={{
            position: 'absolute',
            left: part * Math.max(0, width - thumb),
            width: thumb,
            height: thumb,
            borderRadius: thumb / 2,
            backgroundColor: color,
          }}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  slider: { height: 32, justifyContent: 'center' },
  line: { overflow: 'hidden' },
  filled: { height: '100%' },
})
