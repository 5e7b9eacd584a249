import { StyleSheet, View } from 'react-native'
import { Button } from '@/ui/buttons/Button'
import { Icon } from '@/ui/icons/Icon'
import { AppText } from '@/ui/text/AppText'
import { space, useTheme } from '@/ui/theme'
import type { ArticleLoadError as LoadError } from '../store/ArticlePage'

const hints: Record<LoadError, string> = {
  missing: 'El artículo no está disponible en este momento.',
  unreachable: 'Revisa tu conexión e inténtalo de nuevo.',
}

interface ArticleLoadErrorProps {
  error: LoadError
  onRetry: () => void
}

export function ArticleLoadError({ error, onRetry }: ArticleLoadErrorProps) {
  const { roles } = useTheme()
  return (
    <View role="alert" style={styles.message}>
      <Icon name={error === 'missing' ? 'newspaper' : 'offline'} size={44} color={roles.textTertiary} />
      <AppText variant="title" role="heading" style={styles.centred}>
        No pudimos cargar el artículo
      </AppText>
      <AppText variant="summary" style={styles.centred}>
        {hints[error]}
      </AppText>
      <Button label="Reintentar" icon="refresh" onPress={onRetry} style={styles.button} />
    </View>
  )
}

const styles = StyleSheet.create({
  message: { alignItems: 'center', gap: space.s, paddingHorizontal: 28, paddingVertical: space.xxxl },
  centred: { textAlign: 'center' },
  button: { marginTop: space.m },
})
