import { useRef, useState } from 'react'
import { type GestureResponderEvent, StyleSheet, View } from 'react-native'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { radius, useTheme } from '@/ui/theme'
import type { StepSliderProps } from './StepSliderProps'

const thumb = 28

export function StepSlider({ label, smallest, largest, value, valueText, onChange }: StepSliderProps) {
  const { roles } = useTheme()
  const left = useRef(0)
  const [width, setWidth] = useState(0)
  const steps = largest - smallest
  const part = (value - smallest) / steps
  const choose = (next: number) => onChange(Math.min(largest, Math.max(smallest, next)))
  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    const place = (nativeEvent.pageX - left.current - thumb / 2) / (width - thumb)
    choose(smallest + Math.round(place * steps))
  }
  /** A turned tablet moves the slider without telling it: each touch says where it lies. */
  const begin = (event: GestureResponderEvent) => {
    left.current = event.nativeEvent.pageX - event.nativeEvent.locationX
    follow(event)
  }
  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={useTranslated(label)}
      accessibilityValue={{ min: smallest, max: largest, now: value, text: useTranslated(valueText) }}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        choose(value + (nativeEvent.actionName === 'increment' ? 1 : -1))
      }
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={begin}
      onResponderMove={follow}
      style={styles.room}
    >
      <View pointerEvents="none" style={[styles.track, { backgroundColor: roles.fieldOutline }]} />
      <View
        pointerEvents="none"
        style={[styles.thumb, { backgroundColor: roles.accent, left: part * (width - thumb) }]}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  room: { flex: 1, height: 44, justifyContent: 'center' },
  track: { height: 4, borderRadius: radius.pill },
  thumb: { position: 'absolute', width: thumb, height: thumb, borderRadius: radius.pill },
})
