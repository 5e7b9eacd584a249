import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useRouter } from '@/navigation/RouterScope'
import { IconButton } from '@/ui/buttons/IconButton'
import { Entrance } from '@/ui/layout/Entrance'
import type { Insets } from '@/ui/layout/geometry'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { radius, useScreen } from '@/ui/theme'
import { useFrameLife } from '@/ui/webPage/useFrameLife'
import { FilmPage } from '../player/FilmPage'
import { FilmStill } from '../player/FilmStill'
import { useNetworkWatch } from '../player/useNetworkWatch'
import { VideoFailure } from '../player/VideoFailure'
import { useVideo } from '../VideoScope'
import type { FloatingFilm } from './GlobalVideoOverlay'
import { useBrowserWindow } from './useBrowserWindow'
import { useMovableWindow } from './useMovableWindow'

interface GlobalVideoOverlayViewProps {
  /** What the app's own bars take of the window, and the phone. */
  taken: Insets
  /** The reader has something else to do for now. */
  isWaiting: boolean
}

/** Lies above all pages of the app, beside whatever is to be touched there. */
export const GlobalVideoOverlayView = observer(function GlobalVideoOverlayView({
  taken,
  isWaiting,
}: GlobalVideoOverlayViewProps) {
  const { shown } = useVideo().overlay
  return shown ? <Film key={shown.film} {...shown} taken={taken} isWaiting={isWaiting} /> : null
})

/** Of the row or column with its buttons. */
const buttons = 44

/** Upright films have their buttons beside them, all have in a low window: there must be room above and below. */
function sizesOf(shape: number, { isTablet, isLow }: ReturnType<typeof useScreen>) {
  const isUpright = shape < 1
  const isBeside = isUpright || isLow
  const usual = isUpright ? (isTablet ? 300 : 220) : (isTablet ? 320 : 240) / shape
  const height = isLow ? (isUpright ? 160 : 3 * buttons) : usual
  const width = height * shape
  return {
    film: { width, height },
    isBeside,
    whole: isBeside ? { width: width + buttons, height } : { width, height: height + buttons },
  }
}

const Film = observer(function Film(props: FloatingFilm & GlobalVideoOverlayViewProps) {
  const { taken, isWaiting, ...floating } = props
  const { film, title, shape, playback, still, page } = floating
  const { overlay } = useVideo()
  const router = useRouter()
  const name = useTranslated(title)
  const isInBrowserWindow = useBrowserWindow(floating)
  // The page that it was taken from may be gone, or there was none.
  useNetworkWatch(playback)
  // Outside of the app there is room for nothing but the film.
  const isWholeWindow = overlay.isInPhoneWindow
  const size = sizesOf(shape, useScreen())
  // Where a page has fields, browsers end the film's own page.
  const isEnded = useFrameLife('film') === 'ends'
  const isHidden = (isWaiting || isEnded) && !isWholeWindow && !isInBrowserWindow
  useEffect(() => {
    if (isHidden) return
    playback.setSeen(true)
    return () => playback.setSeen(false)
  }, [playback, isHidden])
  const { resting, place, movements, isStill } = useMovableWindow(size.whole, taken, floating.side)
  const isSmall = !isWholeWindow && !isInBrowserWindow && !isHidden
  useEffect(() => {
    overlay.restAt(isSmall ? resting : undefined)
    return () => overlay.restAt(undefined)
  }, [overlay, resting, isSmall])

  const goBack =
    page &&
    (() => {
      overlay.sendBack()
      router.returnTo(page)
    })
  if (isInBrowserWindow || isHidden) return null
  return (
    <Entrance
      duration={180}
      rise={24}
      style={
        isWholeWindow
          ? [styles.fill, styles.ground]
          : [styles.window, size.isBeside && styles.beside, { left: place.x, top: place.y }]
      }
    >
      <View {...(!isWholeWindow && movements)} style={isWholeWindow ? styles.fill : styles.handle}>
        <Pressable
          accessibilityLabel={name}
          onPress={() => isStill() && goBack?.()}
          // "Volver al video" does the same.
          tabIndex={-1}
          style={isWholeWindow && styles.fill}
        >
          <View style={isWholeWindow ? styles.fill : size.film}>
            {playback.state === 'failed' ? (
              <VideoFailure film={film} playback={playback} isSmall />
            ) : (
              <FilmPage film={film} title={title} playback={playback} shape={shape} showControls={false} />
            )}
            {still !== undefined && playback.state !== 'failed' && !playback.hasBegun && (
              <View pointerEvents="none" style={styles.fill}>
                <FilmStill picture={still} shape={shape} />
              </View>
            )}
          </View>
        </Pressable>
      </View>
      {!isWholeWindow && (
        <View style={[styles.buttons, size.isBeside && styles.column]}>
          <IconButton
            icon={playback.isPlaying ? 'pause' : 'play'}
            label={playback.isPlaying ? 'Pausar' : 'Reproducir'}
            color="#FFFFFF"
            size={20}
            filled
            onPress={playback.isPlaying ? playback.pause : playback.play}
          />
          {goBack && (
            <IconButton icon="expand" label="Volver al video" color="#FFFFFF" size={20} onPress={goBack} />
          )}
          <IconButton
            icon="close"
            label="Cerrar el video"
            color="#FFFFFF"
            size={20}
            onPress={overlay.close}
          />
        </View>
      )}
    </Entrance>
  )
})

const styles = StyleSheet.create({
  fill: StyleSheet.absoluteFill,
  window: {
    position: 'absolute',
    borderRadius: radius.m,
    overflow: 'hidden',
    backgroundColor: '#000000',
    boxShadow: '0 4px 20px rgba(0, 0, 0, 0.45)',
  },
  ground: { backgroundColor: '#000000' },
  // Otherwise browsers scroll the page below the finger.
  handle: { touchAction: 'none', userSelect: 'none' } as object,
  beside: { flexDirection: 'row' },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  column: { flexDirection: 'column' },
})
