import { StyleSheet, View } from 'react-native'
import { Entrance } from '@/ui/layout/Entrance'
import { MessageView } from '@/ui/loading/MessageView'
import { Spinner } from '@/ui/loading/Spinner'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space, useTheme } from '@/ui/theme'

/** On an empty page, or over what is about to be replaced. It comes slowly: a quick answer never needs it. */
export function OpinionLoading({ isOver = false }: { isOver?: boolean }) {
  const { roles } = useTheme()
  return (
    <Entrance duration={isOver ? 1500 : 700} style={[styles.coming, isOver && StyleSheet.absoluteFill]}>
      {isOver && (
        // By night as dark as the page: white would dazzle.
        <View style={[StyleSheet.absoluteFill, styles.veil, { backgroundColor: roles.background }]} />
      )}
      <Spinner immediate />
      <AppTranslatableText role="status" style={styles.status}>
        {isOver ? 'Cargando contenido...' : 'Cargando artículos de opinión...'}
      </AppTranslatableText>
    </Entrance>
  )
}

/** For a day on which nobody wrote. The cartoons are of every day, and stand below it. */
export function OpinionNothing() {
  return (
    <View role="status" style={styles.nothing}>
      <MessageView icon="newspaper" title={'No hay contenido disponible\npara la fecha seleccionada'} />
    </View>
  )
}

const styles = StyleSheet.create({
  nothing: { paddingTop: space.xxxl, paddingBottom: space.l },
  coming: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.l,
    padding: space.xl,
    pointerEvents: 'none',
  },
  veil: { opacity: 0.8 },
  status: { textAlign: 'center' },
})
