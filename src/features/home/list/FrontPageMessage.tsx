import { isForWantOfConnection } from '@/core/network/failures/ApiException'
import { FailureMessage } from '@/ui/loading/FailureMessage'

interface FrontPageMessageProps {
  /** Why there is nothing; without a reason the newsroom sent an empty page. */
  failure: unknown
  onRetry: () => void
}

/** In place of a front page that could not be had, on a device that has none from an earlier visit. */
export function FrontPageMessage({ failure, onRetry }: FrontPageMessageProps) {
  const title = isForWantOfConnection(failure) ? 'La portada te espera' : 'No pudimos cargar la portada'
  return <FailureMessage failure={failure} title={title} onRetry={onRetry} />
}
