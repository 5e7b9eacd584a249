import { observer } from 'mobx-react-lite'
import { useEffect, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Article } from '@/features/news/model/Article'
import { useIsTablet } from '@/ui/theme'
import { filmShape } from '../links/filmShape'
import type { PagerSound } from '../pager/PagerSound'
import { FilmStill } from '../player/FilmStill'
import type { PlayerSlot } from '../player/PlayerSlot'
import { useVideoPlayback } from '../player/useVideoPlayback'
import { YouTubePlayer } from '../player/YouTubePlayer'
import { FilmTouch } from './FilmTouch'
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

interface VideoPlayerPageProps {
  video: Article
  /** As the video platform calls it. */
  film: string
  /** Where it lies among all pages. */
  page: number
  /** Rank in the list, from 1. */
  position: number
  /** The film before the reader plays by itself. */
  slot: PlayerSlot
  /** Without a player the page shows the film's still. */
  mountPlayer: boolean
  sound: PagerSound
  options: VideoPageOptions
  onLoaded: () => void
  /** Where a film can't be shown, the next one can. */
  onNext?: () => void
}

/** One film, as large as the screen, with what a reader can do with it. The same for each film that comes to its place. */
export const VideoPlayerPage = observer(function VideoPlayerPage(props: VideoPlayerPageProps) {
  const { video, film, page, position, slot, mountPlayer, sound, options, onLoaded, onNext } = props
  const playback = useVideoPlayback(film, { isMuted: sound.isMuted }, page)
  const isTablet = useIsTablet()
  const shape = playback.shape ?? filmShape(video.videoUrl, video.image)
  const fit = options.compact && !isTablet && shape < 1 ? 'cover' : 'contain'
  const isCurrent = slot === 'active'

  const isReady = slot !== 'cold' && playback.state !== 'loading'
  useEffect(() => {
    if (isReady) onLoaded()
  }, [isReady, onLoaded])
  useEffect(() => (isCurrent ? sound.follow(playback) : undefined), [playback, sound, isCurrent])
  useEffect(() => {
    if (isCurrent) playback.beginAnew()
  }, [playback, isCurrent])
  const onward = useMemo(() => onNext && { label: 'Ver el siguiente', onPress: onNext }, [onNext])
  return (
    <View style={styles.page}>
      {mountPlayer ? (
        <YouTubePlayer
          film={film}
          link={video.videoUrl}
          playback={playback}
          slot={slot}
          title={video.title}
          shape={shape}
          still={video.image}
          showControls={false}
          fit={fit}
          resumeAfterBackground={options.resumeAfterBackground}
          onward={onward}
        />
      ) : (
        <FilmStill picture={video.image} shape={shape} fit={fit} eager={isCurrent} />
      )}
      <FilmTouch playback={playback} isCurrent={isCurrent} onToggleChrome={options.onToggleChrome} />
      <VideoInformation key={page} {...{ video, position, isCurrent, playback, options }} />
    </View>
  )
})

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: '#000000' },
})
