import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { isListening } from '@/platform/screenReader/isListening'
import { Slider } from '@/ui/fields/Slider'
import { Moving } from '@/ui/loading/Moving'
import { Dialog } from '@/ui/sheets/Dialog'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space, useTheme } from '@/ui/theme'
import { useAudio } from '../AudioScope'
import { MuteButton } from '../controls/MuteButton'
import { PlayButton } from '../controls/PlayButton'
import { useSpokenTime } from '../controls/useSpokenTime'
import { formatMinutesSeconds } from '../player/clockTime'
import type { Track } from '../player/Track'

interface SimpleAudioPlayerProps {
  track: Track
  /** A summary that was read aloud: a reader who has the screen read to them would hear two voices. */
  isSummary?: boolean
  onPlay?: () => void
  onPause?: () => void
}

const white = '#FFFFFF'

/** While nobody knows how long the recording is. */
const passingBy = [
  [0, { shiftX: -1 }],
  [1, { shiftX: 2.5 }],
] as const

/**
 * A bar in the middle of a page that plays one recording. It shows the player's state only while the player holds that
 * recording, and takes nothing from whoever listens to something else until its button is tapped.
 */
export const SimpleAudioPlayer = observer(function SimpleAudioPlayer(props: SimpleAudioPlayerProps) {
  const { track, isSummary = false, onPlay, onPause } = props
  const { player } = useAudio()
  const { isDark, roles } = useTheme()
  const [isRefusing, setRefusing] = useState(false)
  const [held, setHeld] = useState<number>()
  const spoken = useSpokenTime()
  const isMine = player.holds(track)
  const isPlaying = isMine && player.isPlaying
  const { position, duration } = isMine ? player.sound : { position: 0, duration: 0 }

  const invitation = isSummary ? 'Escuchar resumen' : 'Escuchar audio'
  const trouble = player.isCutOff ? 'Sin conexión' : player.hasFailed && 'No pudimos reproducirlo'
  const words = isMine ? trouble : invitation

  const toggle = () => {
    if (isPlaying) {
      onPause?.()
      return player.pause()
    }
    if (isSummary && isListening()) return setRefusing(true)
    onPlay?.()
    if (!isMine) player.replaceSharedSource(track, isSummary ? 'summary' : 'block')
    void player.playWithLifecycleCheck('simple_audio_manual_play')
  }
  return (
    <View style={[styles.bar, { backgroundColor: isDark ? '#5A5A5A' : roles.accent }]}>
      <PlayButton
        size={42}
        isPlaying={isPlaying}
        isWaiting={isMine && player.isWaiting}
        label={isPlaying ? 'Pausar audio' : 'Reproducir audio'}
        color={isDark ? '#363636' : white}
        ground={isDark ? white : undefined}
        onPress={toggle}
      />
      {words && (
        <AppTranslatableText variant="label" role={isMine ? 'status' : undefined} style={styles.label}>
          {words}
        </AppTranslatableText>
      )}
      <View style={[styles.middle, words && styles.away]}>
        {duration < 1 ? (
          <View style={styles.empty}>
            <Moving
              duration={1200}
              easing="linear"
              isMoving={!words}
              moments={passingBy}
              style={styles.passing}
            />
          </View>
        ) : (
          <Slider
            label="Posición del audio"
            value={Math.floor(position)}
            max={Math.floor(duration)}
            textOf={spoken}
            onSlide={setHeld}
            onChange={player.seek}
            color={white}
            ground="rgba(255, 255, 255, 0.3)"
          />
        )}
        <View style={styles.times} aria-hidden>
          <AppText style={[styles.time, styles.now]}>{formatMinutesSeconds(held ?? position)}</AppText>
          <AppText style={styles.time}>/ {formatMinutesSeconds(duration)}</AppText>
        </View>
      </View>
      <MuteButton size={22} color={white} />
      <Dialog
        isOpen={isRefusing}
        onClose={() => setRefusing(false)}
        title="Reproducción no disponible"
        message="Desactiva VoiceOver o TalkBack para escuchar este resumen."
        confirm={{ label: 'Aceptar', onPress: () => setRefusing(false) }}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  bar: {
    minHeight: 58,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingHorizontal: space.l,
    borderRadius: 28,
  },
  label: { flex: 1, color: white },
  middle: { flex: 1 },
  away: { display: 'none' },
  empty: {
    height: 2,
    marginVertical: 15,
    borderRadius: 1,
    overflow: 'hidden',
    backgroundColor: 'rgba(255, 255, 255, 0.3)',
  },
  passing: { width: '40%', height: 2, backgroundColor: white },
  times: { flexDirection: 'row', justifyContent: 'space-between', marginTop: -8 },
  time: {
    fontSize: 11,
    lineHeight: 14,
    color: 'rgba(255, 255, 255, 0.8)',
    fontVariant: ['tabular-nums'],
  },
  now: { color: white },
})
