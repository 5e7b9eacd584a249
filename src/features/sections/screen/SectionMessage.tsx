import { FailureMessage } from '@/ui/loading/FailureMessage'
import { MessagePage } from '@/ui/loading/MessagePage'

interface SectionMessageProps {
  /** Why there is nothing; without a reason the section is empty. */
  failure: unknown
  onRetry: () => void
}

/** Stands for a section without a single item, and says whether there is none or none could be had. */
export function SectionMessage({ failure, onRetry }: SectionMessageProps) {
  return failure ? (
    <FailureMessage failure={failure} title="No pudimos cargar esta sección" onRetry={onRetry} />
  ) : (
    <MessagePage
      icon="newspaper"
      title="Aún no hay noticias aquí"
      message="Vuelve más tarde: esta sección se actualiza durante el día."
    />
  )
}
