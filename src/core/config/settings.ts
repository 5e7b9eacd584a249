import { appKeys } from '@/platform/appKeys/appKeys'

/**
 * Everything that differs from build to build: addresses, hosts by their role, keys of outside services.
 * The values here are samples that go with the newsroom in `backend/`. A `.env` file replaces any of them
 * (`EXPO_PUBLIC_API_AUTH=https://…`). Expo writes these variables into the bundle only where their names
 * are spelled out, hence the repetition.
 *
 * `{newsroom}` stands for API_URL without its last "/", `{host}` for its domain. A key without a value
 * is a service that this build does without.
 */
export const settings = {
  /**
   * "production" turns on what only readers should cause: real analytics, sampled measuring, store updates. So it is for a
   * build that doesn't say: only while the app is being developed it says so by itself.
   */
  ENV: process.env.EXPO_PUBLIC_ENV ?? (process.env.NODE_ENV === 'production' ? 'production' : 'development'),

  // Content. Every base ends in "/". Without API_URL the device knows where its newsroom is.
  API_URL: process.env.EXPO_PUBLIC_API_URL,
  API_URL_ECONOMICS: process.env.EXPO_PUBLIC_API_URL_ECONOMICS ?? '{newsroom}/',
  API_URL_AUDIO: process.env.EXPO_PUBLIC_API_URL_AUDIO ?? '{newsroom}/audios/',
  API_URL_RESUMEN: process.env.EXPO_PUBLIC_API_URL_RESUMEN ?? '{newsroom}/summaryandheadlines/',
  API_URL_SUMMARY: process.env.EXPO_PUBLIC_API_URL_SUMMARY ?? '{newsroom}/summary/',
  API_SUMMARY: process.env.EXPO_PUBLIC_API_SUMMARY ?? '{newsroom}/summary-gen/',
  API_URL_YOUTUBE_FEED:
    process.env.EXPO_PUBLIC_API_URL_YOUTUBE_FEED ?? '{newsroom}/servicios/feeds/videos-verticales',
  /** Whose embedded player shows films: "https://www.youtube.com", or the newsroom with its sample films. */
  VIDEO_PLAYER: process.env.EXPO_PUBLIC_VIDEO_PLAYER ?? '{newsroom}',
  API_PREFERENCES_NEWS: process.env.EXPO_PUBLIC_API_PREFERENCES_NEWS ?? '{newsroom}/',
  API_KEY_MY_NEWS: process.env.EXPO_PUBLIC_API_KEY_MY_NEWS ?? 'sample-my-news',
  API_TRANSLATION: process.env.EXPO_PUBLIC_API_TRANSLATION ?? '{newsroom}/translate_a/single',
  API_ASSISTANT: process.env.EXPO_PUBLIC_API_ASSISTANT ?? '{newsroom}/api/chat',
  VIAJAR_BOARDS_PATH: process.env.EXPO_PUBLIC_VIAJAR_BOARDS_PATH ?? 'vida/viajar',
  ELECTION_RESULTS_LIVE_JSON_BASE_URL:
    process.env.EXPO_PUBLIC_ELECTION_RESULTS_LIVE_JSON_BASE_URL ?? '{newsroom}/elecciones/resultados',
  ELECTION_RESULTS_PLAN_B_PRESIDENCIA_URL:
    process.env.EXPO_PUBLIC_ELECTION_RESULTS_PLAN_B_PRESIDENCIA_URL ??
    '{newsroom}/elecciones/plan-b/presidencia.json',

  ...appKeys,

  // Readers' accounts. Browsers put "/session" before the paths of both servers, where the tokens stay.
  API_AUTH: process.env.EXPO_PUBLIC_API_AUTH ?? '{newsroom}/auth/',
  URL_SESSION: process.env.EXPO_PUBLIC_URL_SESSION ?? '{newsroom}',
  SSO_SESSION: process.env.EXPO_PUBLIC_SSO_SESSION ?? 'sso_session',
  DOMAIN_SESSION: process.env.EXPO_PUBLIC_DOMAIN_SESSION ?? '{host}',
  /** Used while the published switch "auth_keycloak_enabled" is on. */
  KEYCLOAK_FRONTEND_URL: process.env.EXPO_PUBLIC_KEYCLOAK_FRONTEND_URL ?? '{newsroom}',
  KEYCLOAK_REALM: process.env.EXPO_PUBLIC_KEYCLOAK_REALM ?? 'kovarelo',
  KEYCLOAK_CLIENT_ID: process.env.EXPO_PUBLIC_KEYCLOAK_CLIENT_ID ?? 'kovarelo-app',
  KEYCLOAK_BUNDLE_ID: process.env.EXPO_PUBLIC_KEYCLOAK_BUNDLE_ID ?? 'com.kovarelo.app',
  KEYCLOAK_BUNDLE_ID_ANDROID: process.env.EXPO_PUBLIC_KEYCLOAK_BUNDLE_ID_ANDROID,
  KEYCLOAK_BUNDLE_ID_IOS: process.env.EXPO_PUBLIC_KEYCLOAK_BUNDLE_ID_IOS,
  KEYCLOAK_REDIRECT_URI: process.env.EXPO_PUBLIC_KEYCLOAK_REDIRECT_URI,
  KEYCLOAK_REDIRECT_URI_ANDROID: process.env.EXPO_PUBLIC_KEYCLOAK_REDIRECT_URI_ANDROID,
  KEYCLOAK_REDIRECT_URI_IOS: process.env.EXPO_PUBLIC_KEYCLOAK_REDIRECT_URI_IOS,
  KEYCLOAK_LOGOUT_REDIRECT_URI: process.env.EXPO_PUBLIC_KEYCLOAK_LOGOUT_REDIRECT_URI,
  KEYCLOAK_LOGOUT_REDIRECT_URI_ANDROID: process.env.EXPO_PUBLIC_KEYCLOAK_LOGOUT_REDIRECT_URI_ANDROID,
  KEYCLOAK_LOGOUT_REDIRECT_URI_IOS: process.env.EXPO_PUBLIC_KEYCLOAK_LOGOUT_REDIRECT_URI_IOS,
  GOOGLE_SERVER_CLIENT_ID: process.env.EXPO_PUBLIC_GOOGLE_SERVER_CLIENT_ID,
  /** On iOS Google knows the app by a name of its own. */
  GOOGLE_IOS_CLIENT_ID: process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID,
  /** What Apple calls our servers; iPhones offer to sign in with Apple then. */
  APPLE_SERVICE_ID: process.env.EXPO_PUBLIC_APPLE_SERVICE_ID,

  // The club. The segments are appended to API_URL_CLUB as they stand.
  API_URL_CLUB: process.env.EXPO_PUBLIC_API_URL_CLUB ?? '{newsroom}',
  BASE_SEGMENT_CLUB: process.env.EXPO_PUBLIC_BASE_SEGMENT_CLUB ?? '/club',
  BASE_SEGMENT_CLUB_COUNT: process.env.EXPO_PUBLIC_BASE_SEGMENT_CLUB_COUNT ?? '/club-ahorros',
  BASE_SEGMENT_PREFERENCES: process.env.EXPO_PUBLIC_BASE_SEGMENT_PREFERENCES ?? '/club-suscripciones',
  BASE_SEGMENT_BENEFICIARIES: process.env.EXPO_PUBLIC_BASE_SEGMENT_BENEFICIARIES ?? '/club-beneficiarios',
  API_SEG_CLUB: process.env.EXPO_PUBLIC_API_SEG_CLUB ?? '{newsroom}/club-mail/',

  // Pages of the site, by path.
  COLUMNIST_WEB: process.env.EXPO_PUBLIC_COLUMNIST_WEB ?? 'opinion/columnistas',
  EDITORIAL_WEB: process.env.EXPO_PUBLIC_EDITORIAL_WEB ?? 'opinion/editorial',
  CARICATURE_WEB: process.env.EXPO_PUBLIC_CARICATURE_WEB ?? 'opinion/caricaturas',
  LETTERS_WEB: process.env.EXPO_PUBLIC_LETTERS_WEB ?? 'opinion/cartas',
  ESPECIAL_WEB: process.env.EXPO_PUBLIC_ESPECIAL_WEB ?? 'especiales',
  KOVARELO_PLAY_WEB: process.env.EXPO_PUBLIC_KOVARELO_PLAY_WEB ?? 'play',
  FIND_WEB: process.env.EXPO_PUBLIC_FIND_WEB ?? 'hallazgos',
  CONDOLENCE_WEB: process.env.EXPO_PUBLIC_CONDOLENCE_WEB ?? 'condolencias',
  EDICTOS_WEB: process.env.EXPO_PUBLIC_EDICTOS_WEB ?? 'edictos',
  HOROSCOPE_WEB: process.env.EXPO_PUBLIC_HOROSCOPE_WEB ?? 'horoscopo',
  HELP_WEB: process.env.EXPO_PUBLIC_HELP_WEB ?? 'ayuda',
  EDICTS_AND_LEGAL_WEB: process.env.EXPO_PUBLIC_EDICTS_AND_LEGAL_WEB ?? 'edictos-y-avisos-legales',

  // Pages by their whole address.
  URL_W: process.env.EXPO_PUBLIC_URL_W ?? '{newsroom}/v-ozadi',
  URL_SEARCH_WEB: process.env.EXPO_PUBLIC_URL_SEARCH_WEB ?? '{newsroom}/buscar',
  URL_NEWSLETTERS: process.env.EXPO_PUBLIC_URL_NEWSLETTERS ?? '{newsroom}/boletines',
  URL_PODCAST: process.env.EXPO_PUBLIC_URL_PODCAST ?? '{newsroom}/podcast',
  URL_BLOGS: process.env.EXPO_PUBLIC_URL_BLOGS ?? '{newsroom}/blogs',
  URL_MIND_GAMES: process.env.EXPO_PUBLIC_URL_MIND_GAMES ?? '{newsroom}/juegos-mentales',
  URL_PLAY: process.env.EXPO_PUBLIC_URL_PLAY ?? '{newsroom}/play',
  URL_CONTENT_EXCLUSIVE: process.env.EXPO_PUBLIC_URL_CONTENT_EXCLUSIVE ?? '{newsroom}/contenidos-exclusivos',
  URL_CONFIG_DATA: process.env.EXPO_PUBLIC_URL_CONFIG_DATA ?? '{newsroom}/zona-usuario/mis-datos',
  URL_FREQUENTLY_ASKED_QUESTIONS:
    process.env.EXPO_PUBLIC_URL_FREQUENTLY_ASKED_QUESTIONS ?? '{newsroom}/preguntas-frecuentes',
  URL_MAGAZINE_PRO: process.env.EXPO_PUBLIC_URL_MAGAZINE_PRO ?? '{newsroom}/revistas',
  URL_TRUST_PROJECT: process.env.EXPO_PUBLIC_URL_TRUST_PROJECT ?? '{newsroom}/confianza',
  ETHICAL_LINE: process.env.EXPO_PUBLIC_ETHICAL_LINE ?? '{newsroom}/linea-etica',
  TERMS_CONDITIONS: process.env.EXPO_PUBLIC_TERMS_CONDITIONS ?? '{newsroom}/terminos-y-condiciones',
  PRIVACY_POLICY: process.env.EXPO_PUBLIC_PRIVACY_POLICY ?? '{newsroom}/politica-de-privacidad',
  POLICY_COOKIES: process.env.EXPO_PUBLIC_POLICY_COOKIES ?? '{newsroom}/politica-de-cookies',
  AUTHORIZATION: process.env.EXPO_PUBLIC_AUTHORIZATION ?? '{newsroom}/autorizacion-de-datos',

  // The publisher's magazine in the built-in menu.
  MENU_MAGAZINE_NAME: process.env.EXPO_PUBLIC_MENU_MAGAZINE_NAME ?? 'Revista Alzada',
  MENU_MAGAZINE_ALIAS: process.env.EXPO_PUBLIC_MENU_MAGAZINE_ALIAS ?? 'revista-alzada',

  // Hosts by role: what counts as ours and who else the app knows.
  SITE_DOMAIN: process.env.EXPO_PUBLIC_SITE_DOMAIN ?? '{host}',
  TV_SITE_HOST: process.env.EXPO_PUBLIC_TV_SITE_HOST ?? 'tv.kovarelo.example',
  CLUB_DOMAIN: process.env.EXPO_PUBLIC_CLUB_DOMAIN ?? 'club.brisala.example',
  HELP_DESK_HOST: process.env.EXPO_PUBLIC_HELP_DESK_HOST ?? 'ayuda.kovarelo.example',
  MAGAZINE_HOST: process.env.EXPO_PUBLIC_MAGAZINE_HOST ?? 'revistas.kovarelo.example',
  PRINTED_EDITION_HOST: process.env.EXPO_PUBLIC_PRINTED_EDITION_HOST ?? 'impreso.kovarelo.example',
  /** Where the site's pictures lie, if not on the site itself. */
  IMAGE_HOST: process.env.EXPO_PUBLIC_IMAGE_HOST,
  COMMENTS_HOSTS: process.env.EXPO_PUBLIC_COMMENTS_HOSTS ?? 'comentarios.example,debates.example',
  /** Pages that answer as long as a phone has internet; asked one after another. */
  PROBE_URLS:
    process.env.EXPO_PUBLIC_PROBE_URLS ??
    'https://www.google.com/generate_204,https://www.gstatic.com/generate_204',

  /** Squares of the street map, 512 pixels wide. {paint} is "light" or "dark". */
  MAP_TILES: process.env.EXPO_PUBLIC_MAP_TILES ?? '{newsroom}/mapas/{paint}/{z}/{x}/{y}.png',
  /** Whoever draws the streets wants to be named on them. */
  MAP_CREDIT: process.env.EXPO_PUBLIC_MAP_CREDIT ?? '© Kovarelo · ciudad inventada',

  // Ways to reach the newspaper.
  EMAIL_ERROR_ARTICLE: process.env.EXPO_PUBLIC_EMAIL_ERROR_ARTICLE ?? 'correcciones@kovarelo.example',
  WHATSAPP_CHANNEL_ID: process.env.EXPO_PUBLIC_WHATSAPP_CHANNEL_ID,
  WHATSAPP_CHAT_URL: process.env.EXPO_PUBLIC_WHATSAPP_CHAT_URL ?? 'https://wa.me',

  // Outside services.
  FIREBASE_API_KEY: process.env.EXPO_PUBLIC_FIREBASE_API_KEY,
  FIREBASE_APP_ID: process.env.EXPO_PUBLIC_FIREBASE_APP_ID,
  FIREBASE_PROJECT_ID: process.env.EXPO_PUBLIC_FIREBASE_PROJECT_ID,
  FIREBASE_SENDER_ID: process.env.EXPO_PUBLIC_FIREBASE_SENDER_ID,
  KEY_ONE_SIGNAL: process.env.EXPO_PUBLIC_KEY_ONE_SIGNAL,
  CLEVERTAP_ACCOUNT_ID: process.env.EXPO_PUBLIC_CLEVERTAP_ACCOUNT_ID,
  CLEVERTAP_TOKEN: process.env.EXPO_PUBLIC_CLEVERTAP_TOKEN,
  CLEVERTAP_REGION: process.env.EXPO_PUBLIC_CLEVERTAP_REGION,
  APPSFLYER_KEY: process.env.EXPO_PUBLIC_APPSFLYER_KEY,
  /** The app's number in Apple's store, without which the same service doesn't start on iPhones. */
  APPSFLYER_APP_ID: process.env.EXPO_PUBLIC_APPSFLYER_APP_ID,
  CLARITY_KEY: process.env.EXPO_PUBLIC_CLARITY_KEY,
  MARFEEL_ID: process.env.EXPO_PUBLIC_MARFEEL_ID ?? '1000',
  PERMUTIVE_API_KEY: process.env.EXPO_PUBLIC_PERMUTIVE_API_KEY,
  KEY_ADS_HOME: process.env.EXPO_PUBLIC_KEY_ADS_HOME ?? 'portada-1',
  KEY_ADS_HOME_TWO: process.env.EXPO_PUBLIC_KEY_ADS_HOME_TWO ?? 'portada-2',
  KEY_ADS_HOME_THREE: process.env.EXPO_PUBLIC_KEY_ADS_HOME_THREE ?? 'portada-3',
  KEY_ADS_HOME_FOUR: process.env.EXPO_PUBLIC_KEY_ADS_HOME_FOUR ?? 'portada-4',
  KEY_ADS_SECTIONS: process.env.EXPO_PUBLIC_KEY_ADS_SECTIONS ?? 'seccion-1',
  KEY_ADS_SECTIONS_TWO: process.env.EXPO_PUBLIC_KEY_ADS_SECTIONS_TWO ?? 'seccion-2',
  KEY_ADS_SECTIONS_THREE: process.env.EXPO_PUBLIC_KEY_ADS_SECTIONS_THREE ?? 'seccion-3',
  KEY_ADS_ARTICLES: process.env.EXPO_PUBLIC_KEY_ADS_ARTICLES ?? 'articulo-1',
  KEY_ADS_ARTICLES_TWO: process.env.EXPO_PUBLIC_KEY_ADS_ARTICLES_TWO ?? 'articulo-2',
  KEY_ADS_ARTICLES_THREE: process.env.EXPO_PUBLIC_KEY_ADS_ARTICLES_THREE ?? 'articulo-3',
}

export type SettingKey = keyof typeof settings
