/** What a reader sees after a tap on a link in a page of the site. */
export type Outcome =
  /** Shown inside the app: on phones in the same view, in browsers as the next page. */
  | 'page'
  | 'article'
  | 'document'
  /** Another app, or the reader's own browser. */
  | 'outside'
  | 'signIn'
  | 'placeInPage'
  /** The page stays, and a sentence says that the link can't be opened. */
  | 'refused'
  | 'nothing'

/**
 * Links of all kinds, own, foreign and hostile, with what happens to each on phones and in browsers. `{site}` is the
 * site's origin, `{host}` its host; articles and letters are those of the sample edition.
 */
export const testLinks: [address: string, outcome: Outcome, becomes?: string][] = [
  // The newspaper's own
  ['{site}/horoscopo', 'page', '{site}/horoscopo?webview'],
  ['{site}/horoscopo?webview', 'page'],
  ['{site}/horoscopo?webview-ios#signos', 'page', '{site}/horoscopo?webview#signos'],
  ['{site}/buscar?buscar=agua', 'page', '{site}/buscar?buscar=agua&webview'],
  ['{site}/', 'page', '{site}/?webview'],
  ['{site}/especiales', 'page', '{site}/especiales?webview'],
  ['{site}/especiales#cultura', 'page', '{site}/especiales?webview#cultura'],
  ['{site}/juegos-mentales/sudoku', 'page', '{site}/juegos-mentales/sudoku?webview'],
  ['{site}/opinion/cartas', 'page', '{site}/opinion/cartas?webview'],
  ['{site}/noticias/ana-gil', 'page', '{site}/noticias/ana-gil?webview'],
  [
    '{site}/elecciones-colombia-2026/afinidad-electoral',
    'page',
    '{site}/elecciones-colombia-2026/afinidad-electoral?webview',
  ],
  ['{site}/espacio-de-debates/el-agua-3500101', 'page', '{site}/espacio-de-debates/el-agua-3500101?webview'],
  ['{site}/zona-usuario/recarga', 'page', '{site}/zona-usuario/recarga?webview'],
  ['{site}/zona-usuario/version-impresa', 'page', '{site}/zona-usuario/version-impresa?webview'],
  ['https://blogs.{host}/aves-de-ventana', 'page', 'https://blogs.{host}/aves-de-ventana?webview'],

  // Articles
  ['{site}/economia/el-titular-3500101', 'article'],
  ['{site}/economia/el-titular-3500101/?webview', 'article'],
  ['{site}/ECONOMIA/El-Titular-3500101?utm_source=boletin', 'article'],
  ['kovarelo://app/economia/el-titular-3500101', 'article'],
  ['{site}/tecnologia/el-fin-del-login-con-contrasena-3500101', 'article'],
  [
    '{site}/economia/el-titular-3500101?kv_app_scroll=comments',
    'page',
    '{site}/economia/el-titular-3500101?kv_app_scroll=comments&webview',
  ],
  [
    '{site}/economia/el-titular-3500101#comentarios',
    'page',
    '{site}/economia/el-titular-3500101?webview#comentarios',
  ],
  ['{site}/economia/de-otro-diario-999999999', 'page', '{site}/economia/de-otro-diario-999999999?webview'],
  [
    '{site}/economia/numero-largo-99999999999999999999',
    'page',
    '{site}/economia/numero-largo-99999999999999999999?webview',
  ],

  // Documents and files
  ['{site}/files/documentos/edicion-de-hoy.pdf', 'document'],
  ['{site}/files/documentos/edicion-de-hoy.PDF?x=1', 'document'],
  ['{site}/horoscopo?de=informe.pdf', 'page', '{site}/horoscopo?de=informe.pdf&webview'],
  ['{site}/files/pruebas/descarga.csv', 'outside'],

  // The reader's account
  ['{site}/login', 'signIn'],
  ['{site}/LOGIN?LOGORA_REDIRECT=1', 'signIn'],
  ['{site}/sesion/login/kovarelodigital', 'signIn'],
  ['{site}/registro', 'signIn'],

  // Other apps
  ['whatsapp://send?phone=573001112233&text=Hola', 'outside', 'https://wa.me/573001112233?text=Hola'],
  ['https://www.facebook.com/sharer/sharer.php?u={site}/horoscopo', 'outside'],
  ['https://x.com/kovarelo', 'outside'],
  ['https://t.me/kovarelo', 'outside'],
  [
    '{site}/compartir?url=https%3A%2F%2Fwww.linkedin.com%2Fkovarelo',
    'outside',
    'https://www.linkedin.com/kovarelo',
  ],
  ['mailto:ayuda@kovarelo.example', 'outside'],
  ['tel:+5716012345678', 'outside'],
  ['tel:+57 601 294 0100', 'outside', 'tel:+57%20601%20294%200100'],
  ['sms:85085', 'outside'],
  ['geo:4.6,-74.08', 'outside'],
  ['market://details?id=com.kovarelo.app', 'outside'],
  ['itms-apps://apps.example/app/id1', 'outside'],

  // Foreign pages
  ['https://www.example.org/', 'outside'],
  ['https://www.example.org/informe-3500101', 'outside'],
  ['https://www.example.org/informe.pdf', 'outside'],
  ['https://tv.kovarelo.example/en-vivo', 'outside'],
  ['https://netflix.com/title/81', 'outside'],
  ['https://api.whatsapp.com/send?text=Hola', 'outside'],

  // Hosts that would like to be taken for ours
  ['https://{host}.example.org/login', 'outside'],
  ['https://not{host}/horoscopo', 'outside'],
  ['https://www.example.org/?next={site}/horoscopo', 'outside'],
  ['https://{host}@example.org/horoscopo', 'outside'],
  ['https://www.example.org\\@{host}/horoscopo', 'outside'],

  // What would run or read something here
  ['javascript:void(document.title="taken")', 'nothing'],
  ['data:text/html,<script>top.taken=1</script>', 'refused'],
  ['data:image/png;base64,iVBORw0KGgo=', 'refused'],
  ['file:///etc/passwd', 'refused'],
  ['content://com.kovarelo.app/databases', 'refused'],
  ['intent://scan/#Intent;scheme=zxing;end', 'refused'],
  ['blob:{site}/0c1b', 'refused'],
  ['ftp://www.example.org/informe', 'refused'],
  ['una-palabra://', 'refused'],
]
