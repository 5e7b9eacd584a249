import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View, type ViewInstance } from 'react-native'
import { usePage } from '@/navigation/RouterScope'
import { Button } from '@/ui/buttons/Button'
import { IconButton } from '@/ui/buttons/IconButton'
import { Spinner } from '@/ui/loading/Spinner'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { radius, space } from '@/ui/theme'
import { useVideo } from '../VideoScope'
import { FilmPage, type FilmPageProps } from './FilmPage'
import { useFloating } from './useFloating'
import { useInSight } from './useInSight'
import { useNetworkWatch } from './useNetworkWatch'
import { type Onward, VideoFailure } from './VideoFailure'
import type { VideoPlayback } from './VideoPlayback'

interface YouTubePlayerProps extends FilmPageProps {
  /** Shown until the film moves, and when it can't. */
  still?: string
  /** The reader may take the film along while they read on. */
  enablePip?: boolean
  /** What else there is to see where this film can't be shown. */
  onward?: Onward
}

/** A film of the video platform, as large as its place. It plays only while it is seen. */
export const YouTubePlayer = observer(function YouTubePlayer(props: YouTubePlayerProps) {
  const { film, playback, still, enablePip = false, onward } = props
  const { overlay } = useVideo()
  const { isActive } = usePage()
  const place = useRef<ViewInstance>(null)
  const isInSight = useInSight(place) && isActive
  const { isAway, float } = useFloating(props)
  const isFullScreen = useIsFullScreen(playback)
  const isElsewhere = isAway || isFullScreen
  useEffect(() => {
    if (!isElsewhere) playback.setSeen(isInSight, isInSight && overlay.holdsBack(playback))
  }, [playback, overlay, isInSight, isElsewhere])
  useNetworkWatch(playback)

  const { state, hasBegun, isPlaying, wantsToPlay, isFloating } = playback
  const isFailed = state === 'failed'
  const isComing = !hasBegun && (state === 'loading' || wantsToPlay)
  return (
    <View ref={place} style={styles.place}>
      {still !== undefined && (
        // Over the film until it moves, then behind it, where one of other proportions leaves room.
        <View
          pointerEvents="none"
          style={[StyleSheet.absoluteFill, isComing && !isFailed ? styles.above : styles.faded]}
        >
          <NetworkPicture url={still} alt="" style={StyleSheet.absoluteFill} eager />
        </View>
      )}
      {!isAway && !isFailed && <FilmPage key={film} {...props} />}
      {isComing && !isAway && !isFailed && (
        <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.above, styles.middle]}>
          <Spinner size={40} color="#FFFFFF" />
        </View>
      )}
      {isAway && (
        <View style={[StyleSheet.absoluteFill, styles.middle]}>
          <Button
            label="Ver el video aquí"
            kind="outlined"
            shape="pill"
            color="#FFFFFF"
            onPress={overlay.takeBack}
          />
        </View>
      )}
      {isFailed && !isAway && <VideoFailure film={film} playback={playback} onward={onward} />}
      {enablePip && !isAway && isPlaying && !isFloating && (
        <View style={styles.corner}>
          <IconButton
            icon="pictureInPicture"
            label="Seguir viendo en una ventana pequeña"
            color="#FFFFFF"
            size={20}
            onPress={float}
          />
        </View>
      )}
    </View>
  )
})

/** As long as a phone takes to turn back and put everything in its place again. */
const turning = 1000

/** Until the page around a film that filled the screen stands still. */
function useIsFullScreen({ isFullScreen }: VideoPlayback) {
  const [isFull, setFull] = useState(isFullScreen)
  useEffect(() => {
    const timer = setTimeout(() => setFull(isFullScreen), isFullScreen ? 0 : turning)
    return () => clearTimeout(timer)
  }, [isFullScreen])
  return isFull || isFullScreen
}

const styles = StyleSheet.create({
  place: { flex: 1, overflow: 'hidden', backgroundColor: '#000000' },
  middle: { alignItems: 'center', justifyContent: 'center' },
  above: { zIndex: 1 },
  faded: { opacity: 0.3 },
  corner: {
    position: 'absolute',
    top: space.s,
    right: space.s,
    borderRadius: radius.pill,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.3)',
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
})
