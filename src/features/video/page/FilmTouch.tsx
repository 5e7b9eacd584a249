import { observer } from 'mobx-react-lite'
import { Pressable, StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { useLasting } from '@/ui/loading/useLasting'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { radius } from '@/ui/theme'
import type { VideoPlayback } from '../player/VideoPlayback'
import { useVideo } from '../VideoScope'

interface FilmTouchProps {
  playback: VideoPlayback
  isCurrent: boolean
  /** Called before the film plays or pauses. */
  onToggleChrome?: () => void
}

/** Lies over a film: a tap anywhere has it wait or go on. */
export const FilmTouch = observer(function FilmTouch({
  playback,
  isCurrent,
  onToggleChrome,
}: FilmTouchProps) {
  const { state, isPlaying, isPaused } = playback
  const { config } = useVideo()
  const isAtRest = useLasting(
    isPaused,
    config.getFlag('board_news_video_play_overlay_sync_enabled') ? confirmation : 0,
  )
  const action = useTranslated(isPlaying ? 'Pausar' : 'Reproducir')
  if (state === 'failed') return null
  const togglePlayback = () => {
    if (isPlaying) return playback.pause()
    playback.setMuted(false)
    playback.play()
  }
  return (
    <Pressable
      role="button"
      aria-hidden={!isCurrent}
      accessibilityLabel={action}
      onPress={() => {
        onToggleChrome?.()
        togglePlayback()
      }}
      style={[StyleSheet.absoluteFill, styles.middle]}
    >
      {isCurrent && isAtRest && (
        <View style={styles.play}>
          <Icon name="play" size={52} color="#FFFFFF" filled />
        </View>
      )}
    </Pressable>
  )
})

/** A film that only waits for its next seconds is soon under way again: the sign would flicker. */
const confirmation = 450

const styles = StyleSheet.create({
  middle: { alignItems: 'center', justifyContent: 'center' },
  play: {
    width: 88,
    height: 88,
    borderRadius: radius.pill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.54)',
  },
})
