import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useRouter } from '@/navigation/RouterScope'
import { IconButton } from '@/ui/buttons/IconButton'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { radius, space } from '@/ui/theme'
import { FilmPage } from '../player/FilmPage'
import { useVideo } from '../VideoScope'
import type { FilmInWindow } from './SmallWindow'

/** Lies above all pages of the app. */
export const SmallWindowView = observer(function SmallWindowView() {
  const { shown } = useVideo().smallWindow
  return shown ? <Film key={shown.film} {...shown} /> : null
})

function Film({ film, title, playback, page }: FilmInWindow) {
  const { smallWindow } = useVideo()
  const router = useRouter()
  const insets = useSafeInsets()
  useEffect(() => {
    playback.setSeen(true)
    return () => playback.setSeen(false)
  }, [playback])
  return (
    <View style={[styles.window, { bottom: insets.bottom + 72 }]}>
      <View style={styles.film}>
        <FilmPage film={film} title={title} playback={playback} />
      </View>
      <View style={styles.buttons}>
        <IconButton
          icon="expand"
          label="Volver al video"
          color="#FFFFFF"
          onPress={() => {
            const isThere = router.stack.some(({ key }) => key === page.key)
            router.returnTo(page)
            // A page opened anew takes the film when the reader says so.
            if (isThere) smallWindow.close()
          }}
        />
        <IconButton
          icon="close"
          label="Cerrar el video"
          color="#FFFFFF"
          onPress={() => {
            playback.pause()
            smallWindow.close()
          }}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  window: {
    position: 'absolute',
    right: space.m,
    width: 240,
    borderRadius: radius.m,
    overflow: 'hidden',
    backgroundColor: '#000000',
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.4)',
  },
  film: { width: '100%', aspectRatio: 16 / 9 },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
})
