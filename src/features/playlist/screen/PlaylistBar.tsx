import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAudio } from '@/features/audio/AudioScope'
import { PlayButton } from '@/features/audio/controls/PlayButton'
import { ProgressSlider } from '@/features/audio/controls/ProgressSlider'
import { SpeedButton } from '@/features/audio/controls/SpeedButton'
import { VolumeButton } from '@/features/audio/controls/VolumeButton'
import { cutOffText } from '@/features/audio/player/cutOffText'
import { IconButton } from '@/ui/buttons/IconButton'
import { sliderColors } from '@/ui/fields/sliderColors'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { TouchPlace } from '@/ui/layout/touchPlaces'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { radius, readingWidth, space, useIsLow, useTheme } from '@/ui/theme'
import { usePlaylist } from '../PlaylistScope'
import { VolumeSheet } from './VolumeSheet'

/** The player, at the foot of the list that it goes through. */
export const PlaylistBar = observer(function PlaylistBar() {
  const { player } = useAudio()
  const theme = useTheme()
  const { roles } = theme
  const insets = useSafeInsets()
  // A phone on its side has no height to give away.
  const isLow = useIsLow()
  const { current, hasFailed } = player
  const region = useTranslated('Reproductor')
  // It stays open when the phone is turned, which arranges the buttons anew.
  const [isVolumeOpen, setVolumeOpen] = useState(false)
  const buttons = <Buttons onVolume={() => setVolumeOpen(true)} />
  if (!current) return null
  const failure = hasFailed && 'Error al reproducir el audio. Por favor, intente con otro.'
  const trouble = cutOffText(player) || failure
  const words = (
    <AppTranslatableText
      variant="label"
      role={trouble ? 'status' : undefined}
      numberOfLines={1}
      style={styles.title}
    >
      {trouble || current.title}
    </AppTranslatableText>
  )
  const slider = <ProgressSlider {...sliderColors(theme)} timeColor={roles.textTertiary} isInLine />
  return (
    <TouchPlace
      role="region"
      aria-label={region}
      style={[
        styles.bar,
        {
          backgroundColor: roles.raised,
          paddingBottom: insets.bottom + space.m,
          // Held sideways, a phone may have its own buttons there.
          paddingLeft: space.l + insets.left,
          paddingRight: space.l + insets.right,
        },
      ]}
    >
      {isLow ? (
        <>
          {trouble && words}
          <View style={styles.lowRow}>
            <View style={styles.half}>{buttons}</View>
            <View style={styles.half}>{slider}</View>
          </View>
        </>
      ) : (
        <View style={styles.column}>
          {words}
          {slider}
          {buttons}
        </View>
      )}
      <VolumeSheet isOpen={isVolumeOpen} onClose={() => setVolumeOpen(false)} />
    </TouchPlace>
  )
})

const Buttons = observer(function Buttons({ onVolume }: { onVolume: () => void }) {
  const { playback } = usePlaylist()
  const { player } = useAudio()
  const { roles } = useTheme()
  const { isPlaying, isWaiting, nextIndex } = player
  return (
    <View style={styles.buttons}>
      <SpeedButton color={roles.text} />
      <IconButton icon="skipBack" label="Audio anterior" filled onPress={player.previous} />
      <PlayButton
        size={52}
        isPlaying={isPlaying}
        isWaiting={isWaiting}
        color={roles.onAccent}
        ground={roles.accent}
        onPress={playback.toggleGlobalBar}
      />
      <IconButton
        icon="skipForward"
        label="Audio siguiente"
        filled
        disabled={nextIndex === undefined}
        onPress={player.next}
      />
      <View style={styles.volume}>
        <VolumeButton onPress={onVolume} />
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  bar: {
    paddingTop: space.m,
    borderTopLeftRadius: radius.l,
    borderTopRightRadius: radius.l,
    boxShadow: '0 -4px 20px rgba(0, 20, 35, 0.12)',
  },
  column: { width: '100%', maxWidth: readingWidth - 2 * space.l, alignSelf: 'center' },
  lowRow: { flexDirection: 'row', alignItems: 'center', gap: space.xl },
  half: { flex: 1 },
  title: { textAlign: 'center' },
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: -space.s,
  },
  /** As wide as the speed at the other end, so that "play" stands in the middle. */
  volume: { width: 52, alignItems: 'center' },
})
