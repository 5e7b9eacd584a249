import { ApiException } from '@/core/network/failures/ApiException'
import { MessagePage } from '@/ui/loading/MessagePage'

interface FrontPageMessageProps {
  /** Why there is nothing; without a reason the newsroom sent an empty page. */
  failure: unknown
  onRetry: () => void
}

/** In place of a front page that could not be had, on a device that has none from an earlier visit. */
export function FrontPageMessage({ failure, onRetry }: FrontPageMessageProps) {
  const action = { label: 'Reintentar', onPress: onRetry }
  return isUnreachable(failure) ? (
    <MessagePage
      role="alert"
      icon="offline"
      title="La portada te espera"
      message="No hay conexión a internet. Cuando vuelva, aquí estarán las noticias."
      action={action}
    />
  ) : (
    <MessagePage
      role="alert"
      icon="newspaper"
      title="La portada no llegó"
      message="Tuvimos un problema para traer las noticias. Inténtalo de nuevo en un momento."
      action={action}
    />
  )
}

function isUnreachable(failure: unknown): boolean {
  return failure instanceof ApiException && (failure.kind === 'connection' || failure.kind === 'timeout')
}
