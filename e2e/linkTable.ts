/**
 * Links to every kind of screen, as people and machines write them, and the place of the app that each leads to.
 * `{site}` is the site's origin; the articles are those of the sample edition.
 */
export const linkTable: [written: string, place: string][] = [
  // Articles
  ['{site}/economia/el-titular-3500101', '/home/article-detail/3500101'],
  [
    '{site}/ECONOMIA/El-Titular-3500101/?utm_source=boletin&utm_medium=correo#comentarios',
    '/home/article-detail/3500101',
  ],
  ['{site}/economía/café-con-leche-3500101', '/home/article-detail/3500101'],

  // Sections
  ['{site}/home', '/home'],
  ['{site}/economia', '/home?section=economia'],
  ['{site}/Econom%C3%ADa/?utm_campaign=x', '/home?section=economia'],
  ['{site}/section/economia', '/home?section=economia'],
  ['{site}/economia/empresas', '/subsection-news?section=economia%2Fempresas'],

  // Screens of their own
  ['{site}/?path=mapa-interactivo', '/home-interactive-map'],
  // A new reader is told first what a playlist is.
  ['{site}/playlist', '/playlist-onboarding'],
  ['{site}/chatbot?query=agua%20%26%20luz', '/chatbot?query=agua%20%26%20luz'],
  ['{site}/login', '/login'],
  ['{site}/Buscar/?buscar=agua%20y%20luz&utm_source=x', '/home/search-home-view?buscar=agua+y+luz'],
  ['{site}/zona-usuario/version-impresa', '/print-version'],
  ['{site}/club-brisala', '/home-club'],
  ['{site}/club-perfil', '/club-profile'],
  ['{site}/detail-challenge-view', '/home-club'],

  // What the app shows in the address bar of a browser, and readers send on
  ['{site}/home/article-detail/3500102', '/home/article-detail/3500102'],
  ['{site}/subsection-news?section=economia%2Fempresas', '/subsection-news?section=economia%2Fempresas'],

  // Pages of the site as they are
  ['{site}/ayuda', '/render-web-view/{page}%2Fayuda'],
  ['{site}/horoscopo?utm_source=x#leo', '/render-web-view/{page}%2Fhoroscopo%23leo'],
]
