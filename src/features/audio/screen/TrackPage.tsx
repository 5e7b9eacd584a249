import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { evenLines } from '@/features/welcome/evenLines'
import { Icon } from '@/ui/icons/Icon'
import { Fade } from '@/ui/layout/Fade'
import { AudioLevelBars } from '@/ui/loading/LevelBars'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { uprightPicture } from '@/ui/pictures/uprightPicture'
import { AppText } from '@/ui/text/AppText'
import { publicoHeadlineExtraBoldStyle } from '@/ui/text/AppTextStyles'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useGrowth } from '@/ui/text/useGrowth'
import { radius, readingWidth, space, useScreen } from '@/ui/theme'
import { useAudio } from '../AudioScope'
import type { Track } from '../player/Track'

interface TrackPageProps {
  track: Track
  isCurrent: boolean
  /** What the controls below take. */
  bottom: number
  sideMargin: number
}

const clear = 'rgba(0, 10, 20, 0)'
const titleSize = 24

/** One entry of the queue, as large as the screen: its picture, its headline, who wrote it. */
export function TrackPage({ track, isCurrent, bottom, sideMargin }: TrackPageProps) {
  const screen = useScreen()
  const { height } = screen
  const isLow = height < 500
  const { title, byline } = track
  const image = track.hasPortrait ? undefined : track.image
  const growth = useGrowth()
  /** Between the bar above and the controls below, without the reporter's name. */
  const free = height - bottom - 72 - 48 * growth
  const lines = Math.max(2, Math.floor(free / (titleSize * 1.2 * growth)))
  return (
    <View style={styles.page} aria-hidden={!isCurrent}>
      <NetworkPicture
        {...uprightPicture(screen)}
        url={image || undefined}
        alt=""
        eager
        placeholder={<NoPicture isCurrent={isCurrent} />}
        style={styles.picture}
      />
      {/* So dark at both ends that small white words can be read on any picture. */}
      <Fade
        colors={[
          'rgba(0, 10, 20, 0.5)',
          clear,
          clear,
          'rgba(0, 10, 20, 0.62)',
          'rgba(0, 10, 20, 0.92)',
          'rgba(0, 10, 20, 0.96)',
        ]}
        style={StyleSheet.absoluteFill}
      />
      {(isLow || growth > 1.3) && <View style={styles.shade} />}
      <View style={[styles.texts, { paddingHorizontal: sideMargin, paddingBottom: bottom }]}>
        <View style={styles.column}>
          <AppTranslatableText
            role="heading"
            aria-level={1}
            numberOfLines={lines}
            style={[publicoHeadlineExtraBoldStyle('#FFFFFF', titleSize), evenLines]}
          >
            {title}
          </AppTranslatableText>
          {byline ? (
            <AppText variant="caption" numberOfLines={2} style={styles.byline}>
              {byline}
            </AppText>
          ) : null}
        </View>
      </View>
    </View>
  )
}

/** Opinion has no picture of its own, and some news neither: what moves there is the voice. */
const NoPicture = observer(function NoPicture({ isCurrent }: { isCurrent: boolean }) {
  const { player } = useAudio()
  const { height } = useScreen()
  return (
    <View style={styles.fill}>
      <Fade colors={['#0B5891', '#002241']} style={StyleSheet.absoluteFill} />
      {height >= 500 && (
        <View style={styles.voice}>
          <View style={styles.ring}>
            <Icon name="headphones" size={64} color="#FFFFFF" />
          </View>
          <AudioLevelBars
            color="rgba(255, 255, 255, 0.7)"
            height={28}
            isActive={isCurrent && player.isPlaying && !player.isWaiting}
          />
        </View>
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#000A14', overflow: 'hidden' },
  picture: { position: 'absolute', width: '100%', height: '100%', backgroundColor: '#000A14' },
  /** Where the words reach up to the brightest part of the picture. */
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 10, 20, 0.5)' },
  fill: StyleSheet.absoluteFill,
  /** Above the words. */
  voice: { height: '56%', alignItems: 'center', justifyContent: 'center', gap: space.l },
  ring: {
    width: 148,
    height: 148,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    backgroundColor: 'rgba(255, 255, 255, 0.12)',
  },
  texts: { flex: 1, justifyContent: 'flex-end' },
  column: { width: '100%', maxWidth: readingWidth, alignSelf: 'center', gap: space.s },
  byline: { fontSize: 11, lineHeight: 15, color: '#FFFFFF', textTransform: 'uppercase', letterSpacing: 0.5 },
})
