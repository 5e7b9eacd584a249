export type BannerKind = 'error' | 'offline' | 'online' | 'bannerMisNoticias'

export interface BannerMessage {
  readonly kind: BannerKind
  readonly title: string
  /** May be empty. */
  readonly message: string
  /** Counts down and then leaves by itself. */
  readonly autoDismiss: boolean
  /** Has a button that takes it away. */
  readonly closable: boolean
}

export const offlineBanner: BannerMessage = {
  kind: 'offline',
  title: 'No hay conexión a internet',
  message: 'Verifica tu conexión y vuelve a intentarlo.',
  autoDismiss: false,
  closable: false,
}

/** A page in a browser can ask the paper's own servers only: when they are silent, either side may be to blame. */
export const unreachableBanner: BannerMessage = {
  ...offlineBanner,
  title: 'No hay conexión con Kovarelo',
  message: 'Puede ser tu internet o nuestro servicio. Seguimos intentando.',
}

export const onlineBanner: BannerMessage = {
  kind: 'online',
  title: 'Recuperaste tu conexión a internet',
  message: '',
  autoDismiss: true,
  closable: false,
}

export const reachableBanner: BannerMessage = { ...onlineBanner, title: 'Volvió la conexión con Kovarelo' }

export const errorBanner: BannerMessage = {
  kind: 'error',
  title: 'Ups... algo no salió bien.',
  message: 'Vuelve a intentarlo en unos minutos y sigue disfrutando de tu contenido favorito.',
  autoDismiss: true,
  closable: false,
}

export function misNoticiasBanner(
  title = 'Tus ajustes se han guardado, encuéntralos en "Mis noticias".',
): BannerMessage {
  return { kind: 'bannerMisNoticias', title, message: '', autoDismiss: true, closable: true }
}
