import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Slider } from '@/ui/fields/Slider'
import { AppText } from '@/ui/text/AppText'
import { useTranslatedPlace } from '@/ui/text/translation/useTranslatedPlace'
import { useAudio } from '../AudioScope'
import { formatMinutesSeconds } from '../player/clockTime'
import { useSpokenTime } from './useSpokenTime'

interface ProgressSliderProps {
  color: string
  ground: string
  timeColor: string
}

/** How far the recording is, and the way to any other place in it. Under the finger the times already follow. */
export const ProgressSlider = observer(function ProgressSlider(props: ProgressSliderProps) {
  const { color, ground, timeColor } = props
  const { player } = useAudio()
  const { position, duration } = player.sound
  const [held, setHeld] = useState<number>()
  const spoken = useSpokenTime()
  const placeIn = useTranslatedPlace()
  // The same two digits for the minutes in every player.
  const time = [styles.time, { color: timeColor }]
  return (
    <View>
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
      <View style={styles.times} aria-hidden>
        <AppText variant="caption" style={time}>
          {formatMinutesSeconds(held ?? position)}
        </AppText>
        <AppText variant="caption" style={time}>
          {formatMinutesSeconds(duration)}
        </AppText>
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  times: { flexDirection: 'row', justifyContent: 'space-between', marginTop: -4 },
  time: { fontVariant: ['tabular-nums'] },
})
