import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Slider } from '@/ui/fields/Slider'
import { AppText } from '@/ui/text/AppText'
import { useTranslatedPlace } from '@/ui/text/translation/useTranslatedPlace'
import { space, useTheme } from '@/ui/theme'
import type { VideoPlayback } from '../player/VideoPlayback'

interface VideoProgressBarProps {
  playback: VideoPlayback
  /** A finger lies on it, or has left it. */
  onHold: (isHeld: boolean) => void
}

/** How far the film has come, and the way to any other place in it. */
export const VideoProgressBar = observer(function VideoProgressBar({
  playback,
  onHold,
}: VideoProgressBarProps) {
  const { time, duration } = playback
  const [held, setHeld] = useState<number>()
  const placeIn = useTranslatedPlace()
  const { roles } = useTheme()
  // Until the page has told how long the film is there is nothing to hold on to.
  if (duration < 1) return <View style={styles.bar} />
  return (
    <View style={styles.bar}>
      <View style={styles.slider}>
        <Slider
          label="Posición del video"
          value={time}
          max={duration > 1 ? duration - 1 : duration}
          textOf={(value) => placeIn(clock(value), clock(duration))}
          onSlide={(value) => {
            setHeld(value)
            onHold(value !== undefined)
          }}
          onChange={playback.seek}
          isBroad
          // The light blue of dark grounds: the paper's own would be lost on a film at night.
          color={roles.accent}
          ground="rgba(255, 255, 255, 0.3)"
        />
      </View>
      {/* By which a place is found again. */}
      <AppText variant="caption" aria-hidden style={styles.time}>
        {`${clock(held ?? time)} / ${clock(duration)}`}
      </AppText>
    </View>
  )
})

const clock = (time: number) => `${Math.floor(time / 60)}:${String(Math.floor(time % 60)).padStart(2, '0')}`

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: space.m, minHeight: 32 },
  slider: { flex: 1 },
  time: { color: '#FFFFFF', fontVariant: ['tabular-nums'] },
})
