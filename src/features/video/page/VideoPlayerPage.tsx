import { reaction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import type { Article } from '@/features/news/model/Article'
import { IconButton } from '@/ui/buttons/IconButton'
import { Icon } from '@/ui/icons/Icon'
import { Fade } from '@/ui/layout/Fade'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { radius, space, useIsTablet } from '@/ui/theme'
import { filmShape } from '../links/filmShape'
import type { PagerSound } from '../pager/PagerSound'
import { useVideoPlayback } from '../player/useVideoPlayback'
import type { VideoPlayback } from '../player/VideoPlayback'
import { YouTubePlayer } from '../player/YouTubePlayer'
import { VideoInformation } from './VideoInformation'

/** What is the same for all pages of a pager. */
export interface VideoPageOptions {
  /** The title and what belongs to it stay in sight while the film plays. */
  showInfo: boolean
  /** Nothing but a line of time, title and a button to share. */
  compact?: boolean
  resumeAfterBackground?: boolean
  /** What lies over the lower edge. */
  bottomInset?: number
  /** Where the analytics say that the reader is. */
  location?: string
  boardLocation?: string
  /** Has an article to go to. */
  linkToArticle?: boolean
  /** A tap on the film, before it plays or pauses. */
  onToggleChrome?: () => void
}

export interface VideoPlayerPageProps extends VideoPageOptions {
  video: Article
  /** As the video platform calls it. */
  film: string
  /** The page before the reader: its film plays by itself. */
  isCurrent: boolean
  /** Without a player the page shows the film's still. */
  mountPlayer: boolean
  sound: PagerSound
  /** Rank in the list, from 1. */
  position: number
  onLoaded: () => void
  /** Where a film can't be shown, the next one can. */
  onNext?: () => void
}

/** One film, as large as the screen, with what a reader can do with it. */
export const VideoPlayerPage = observer(function VideoPlayerPage(props: VideoPlayerPageProps) {
  const { video, film, isCurrent, mountPlayer, sound, compact = false } = props
  const { onToggleChrome, onLoaded, onNext } = props
  const playback = useVideoPlayback(film, { isMuted: sound.isMuted })
  const isTablet = useIsTablet()
  const insets = useSafeInsets()
  const { isPlaying, state, wantsToPlay } = playback
  const shape = playback.shape ?? filmShape(video.videoUrl, video.image)
  const isFailed = state === 'failed'

  const isReady = mountPlayer && state !== 'loading'
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each arrival
  useEffect(() => {
    if (isReady) onLoaded()
  }, [isReady])
  useEffect(() => (isCurrent ? playback.play() : playback.pause()), [playback, isCurrent])
  useEffect(() => (isCurrent ? shareSound(playback, sound) : undefined), [playback, sound, isCurrent])

  const togglePlayback = () => {
    if (isPlaying) return playback.pause()
    playback.setMuted(false)
    playback.play()
  }
  // A neighbour that waits for its turn has nothing to press yet.
  const isInHand = isCurrent && mountPlayer && !isFailed
  const isPaused = isInHand && !isPlaying && !wantsToPlay
  return (
    <View style={styles.page}>
      {mountPlayer ? (
        <YouTubePlayer
          film={film}
          playback={playback}
          title={video.title}
          shape={shape}
          still={video.image}
          showControls={false}
          fit={compact && !isTablet && shape < 1 ? 'cover' : 'contain'}
          resumeAfterBackground={props.resumeAfterBackground}
          onward={onNext && { label: 'Ver el siguiente', onPress: onNext }}
        />
      ) : (
        <NetworkPicture url={video.image} alt="" style={StyleSheet.absoluteFill} eager={isCurrent} />
      )}
      {isInHand && (
        <Pressable
          role="button"
          accessibilityLabel={isPlaying ? 'Pausar' : 'Reproducir'}
          onPress={() => {
            onToggleChrome?.()
            togglePlayback()
          }}
          style={[StyleSheet.absoluteFill, styles.middle]}
        >
          {isPaused && (
            <View style={styles.play}>
              <Icon name="play" size={52} color="#FFFFFF" filled />
            </View>
          )}
        </Pressable>
      )}
      {(props.showInfo || isPaused) && (
        <Fade colors={['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.78)']} style={styles.shade} />
      )}
      {isInHand && (
        <View style={[styles.sound, { top: insets.top + space.m }]}>
          <IconButton
            icon={playback.isMuted ? 'mute' : 'volume'}
            label={playback.isMuted ? 'Activar el sonido' : 'Silenciar'}
            color="#FFFFFF"
            onPress={() => playback.setMuted(!playback.isMuted)}
          />
        </View>
      )}
      <VideoInformation {...props} playback={playback} isPaused={isPaused} />
    </View>
  )
})

/** The film takes the sound that the reader wants, and tells what they want from now on. */
function shareSound(playback: VideoPlayback, sound: PagerSound) {
  if (playback.isMuted !== sound.isMuted) playback.setMuted(sound.isMuted)
  return reaction(() => playback.isMuted, sound.setMuted)
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: '#000000' },
  middle: { alignItems: 'center', justifyContent: 'center' },
  play: {
    width: 88,
    height: 88,
    borderRadius: radius.pill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.54)',
  },
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 260 },
  sound: {
    position: 'absolute',
    right: space.m,
    borderRadius: radius.pill,
    backgroundColor: 'rgba(0, 0, 0, 0.38)',
  },
})
