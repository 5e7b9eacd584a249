import { observer } from 'mobx-react-lite'
import { useEffect, useRef } from 'react'
import { StyleSheet, View, type ViewInstance } from 'react-native'
import { usePage } from '@/navigation/RouterScope'
import { Button } from '@/ui/buttons/Button'
import { IconButton } from '@/ui/buttons/IconButton'
import { Spinner } from '@/ui/loading/Spinner'
import { useLasting } from '@/ui/loading/useLasting'
import { radius } from '@/ui/theme'
import { useVideo } from '../VideoScope'
import { FilmPage, type FilmPageProps } from './FilmPage'
import { FilmStill } from './FilmStill'
import { mayComeYet } from './frameMessages'
import type { PlayerSlot } from './PlayerSlot'
import { useFloating } from './useFloating'
import { useInSight } from './useInSight'
import { useNetworkWatch } from './useNetworkWatch'
import { useReturnIntoSight } from './useReturnIntoSight'
import { useUntilTurned } from './useUntilTurned'
import { type Onward, VideoFailure } from './VideoFailure'

interface YouTubePlayerProps extends Omit<FilmPageProps, 'isWaiting'> {
  /** Where the film was found, for one whose name the link doesn't tell. */
  link?: string
  slot?: PlayerSlot
  /** Shown until the film moves, and when it can't. */
  still?: string
  /** The reader may take the film along while they read on. */
  enablePip?: boolean
  /** What else there is to see where this film can't be shown. */
  onward?: Onward
}

/** A film of the video platform, as large as its place. It plays only while it is seen. */
export const YouTubePlayer = observer(function YouTubePlayer(props: YouTubePlayerProps) {
  const { slot = 'active', link, still, enablePip = false, onward, ...page } = props
  const { film, playback, shape } = page
  const isBare = page.showControls === false
  const { overlay } = useVideo()
  const { isActive } = usePage()
  const place = useRef<ViewInstance>(null)
  const isInSight = useInSight(place, isActive && slot === 'active')
  const { isAway, float } = useFloating(props)
  // On a page that another one covers it waits for its reader.
  useReturnIntoSight(place, playback, isInSight || !isActive)
  const isFullScreen = useUntilTurned(playback.isFullScreen)
  const isElsewhere = isAway || isFullScreen
  const isHeldBack = isInSight && overlay.holdsBack(playback)
  useEffect(() => {
    if (!isElsewhere) playback.setSeen(isInSight, isHeldBack)
  }, [playback, isInSight, isHeldBack, isElsewhere])
  const isNext = overlay.isFollowedBy(playback)
  useEffect(() => {
    if (isNext) overlay.close()
  }, [overlay, isNext])
  useNetworkWatch(playback)

  const { state, fault, hasBegun, isPlaying, isPaused, isFloating } = playback
  const isFailed = state === 'failed'
  // Of a page that never came nothing can be had any more.
  const hasPage = !isAway && !(isFailed && mayComeYet(fault))
  // The platform's own cover has buttons to touch.
  const isCovered = !isFailed && !hasBegun && (!isPaused || state === 'loading' || isBare)
  const isSlow = useLasting(isCovered && !isPaused && !isAway && slot === 'active', anInstant)
  return (
    <View ref={place} style={styles.place}>
      {still !== undefined && (
        // Over the film until it moves; then behind it, where one of other proportions leaves room.
        <View pointerEvents="none" style={[StyleSheet.absoluteFill, isCovered ? styles.above : styles.faded]}>
          <FilmStill picture={still} shape={shape} fit={isBare && isCovered ? page.fit : 'cover'} />
        </View>
      )}
      {hasPage && (
        <View aria-hidden={isFailed} style={[StyleSheet.absoluteFill, isFailed && styles.hidden]}>
          <FilmPage key={playback.attempt} {...page} isWaiting={slot === 'cold'} />
        </View>
      )}
      {isSlow && (
        <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.above, styles.middle]}>
          <Spinner size={40} color="#FFFFFF" />
        </View>
      )}
      {isAway && (
        <View style={[StyleSheet.absoluteFill, styles.middle, shape < 1 && styles.aboveWindow]}>
          <Button
            label="Ver el video aquí"
            kind="outlined"
            shape="pill"
            color="#FFFFFF"
            onPress={overlay.takeBack}
          />
        </View>
      )}
      {isFailed && !isAway && <VideoFailure {...{ film, link, playback, onward }} />}
      {/* While it rests, the platform's own buttons are in that corner. */}
      {enablePip && !isAway && isPlaying && !isFloating && (
        <View style={styles.corner}>
          <View style={styles.disc} />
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

/** Nobody needs to be told to wait for less. */
const anInstant = 300

/** Behind the sign for the small window. */
const disc = 35

const styles = StyleSheet.create({
  place: { flex: 1, overflow: 'hidden', backgroundColor: '#000000' },
  middle: { alignItems: 'center', justifyContent: 'center' },
  above: { zIndex: 1 },
  /** Over an upright film the small window hides the middle. */
  aboveWindow: { justifyContent: 'flex-start', paddingTop: '30%' },
  faded: { opacity: 0.3 },
  hidden: { opacity: 0 },
  /** There is more to touch than to see. */
  corner: { position: 'absolute', top: 20 - (44 - disc) / 2, right: 16 - (44 - disc) / 2 },
  disc: {
    position: 'absolute',
    top: (44 - disc) / 2,
    left: (44 - disc) / 2,
    width: disc,
    height: disc,
    borderRadius: radius.pill,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.3)',
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.3)',
  },
})
