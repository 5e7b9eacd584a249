import { StyleSheet, View } from 'react-native'
import { Logo } from '@/ui/brand/Logo'
import { Button } from '@/ui/buttons/Button'
import { AppText } from '@/ui/text/AppText'
import { space, useTheme } from '@/ui/theme'

/** Stands in place of an app that could not start, so that nobody waits before a launch picture. */
export function StartFailedView({ onRetry }: { onRetry: () => void }) {
  const { roles } = useTheme()
  return (
    <View style={[styles.screen, { backgroundColor: roles.background }]}>
      <Logo height={26} color={roles.text} />
      <AppText variant="headline" role="heading" style={styles.centred}>
        No pudimos abrir la aplicación
      </AppText>
      <AppText variant="summary" style={styles.centred}>
        Algo falló al iniciar. Inténtalo de nuevo; si vuelve a ocurrir, cierra la aplicación y ábrela otra
        vez.
      </AppText>
      <Button label="Reintentar" icon="refresh" onPress={onRetry} />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space.l, padding: space.xxl },
  centred: { textAlign: 'center', maxWidth: 420 },
})
