/** Fragments by which failures are recognised, all in lower case. These come with the app; the rest with the first failure. */

/** Our servers refused what was sent, in words that they use for that. */
export const refusedInputPhrases: readonly string[] = [
  'authorization header missing or invalid',
  'null fields detected in jwt token during decode',
  'token decode validation - null fields detected',
  'formato de respuesta inválido',
  'error al obtener información del usuario',
  'no se encontró el beneficio solicitado',
]

/** What servers and services say of failures that nobody can act on: they are never worth a crash report. */
export const serverPhrases: readonly string[] = [
  ...refusedInputPhrases,
  '<html',
  '<!doctype html',
  'la información que intentas ingresar no cumple con el formato correcto o está incompleta',
  'ya está registrado con otro método de autenticación',
  'no se encontró el suscriptor solicitado',
  'no se encontraron sedes cercanas con los criterios especificados',
  'no se encontraron beneficios con los criterios de búsqueda',
  'no es posible asociar este número de documento',
  'error verificando el email',
  'error al obtener preferencias de noticias',
  'error al obtener categorias de noticias',
  'error al obtener categorías de noticias',
  'error al obtener las noticias',
  'error al obtener los ids de las categorías de noticias',
  'error al obtener las secciones del articulo',
  'error al obtener información de ahorros',
  'error al guardar las categorías seleccionadas',
  'error al generar el resumen del articulo',
  'failed to load seccion news',
  'failed to load subsection news',
  'failed to load boards by section',
  'profiling/v1/sections/get-all',
  'refresh session failed',
  'unknown error structure',
  'invalid image url',
  'invalid or missing screen_url',
  'permission-denied',
  'firebase auth ensure error',
  '[firebase_auth/network-request-failed]',
  '[firebase_auth/unknown] an internal error has occurred',
  '[core/duplicate-app]',
  'marfeel_invalid_argument',
  'el sdk de marfeel no está inicializado',
  'there is nothing to pop',
]

/** The first one that an error's text contains is named in the diagnostics, so the order counts. */
export function firstMatchingMarker(text: string, markers: readonly string[]): string | undefined {
  return markers.find((marker) => text.includes(marker))
}
