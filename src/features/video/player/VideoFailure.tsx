import { StyleSheet, View } from 'react-native'
import { watchAddress } from '@/features/news/model/youtubeLinks'
import { Button } from '@/ui/buttons/Button'
import { Icon } from '@/ui/icons/Icon'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space } from '@/ui/theme'
import { useVideo } from '../VideoScope'
import { type FilmFault, mayComeYet } from './frameMessages'
import type { VideoPlayback } from './VideoPlayback'

/** Another thing to see instead. */
export interface Onward {
  label: string
  onPress: () => void
}

const reasons: Record<FilmFault, string> = {
  removed: 'Este video ya no está disponible.',
  forbidden: 'Este video solo se puede ver en YouTube.',
  unreachable: 'No se pudo cargar el reproductor de YouTube.',
  nameless: 'No se pudo extraer el ID del video.',
  offline: 'No hay conexión a internet. El video se cargará cuando vuelva.',
}

interface VideoFailureProps {
  film: string
  /** Where a film without a name may be found. */
  link?: string
  playback: VideoPlayback
  onward?: Onward
  /** There is room for the words and one way out. */
  isSmall?: boolean
}

/** Why a film can't be seen here, and what the reader can do. */
export function VideoFailure({ film, link, playback, onward, isSmall = false }: VideoFailureProps) {
  const { openOutside } = useVideo()
  const { fault = 'unreachable' } = playback
  const isNameless = fault === 'nameless'
  const isWorthATry = mayComeYet(fault)
  const address = isNameless ? link : watchAddress(film)
  const isElsewhere = isNameless || (fault === 'unreachable' && !isSmall) || fault === 'forbidden'
  return (
    <View style={[StyleSheet.absoluteFill, styles.box]}>
      {/* A larger one would push the buttons out of a film in an article. */}
      {!isSmall && <Icon name={fault === 'offline' ? 'offline' : 'warning'} size={32} color="#FFFFFF" />}
      <AppTranslatableText variant="label" role="alert" style={styles.reason}>
        {reasons[fault]}
      </AppTranslatableText>
      <View style={styles.actions}>
        {(isWorthATry || isNameless) && (
          <Button label="Reintentar" icon="refresh" shape="pill" onPress={playback.retry} />
        )}
        {isElsewhere && address && (
          <Button
            label="Abrir en YouTube"
            icon="external"
            kind="outlined"
            shape="pill"
            color="#FFFFFF"
            onPress={() => openOutside(address)}
          />
        )}
        {!isWorthATry && onward && <Button {...onward} kind="outlined" shape="pill" color="#FFFFFF" />}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', gap: space.m, padding: space.l },
  reason: { color: '#FFFFFF', textAlign: 'center', maxWidth: 320 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: space.m },
})
