import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useRouter } from '@/navigation/RouterScope'
import { IconButton } from '@/ui/buttons/IconButton'
import { Entrance } from '@/ui/layout/Entrance'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { radius, space, useIsTablet } from '@/ui/theme'
import { FilmPage } from '../player/FilmPage'
import { VideoFailure } from '../player/VideoFailure'
import { useVideo } from '../VideoScope'
import type { FloatingFilm } from './GlobalVideoOverlay'
import { useBrowserWindow } from './useBrowserWindow'

/** Lies above all pages of the app, and above what stands at the `foot` of the screen. */
export const GlobalVideoOverlayView = observer(function GlobalVideoOverlayView({ foot }: { foot: number }) {
  const { shown } = useVideo().overlay
  return shown ? <Film key={shown.film} {...shown} foot={foot} /> : null
})

/** Above the bar with the tabs. */
const aboveTabs = 76

interface FilmProps extends FloatingFilm {
  foot: number
}

const Film = observer(function Film({ foot, ...floating }: FilmProps) {
  const { film, title, shape, playback, page, side = 'right' } = floating
  const { overlay } = useVideo()
  const router = useRouter()
  const insets = useSafeInsets()
  const isInBrowserWindow = useBrowserWindow(floating)
  // Outside of the app there is room for nothing but the film.
  const isWholeWindow = overlay.isInPhoneWindow
  const width = (useIsTablet() ? 320 : 240) * (shape < 1 ? 0.6 : 1)
  useEffect(() => {
    playback.setSeen(true)
    return () => playback.setSeen(false)
  }, [playback])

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
      style={
        isWholeWindow
          ? [styles.fill, styles.ground]
          : [styles.window, { [side]: space.m, bottom: insets.bottom + Math.max(aboveTabs, foot + space.s) }]
      }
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
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
})
