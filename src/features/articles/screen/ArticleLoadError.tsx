import { ApiException } from '@/core/network/failures/ApiException'
import { home } from '@/navigation/placeRules'
import { useRouter } from '@/navigation/RouterScope'
import { FailureMessage } from '@/ui/loading/FailureMessage'
import { MessageView } from '@/ui/loading/MessageView'
import { useGrowth } from '@/ui/text/useGrowth'
import { space, useScreen } from '@/ui/theme'

interface ArticleLoadErrorProps {
  error: unknown
  /** Stands under headline and picture, not on an empty page. */
  isUnderHead: boolean
  onRetry: () => unknown
}

/** Looks like all messages of the app; only its place is its own. */
export function ArticleLoadError({ error, isUnderHead, onRetry }: ArticleLoadErrorProps) {
  const { height, isLow } = useScreen()
  // Large letters need the room themselves.
  const room = (40 + height * 0.16) / useGrowth()
  const router = useRouter()
  const look = {
    title: 'No pudimos cargar el artículo',
    isPageTitle: !isUnderHead,
    style: { paddingTop: isUnderHead || isLow ? space.xxl : room },
  }
  // There is none at this address, and asking again would bring none.
  if (error instanceof ApiException && error.statusCode === 404)
    return (
      <MessageView
        {...look}
        icon="newspaper"
        message="El artículo no está disponible en este momento."
        action={{ label: 'Ir a la portada', onPress: () => router.go(home) }}
      />
    )
  return <FailureMessage {...look} failure={error} fillsPage={false} onRetry={onRetry} />
}
