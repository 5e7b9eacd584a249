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
  const action = isToBeSearched(error)
    ? { label: 'Buscar', onPress: onSearch }
    : { label: error.kind === 'foreign' ? 'Abrir' : 'Reintentar', onPress: onRetry }
  return <MessagePage role="alert" icon={icon} title={title} message={message} action={action} />
}

const isGone = ({ kind, status }: PageError) => kind === 'status' && (status === 404 || status === 410)
/** No second try would find it. */
const isToBeSearched = (error: PageError) => isGone(error) || error.kind === 'redirects'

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
    return { icon, title: 'El sitio no pudo responder', message: 'Inténtalo de nuevo en un momento.' }
  if (kind === 'foreign')
    return {
      icon: 'external' as const,
      title: 'Este enlace lleva a otro sitio',
      message: 'Se abre aparte, en tu navegador.',
    }
  if (kind === 'redirects')
    return {
      icon,
      title: 'Este enlace no llega a ninguna página',
      message: 'Prueba a buscarla.',
    }
  if (kind === 'untrusted')
    return {
      icon,
      title: 'Esta página no es segura',
      message: 'No pudimos comprobar de quién es, así que no la abrimos.',
    }
  if (kind === 'ended')
    return {
      icon,
      title: 'La página se cerró',
      message: 'A tu dispositivo le faltó memoria. Ábrela de nuevo.',
    }
  return { icon, title: 'No pudimos abrir esta página', message: 'Inténtalo de nuevo en un momento.' }
}
