import { MessagePage } from '@/ui/loading/MessagePage'

/** Stands for a section without a single item, and says whether there is none or none could be had. */
export function SectionMessage({ isFailure, onRetry }: { isFailure: boolean; onRetry: () => void }) {
  return isFailure ? (
    <MessagePage
      role="alert"
      icon="offline"
      title="No pudimos cargar esta sección"
      message="Revisa tu conexión e inténtalo de nuevo."
      action={{ label: 'Reintentar', onPress: onRetry }}
    />
  ) : (
    <MessagePage
      icon="newspaper"
      title="Aún no hay noticias aquí"
      message="Vuelve más tarde: esta sección se actualiza durante el día."
    />
  )
}
