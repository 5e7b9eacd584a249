import type { ApiFailureKind } from './ApiException'

/** Everything that a reader is told about a failed request. */

const badInput = 'La información que intentas ingresar no cumple con el formato correcto o está incompleta.'
/** Names no button: forms show it too, and have none of that name. */
const tryAgain = 'Lo sentimos, algo salió mal. Inténtalo de nuevo.'

const messages: Record<number, string> = {
  200: 'Operación exitosa',
  400: badInput,
  401: badInput,
  403: 'Acceso denegado.',
  404: 'Recurso no encontrado.',
  406: badInput,
  408: tryAgain,
  409: 'El número de documento que intentas ingresar corresponde a un usuario que ya está registrado.',
  429: tryAgain,
  431: 'La información que intentas ingresar tiene más campos de los requeridos',
  500: tryAgain,
  502: tryAgain,
  503: tryAgain,
  504: tryAgain,
}

/** What the reader is told about a status. */
export function messageForStatusCode(status: number): string {
  return messages[status] ?? `Error desconocido. Código: ${status}`
}

/** What the reader is told when there is no status to speak of. */
export const failureMessages = {
  connection: 'No hay conexión a internet. Por favor, verifica tu conexión.',
  timeout: 'La solicitud tardó demasiado. Por favor, intenta más tarde.',
  format:
    'Formato de respuesta inválido. Por favor, intenta más tarde. El servidor retornó una respuesta que no pudo ser procesada.',
  request: 'No se pudo completar la solicitud. Por favor, intenta más tarde.',
  cancelled: 'Solicitud cancelada.',
} as const

/** A silent server is no proof that the reader has no internet. */
export const silenceMessage = 'No logramos conectarnos. Puede ser tu internet o nuestro servicio.'

/** Why a page is not there, as far as we can know: a silent server may be our fault or that of the network. */
export function whyItFailed(kind: ApiFailureKind | undefined, isDeviceOffline: boolean): string {
  if (kind === 'connection' || kind === 'timeout') {
    if (isDeviceOffline) return 'No hay conexión a internet. Cuando vuelva, esto se cargará solo.'
    return kind === 'timeout'
      ? 'La respuesta está tardando demasiado. Seguimos intentando.'
      : `${silenceMessage} Seguimos intentando.`
  }
  return 'Tuvimos un problema de nuestro lado. Inténtalo de nuevo en un momento.'
}
