import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { AppText } from '@/ui/text/AppText'
import { radius, space } from '@/ui/theme'
import { useVideoPlayback } from '../player/useVideoPlayback'
import { VideoPlayer } from '../player/VideoPlayer'

export interface ShortFilmItem {
  film: string
  title: string
  picture: string
}

interface ShortFilmProps {
  film: ShortFilmItem
  isCurrent: boolean
  isLive: boolean
  /** The player of the current page is there. */
  onReady: () => void
}

/** One page of the pager: its picture, and over it the film once there may be a player. */
export const ShortFilm = observer(function ShortFilm({ film, isCurrent, isLive, onReady }: ShortFilmProps) {
  const playback = useVideoPlayback(film.film)
  const { isPlaying, hasBegun, state, wantsToPlay } = playback
  const isReady = isCurrent && state !== 'loading'
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each arrival
  useEffect(() => {
    if (isReady) onReady()
  }, [isReady])

  useEffect(() => (isCurrent ? playback.play() : playback.pause()), [playback, isCurrent])

  const toggle = () => {
    if (isPlaying) return playback.pause()
    playback.setMuted(false)
    playback.play()
  }
  return (
    <View style={styles.page}>
      {isLive && (
        <VideoPlayer
          film={film.film}
          playback={playback}
          title={film.title}
          hasControls={false}
          isUpright
          resumes
        />
      )}
      {!hasBegun && state !== 'failed' && (
        <NetworkPicture url={film.picture} alt="" style={StyleSheet.absoluteFill} eager={isCurrent} />
      )}
      {isLive && state !== 'failed' && (
        <Pressable
          role="button"
          accessibilityLabel={isPlaying ? 'Pausar' : 'Reproducir'}
          onPress={toggle}
          style={[StyleSheet.absoluteFill, styles.middle]}
        >
          {!isPlaying && !wantsToPlay && (
            <View style={styles.button}>
              <Icon name="play" size={52} color="#FFFFFF" filled />
            </View>
          )}
        </Pressable>
      )}
      <View pointerEvents="none" style={styles.foot}>
        <AppText variant="title" style={styles.white}>
          {film.title}
        </AppText>
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: '#000000' },
  middle: { alignItems: 'center', justifyContent: 'center' },
  button: {
    width: 88,
    height: 88,
    borderRadius: radius.pill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.54)',
  },
  foot: { position: 'absolute', left: 0, right: 0, bottom: 0, padding: space.l },
  white: { color: '#FFFFFF' },
})
