import { StyleSheet, View } from 'react-native'
import { Button } from '@/ui/buttons/Button'
import { AppText } from '@/ui/text/AppText'
import { space } from '@/ui/theme'
import { useVideo } from '../VideoScope'
import type { VideoPlayback } from './VideoPlayback'

/** Only elsewhere: the film's owner forbids other sites to show it. */
const elsewhere = new Set([101, 150])

export function VideoFailure({ film, playback }: { film: string; playback: VideoPlayback }) {
  const { openOutside } = useVideo()
  const { error = 0 } = playback
  const reason =
    error === 100
      ? 'Este video ya no está disponible.'
      : elsewhere.has(error)
        ? 'Este video solo se puede ver en YouTube.'
        : 'No se pudo cargar el video.'
  return (
    <View style={styles.box}>
      <AppText variant="body" role="alert" style={styles.white}>
        {reason}
      </AppText>
      <View style={styles.actions}>
        {error !== 100 && !elsewhere.has(error) && (
          <Button label="Reintentar" icon="replay" shape="pill" onPress={playback.retry} />
        )}
        {error !== 100 && (
          <Button
            label="Abrir en YouTube"
            kind="outlined"
            shape="pill"
            color="#FFFFFF"
            onPress={() => openOutside(`https://www.youtube.com/watch?v=${encodeURIComponent(film)}`)}
          />
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space.l, padding: space.l },
  actions: { flexDirection: 'row', gap: space.m },
  white: { color: '#FFFFFF', textAlign: 'center' },
})
