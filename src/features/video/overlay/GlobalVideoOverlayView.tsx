import { observer } from 'mobx-react-lite'
import { useEffect, useMemo } from 'react'
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useRouter } from '@/navigation/RouterScope'
import { IconButton } from '@/ui/buttons/IconButton'
import { Entrance } from '@/ui/layout/Entrance'
import type { Insets } from '@/ui/layout/Insets'
import { restingPlace } from '@/ui/layout/restingPlace'
import { useTouchPlaces } from '@/ui/layout/touchPlaces'
import { radius, useScreen } from '@/ui/theme'
import { FilmPage } from '../player/FilmPage'
import { VideoFailure } from '../player/VideoFailure'
import { useVideo } from '../VideoScope'
import type { FloatingFilm } from './GlobalVideoOverlay'
import { useBrowserWindow } from './useBrowserWindow'

interface GlobalVideoOverlayViewProps {
  /** What the app's own bars take of the window, and the phone. */
  taken: Insets
}

/** Lies above all pages of the app, beside whatever is to be touched there. */
export const GlobalVideoOverlayView = observer(function GlobalVideoOverlayView({
  taken,
}: GlobalVideoOverlayViewProps) {
  const { shown } = useVideo().overlay
  return shown ? <Film key={shown.film} {...shown} taken={taken} /> : null
})

/** Of the row with its buttons. */
const buttonsHeight = 44

const Film = observer(function Film({ taken, ...floating }: FloatingFilm & GlobalVideoOverlayViewProps) {
  const { film, title, shape, playback, page } = floating
  const { overlay } = useVideo()
  const router = useRouter()
  const isInBrowserWindow = useBrowserWindow(floating)
  // Outside of the app there is room for nothing but the film.
  const isWholeWindow = overlay.isInPhoneWindow
  const { isTablet, isLow } = useScreen()
  const width = (isTablet && !isLow ? 320 : 240) * (shape < 1 ? 0.6 : 1)
  useEffect(() => {
    playback.setSeen(true)
    return () => playback.setSeen(false)
  }, [playback])
  const place = useRestingPlace({ width, height: width / shape + buttonsHeight }, taken, floating.side)
  const isSmall = !isWholeWindow && !isInBrowserWindow
  useEffect(() => {
    overlay.restAt(isSmall ? place : undefined)
    return () => overlay.restAt(undefined)
  }, [overlay, place, isSmall])

  const goBack =
    page &&
    (() => {
      overlay.sendBack()
      router.returnTo(page)
    })
  const close = () => {
    playback.pause()
    overlay.hide()
  }
  if (isInBrowserWindow) return null
  return (
    <Entrance
      duration={180}
      rise={24}
      style={isWholeWindow ? [styles.fill, styles.ground] : [styles.window, { left: place.x, top: place.y }]}
    >
      <Pressable accessibilityLabel={title} onPress={goBack} style={isWholeWindow && styles.fill}>
        <View style={isWholeWindow ? styles.fill : { width, aspectRatio: shape }}>
          {playback.state === 'failed' ? (
            <VideoFailure film={film} playback={playback} />
          ) : (
            <FilmPage film={film} title={title} playback={playback} shape={shape} showControls={false} />
          )}
        </View>
      </Pressable>
      {!isWholeWindow && (
        <View style={styles.buttons}>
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
          <IconButton icon="close" label="Cerrar el video" color="#FFFFFF" size={20} onPress={close} />
        </View>
      )}
    </Entrance>
  )
})

function useRestingPlace(size: { width: number; height: number }, taken: Insets, side?: 'left' | 'right') {
  const { width, height } = useWindowDimensions()
  const places = useTouchPlaces(taken.bottom)
  const { left, top, right, bottom } = taken
  const { width: ownWidth, height: ownHeight } = size
  return useMemo(() => {
    const room = { x: left, y: top, width: width - left - right, height: height - top - bottom }
    return restingPlace({ width: ownWidth, height: ownHeight }, room, places, side ?? 'right')
  }, [ownWidth, ownHeight, width, height, left, top, right, bottom, places, side])
}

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
  buttons: { flexDirection: 'row', justifyContent: 'space-between', height: buttonsHeight },
})
