import { useWindowDimensions } from 'react-native'
import { MessageView } from '@/ui/loading/MessageView'
import type { ArticleLoadError as LoadError } from '../store/ArticlePage'

const reasons = {
  missing: { icon: 'newspaper', message: 'El artículo no está disponible en este momento.' },
  unreachable: { icon: 'offline', message: 'Revisa tu conexión e inténtalo de nuevo.' },
} as const satisfies Record<LoadError, object>

interface ArticleLoadErrorProps {
  error: LoadError
  onRetry: () => void
}

export function ArticleLoadError({ error, onRetry }: ArticleLoadErrorProps) {
  const { height } = useWindowDimensions()
  return (
    <MessageView
      {...reasons[error]}
      title="No pudimos cargar el artículo"
      action={{ label: 'Reintentar', onPress: onRetry }}
      style={{ paddingTop: height * 0.1 }}
    />
  )
}
