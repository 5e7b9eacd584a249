import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Slider } from '@/ui/fields/Slider'
import { AppText } from '@/ui/text/AppText'
import { useTranslatedPlace } from '@/ui/text/translation/useTranslatedPlace'
import { space } from '@/ui/theme'
import { useAudio } from '../AudioScope'
import { formatMinutesSeconds } from '../player/clockTime'
import { useSpokenTime } from './useSpokenTime'

interface ProgressSliderProps {
  color: string
  ground: string
  timeColor: string
  /** The times stand at both ends of the slider, not below it. */
  isInLine?: boolean
}

/** How far the recording is, and the way to any other place in it. Under the finger the times already follow. */
export const ProgressSlider = observer(function ProgressSlider(props: ProgressSliderProps) {
  const { color, ground, timeColor, isInLine = false } = props
  const { player } = useAudio()
  const { position, duration } = player.sound
  const [held, setHeld] = useState<number>()
  const spoken = useSpokenTime()
  const placeIn = useTranslatedPlace()
  // The same two digits for the minutes in every player.
  const written = (time: number) => (
    <View aria-hidden>
      <AppText variant="caption" style={[styles.time, { color: timeColor }]}>
        {formatMinutesSeconds(time)}
      </AppText>
    </View>
  )
  const slider = (
    <Slider
      label="Posición del audio"
      value={Math.floor(position)}
      max={Math.max(1, Math.floor(duration))}
      step={1}
      textOf={(value) => placeIn(spoken(value), spoken(duration))}
      onSlide={setHeld}
      onChange={player.seek}
      color={color}
      ground={ground}
    />
  )
  if (isInLine)
    return (
      <View style={styles.line}>
        {written(held ?? position)}
        <View style={styles.slider}>{slider}</View>
        {written(duration)}
      </View>
    )
  return (
    <View>
      {slider}
      <View style={styles.times}>
        {written(held ?? position)}
        {written(duration)}
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  times: { flexDirection: 'row', justifyContent: 'space-between', marginTop: -4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  slider: { flex: 1 },
  time: { fontVariant: ['tabular-nums'] },
})
