import { StyleSheet, View } from 'react-native'
import { Button } from '@/ui/buttons/Button'
import { Icon } from '@/ui/icons/Icon'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space, useTheme } from '@/ui/theme'

const texts = {
  failure: {
    icon: 'offline',
    title: 'No pudimos cargar esta sección',
    hint: 'Revisa tu conexión e inténtalo de nuevo.',
  },
  empty: {
    icon: 'newspaper',
    title: 'Aún no hay noticias aquí',
    hint: 'Vuelve más tarde: esta sección se actualiza durante el día.',
  },
} as const

/** Stands for a section without a single item, and says whether there is none or none could be had. */
export function SectionMessage({ isFailure, onRetry }: { isFailure: boolean; onRetry: () => void }) {
  const { roles } = useTheme()
  const { icon, title, hint } = texts[isFailure ? 'failure' : 'empty']
  return (
    <View role={isFailure ? 'alert' : 'status'} style={styles.message}>
      <Icon name={icon} size={44} color={roles.textTertiary} />
      <AppTranslatableText variant="title" role="heading" style={styles.centred}>
        {title}
      </AppTranslatableText>
      <AppTranslatableText variant="summary" style={styles.centred}>
        {hint}
      </AppTranslatableText>
      {isFailure && <Button label="Reintentar" icon="refresh" onPress={onRetry} style={styles.button} />}
    </View>
  )
}

const styles = StyleSheet.create({
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space.s, padding: space.xxl },
  centred: { textAlign: 'center' },
  button: { marginTop: space.m },
})
