import { ApiException } from '@/core/network/failures/ApiException'
import { FailureMessage } from '@/ui/loading/FailureMessage'
import { MessagePage } from '@/ui/loading/MessagePage'
import type { PageError } from '@/ui/webPage/PageError'

interface PageFailureProps {
  error: PageError
  onRetry: () => void
  /** For what is no longer where it was. */
  onSearch: () => void
}

const unreachable = new ApiException('', { kind: 'connection' })

/** Says why a page isn't there, and what can be done. */
export function PageFailure({ error, onRetry, onSearch }: PageFailureProps) {
  if (error.kind === 'unreachable')
    return <FailureMessage failure={unreachable} title="No pudimos abrir esta página" onRetry={onRetry} />
  const { title, message, icon } = wordsFor(error)
  const action = isGone(error)
    ? { label: 'Buscar', onPress: onSearch }
    : { label: error.kind === 'foreign' ? 'Abrir' : 'Reintentar', onPress: onRetry }
  return <MessagePage role="alert" icon={icon} title={title} message={message} action={action} />
}

const isGone = ({ kind, status }: PageError) => kind === 'status' && (status === 404 || status === 410)

function wordsFor(error: PageError) {
  const { kind } = error
  const icon = 'warning' as const
  if (isGone(error))
    return {
      icon: 'search' as const,
      title: 'Esta página ya no existe',
      message: 'Puede que haya cambiado de lugar.',
    }
  if (kind === 'status')
    return { icon, title: 'El sitio no pudo responder', message: 'Inténtalo de nuevo en unos minutos.' }
  if (kind === 'foreign')
    return {
      icon: 'external' as const,
      title: 'Este enlace lleva a otro sitio',
      message: 'Se abre aparte, en tu navegador.',
    }
  if (kind === 'redirects')
    return {
      icon,
      title: 'Esta página da vueltas',
      message: 'Nos lleva de una dirección a otra sin llegar a ninguna.',
    }
  if (kind === 'untrusted')
    return {
      icon,
      title: 'Esta página no es segura',
      message: 'No pudimos comprobar de quién es, así que no la abrimos.',
    }
  if (kind === 'ended')
    return { icon, title: 'La página se cerró', message: 'Tu teléfono necesitaba la memoria que ocupaba.' }
  return { icon, title: 'No pudimos abrir esta página' }
}
