import { observer } from 'mobx-react-lite'
import { Pressable, StyleSheet, View } from 'react-native'
import { IconButton } from '@/ui/buttons/IconButton'
import { Icon } from '@/ui/icons/Icon'
import { Entrance } from '@/ui/layout/Entrance'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useTranslated, useTranslatedLabel } from '@/ui/text/translation/useTranslated'
import { radius, space, useScreen, useTheme } from '@/ui/theme'
import { useAudio } from '../AudioScope'
import { PlayButton } from '../controls/PlayButton'
import { formatMinutesSeconds } from '../player/clockTime'

interface SmallPlayerProps {
  /** Shows the player as large as the screen. */
  onOpen: () => void
}

const white = '#FFFFFF'

/**
 * What is heard, always in reach: it floats above the bars while the reader goes on reading. It hides little of what they read:
 * sliders for place and volume are one touch away, in the large player.
 */
export const SmallPlayer = observer(function SmallPlayer({ onOpen }: SmallPlayerProps) {
  const { player } = useAudio()
  const { isDark, roles } = useTheme()
  const isNarrow = useScreen().width < 360
  const { current, isPlaying, isWaiting, nextIndex } = player
  const region = useTranslated('Reproductor')
  const opening = useTranslatedLabel(`Abrir el reproductor: ${current?.title}`)
  if (!current) return null
  return (
    <Entrance duration={220} rise={16} style={styles.room}>
      <View
        role="region"
        aria-label={region}
        style={[styles.pill, isDark ? styles.dark : { backgroundColor: roles.accent }]}
      >
        <Pressable
          role="button"
          accessibilityLabel={opening}
          onPress={onOpen}
          style={({ pressed }) => [styles.words, pressed && styles.pressed]}
        >
          <NetworkPicture
            url={current.image || undefined}
            alt=""
            round
            width={42}
            placeholder={
              <View style={styles.noPicture}>
                <Icon name="headphones" size={20} color={white} />
              </View>
            }
            style={styles.picture}
          />
          <View style={styles.lines}>
            <AppTranslatableText
              numberOfLines={1}
              maxFontSizeMultiplier={largestLetters}
              style={styles.title}
            >
              {current.title}
            </AppTranslatableText>
            <StateLine album={current.album} />
          </View>
        </Pressable>
        <PlayButton
          size={42}
          isPlaying={isPlaying}
          isWaiting={isWaiting}
          color={isDark ? '#363636' : roles.accent}
          ground={white}
          onPress={player.toggle}
        />
        {nextIndex !== undefined && !isNarrow && (
          <IconButton
            icon="skipForward"
            label="Audio siguiente"
            size={20}
            color={white}
            filled
            onPress={player.next}
            style={styles.narrow}
          />
        )}
        <IconButton
          icon="close"
          label="Cerrar el reproductor"
          size={20}
          color={white}
          onPress={player.stopAndClearPlayer}
          style={styles.narrow}
        />
        <Progress />
      </View>
    </Entrance>
  )
})

/** What changes with every moment is drawn by itself: the reader may be scrolling below it. */
const StateLine = observer(function StateLine({ album }: { album: string }) {
  const { sound, speed, isCutOff, hasFailed } = useAudio().player
  const seconds = (sound.duration - sound.position) / speed
  const place = useTranslated(album)
  const remaining = useTranslated('Quedan')
  const left = sound.duration > 0 && `${remaining} ${formatMinutesSeconds(seconds)}`
  const trouble = useTranslated(isCutOff ? 'Sin conexión' : hasFailed ? 'No pudimos reproducirlo' : undefined)
  return (
    <AppText variant="caption" numberOfLines={1} maxFontSizeMultiplier={largestLetters} style={styles.state}>
      {trouble || [place, left].filter(Boolean).join(' · ')}
    </AppText>
  )
})

const Progress = observer(function Progress() {
  const { position, duration } = useAudio().player.sound
  return (
    <View style={styles.progress} aria-hidden>
      <View style={[styles.heard, { width: `${duration > 0 ? (position / duration) * 100 : 0}%` }]} />
    </View>
  )
})

const height = 58
/** Both lines fit into that, with some air. */
const largestLetters = 1.4

const styles = StyleSheet.create({
  // Nearly from edge to edge on phones: the title needs the room between picture and buttons.
  room: { width: '100%', maxWidth: 560, alignSelf: 'center', padding: space.s },
  pill: {
    height,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: space.s,
    paddingRight: space.m,
    borderRadius: height / 2,
    overflow: 'hidden',
    boxShadow: '0 6px 20px rgba(0, 20, 35, 0.28)',
  },
  /** What goes on below it is nearly as dark, and swallows the shadow. */
  dark: { backgroundColor: '#4F4F4F', borderWidth: 1, borderColor: 'rgba(255, 255, 255, 0.2)' },
  words: { flex: 1, height, flexDirection: 'row', alignItems: 'center', gap: space.s, marginRight: space.s },
  pressed: { opacity: 0.72 },
  picture: { width: 42, height: 42, backgroundColor: 'rgba(255, 255, 255, 0.18)' },
  noPicture: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  lines: { flex: 1 },
  title: { ...font('IBMPlexSans', 600), fontSize: 14, lineHeight: 19, color: white },
  state: { color: 'rgba(255, 255, 255, 0.86)', fontVariant: ['tabular-nums'] },
  narrow: { width: 36 },
  progress: {
    position: 'absolute',
    left: height / 2,
    right: height / 2,
    bottom: 0,
    height: 3,
    borderRadius: radius.s,
    backgroundColor: 'rgba(255, 255, 255, 0.22)',
  },
  heard: { height: '100%', borderRadius: radius.s, backgroundColor: white },
})
