import { useWindowDimensions } from 'react-native'
import { MessageView } from '@/ui/loading/MessageView'
import { space } from '@/ui/theme'
import type { ArticleLoadError as LoadError } from '../store/ArticlePage'

const reasons = {
  missing: { icon: 'newspaper', message: 'El artículo no está disponible en este momento.' },
  unreachable: { icon: 'offline', message: 'Revisa tu conexión e inténtalo de nuevo.' },
} as const satisfies Record<LoadError, object>

interface ArticleLoadErrorProps {
  error: LoadError
  /** Stands under headline and picture, not on an empty page. */
  isUnderHead: boolean
  onRetry: () => void
}

export function ArticleLoadError({ error, isUnderHead, onRetry }: ArticleLoadErrorProps) {
  const { height } = useWindowDimensions()
  return (
    <MessageView
      {...reasons[error]}
      isPageTitle={!isUnderHead}
      title="No pudimos cargar el artículo"
      action={{ label: 'Reintentar', onPress: onRetry }}
      style={{ paddingTop: isUnderHead ? space.xxl : height * 0.1 }}
    />
  )
}
