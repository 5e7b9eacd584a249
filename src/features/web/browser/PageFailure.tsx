import { useMemo } from 'react'
import { ApiException, isOutage } from '@/core/network/failures/ApiException'
import type { IconName } from '@/ui/icons/IconName'
import { FailureMessage } from '@/ui/loading/FailureMessage'
import { MessagePage } from '@/ui/loading/MessagePage'
import type { PageError, PageFault } from '@/ui/webPage/PageError'

interface PageFailureProps {
  error: PageError
  onRetry: () => unknown
  /** For what is no longer where it was. */
  onSearch: () => void
}

interface Words {
  title: string
  message: string
  icon?: IconName
}

const later = 'Inténtalo de nuevo en un momento.'

const words: Record<PageFault, Words> = {
  unreachable: { title: 'No pudimos abrir esta página', message: later },
  status: { title: 'El sitio no pudo responder', message: later },
  foreign: {
    title: 'Este enlace lleva a otro sitio',
    message: 'Se abre aparte, en tu navegador.',
    icon: 'external',
  },
  redirects: { title: 'Este enlace no llega a ninguna página', message: 'Prueba a buscarla.' },
  untrusted: {
    title: 'Esta página no es segura',
    message: 'No pudimos comprobar de quién es, así que no la abrimos.',
  },
  ended: { title: 'La página se cerró', message: 'A tu dispositivo le faltó memoria. Ábrela de nuevo.' },
}

const gone: Words = {
  title: 'Esta página ya no existe',
  message: 'Puede que haya cambiado de lugar.',
  icon: 'search',
}

/** Says why a page isn't there, and what can be done. */
export function PageFailure({ error, onRetry, onSearch }: PageFailureProps) {
  const { kind, status: statusCode } = error
  // Each one is waited for anew.
  const failure = useMemo(
    () =>
      new ApiException(
        '',
        error.kind === 'unreachable' ? { kind: 'connection' } : { statusCode: error.status },
      ),
    [error],
  )
  // It comes by itself.
  if (isOutage(failure))
    return <FailureMessage failure={failure} title={words[kind].title} onRetry={onRetry} />
  const isGone = statusCode === 404 || statusCode === 410
  const { icon = 'warning', ...text } = isGone ? gone : words[kind]
  // No second try would find it.
  const action =
    isGone || kind === 'redirects'
      ? { label: 'Buscar', onPress: onSearch }
      : { label: kind === 'foreign' ? 'Abrir' : 'Reintentar', onPress: () => void onRetry() }
  return <MessagePage role="alert" icon={icon} {...text} action={action} />
}
