import { StyleSheet, View } from 'react-native'
import { Entrance } from '@/ui/layout/Entrance'
import { Spinner } from '@/ui/loading/Spinner'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space, useTheme } from '@/ui/theme'

/** Lies over what is about to be replaced. It comes slowly: a quick answer never needs it. */
export function LoadingVeil() {
  const { roles } = useTheme()
  return (
    <Entrance duration={1500} style={styles.veil}>
      <View style={[StyleSheet.absoluteFill, styles.ground, { backgroundColor: roles.background }]} />
      <Spinner immediate />
      <AppTranslatableText role="status">Cargando contenido...</AppTranslatableText>
    </Entrance>
  )
}

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.l,
    pointerEvents: 'none',
  },
  ground: { opacity: 0.8 },
})
