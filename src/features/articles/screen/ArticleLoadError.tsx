import { useWindowDimensions } from 'react-native'
import { ApiException } from '@/core/network/failures/ApiException'
import { FailureMessage } from '@/ui/loading/FailureMessage'
import { space } from '@/ui/theme'

interface ArticleLoadErrorProps {
  error: unknown
  /** Stands under headline and picture, not on an empty page. */
  isUnderHead: boolean
  onRetry: () => void
}

export function ArticleLoadError({ error, isUnderHead, onRetry }: ArticleLoadErrorProps) {
  const { height } = useWindowDimensions()
  const isMissing = error instanceof ApiException && error.statusCode === 404
  return (
    <FailureMessage
      failure={error}
      {...(isMissing && { icon: 'newspaper', message: 'El artículo no está disponible en este momento.' })}
      fillsPage={false}
      isPageTitle={!isUnderHead}
      title="No pudimos cargar el artículo"
      onRetry={onRetry}
      style={{ paddingTop: isUnderHead ? space.xxl : height * 0.1 }}
    />
  )
}
