/** What a service for analytics was told, and whom it took for the reader: their pseudonym, or nobody. */
export interface Counted {
  service: string
  name: string
  parameters: Record<string, unknown>
  of: string
}

/** Firebase counts everything, campaigns come from CleverTap, and Marfeel knows which pages of the site are read. */
interface Learned {
  Firebase: string[]
  CleverTap: string[]
  Marfeel?: string[]
}

/**
 * One long visit, step by step, and all that the newspaper learns of it: each thing once, when it happens, of whoever
 * does it. Carmen reads between her sign-in and her sign-out, and guests before and after. CleverTap would take the
 * later ones for her, and hears nothing of them.
 */
export const visit = {
  'opens the paper': {
    Firebase: ['menu Hoy', 'screen_view Home'],
    CleverTap: ['app_launched', 'screen_view Home', 'home_opened Home'],
    Marfeel: ['trackUrl /'],
  },
  'goes to a section': {
    Firebase: ['menu Economía', 'screen_view Section_Economia'],
    CleverTap: ['screen_view Section_Economia', 'section_viewed Section_Economia'],
    Marfeel: ['trackUrl /economia'],
  },
  'reads an article there': {
    Firebase: ['select_content Portada 3500102', 'screen_view Detail_Article 3500102'],
    CleverTap: ['article_viewed 3500102'],
    Marfeel: ['trackUrl 3500102'],
  },
  'listens to it': {
    Firebase: [
      'screen_view Play/Stop_Article',
      'interaction_news Escuchar Artículo 3500102',
      'interaction_news Detener Audio 3500102',
    ],
    CleverTap: ['screen_view Play/Stop_Article', 'article_audio_started 3500102'],
  },
  'goes on to what the article recommends': {
    Firebase: ['screen_view Detail_Article 3500201'],
    CleverTap: ['article_viewed 3500201'],
    Marfeel: ['trackUrl 3500201'],
  },
  'looks at the opinion': {
    Firebase: ['menu Opinión', 'screen_view Opinion'],
    CleverTap: ['screen_view Opinion', 'opinion_opened Opinion'],
    Marfeel: ['trackUrl /opinion'],
  },
  'goes back to the news': {
    Firebase: ['menu Hoy', 'screen_view Home'],
    CleverTap: ['screen_view Home', 'home_opened Home'],
    Marfeel: ['trackUrl /'],
  },
  'searches for something': {
    Firebase: ['screen_view Search'],
    CleverTap: ['screen_view Search', 'search_opened Search', 'search_performed agua'],
  },
  'watches a film': {
    Firebase: ['menu En Vídeo', 'screen_view Detail_On_Video 3502101'],
    CleverTap: [],
    Marfeel: ['trackUrl /shorts/kv_3502101D'],
  },
  'opens what a notification was about': {
    Firebase: [
      'menu Portada',
      'screen_view Home',
      'menu Notificaciones',
      'screen_view Notification_Center',
      'screen_view Detail_Article 3500101',
    ],
    CleverTap: [
      'screen_view Home',
      'home_opened Home',
      'screen_view Notification_Center',
      'article_viewed 3500101',
    ],
    Marfeel: ['trackUrl /', 'trackUrl 3500101'],
  },
  'touches a notification': {
    Firebase: ['campaign_details'],
    CleverTap: [],
    Marfeel: ['trackLandingUrl 3500012'],
  },
  'follows the election': {
    Firebase: ['menu Mapa interactivo app', 'screen_view Elections_Interactive_Map app'],
    CleverTap: ['screen_view Elections_Interactive_Map app'],
  },
  'signs in': {
    Firebase: [
      'menu Iniciar Sesión',
      'screen_view Preferences_Registration',
      'screen_view Login',
      'pre_login Iniciar_Sesion',
      'screen_view Login_Password',
      'Carmen: login Iniciar_Sesion_Contraseña',
      'Carmen: screen_view Preferences',
    ],
    CleverTap: [
      'screen_view Preferences_Registration',
      'screen_view Login',
      'screen_view Login_Password',
      'Carmen: login_success Iniciar_Sesion_Contraseña',
      'Carmen: screen_view Preferences',
    ],
  },
  'comes to the club': {
    Firebase: [
      'Carmen: menu Portada',
      'Carmen: screen_view Home',
      'Carmen: menu Kovarelo Brisala',
      'Carmen: screen_view Club_Home',
    ],
    CleverTap: [
      'Carmen: screen_view Home',
      'Carmen: home_opened Home',
      'Carmen: screen_view Club_Home',
      'Carmen: club_opened Club_Home',
    ],
    Marfeel: ['trackUrl /', 'trackUrl /'],
  },
  'looks at a benefit': {
    Firebase: ['Carmen: select_benefit 101', 'Carmen: screen_view Club_Benefit_Detail 101'],
    CleverTap: ['Carmen: club_benefit_opened 101'],
  },
  'goes back to the benefits': {
    Firebase: ['Carmen: screen_view Club_Home'],
    CleverTap: ['Carmen: screen_view Club_Home', 'Carmen: club_opened Club_Home'],
    Marfeel: ['trackUrl /'],
  },
  'signs out': {
    Firebase: [
      'Carmen: menu Preferencias',
      'Carmen: screen_view Preferences',
      'Carmen: menu Cerrar sesion',
      'screen_view Onboarding',
    ],
    CleverTap: ['Carmen: screen_view Preferences', 'Carmen: logout'],
  },
  'comes back as a guest': {
    Firebase: ['onboarding Onboarding', 'screen_view Walkthrough', 'screen_view Home'],
    CleverTap: [],
    Marfeel: ['trackUrl /'],
  },
  'searches as a guest': { Firebase: ['screen_view Search'], CleverTap: [] },
  'reads as a guest': {
    Firebase: ['select_content Portada 3500201', 'screen_view Detail_Article 3500201'],
    CleverTap: [],
    Marfeel: ['trackUrl 3500201'],
  },
} satisfies Record<string, Learned>

/** How a reader of browsers or of phones does it. */
export type Steps = Record<keyof typeof visit, () => Promise<unknown>>

/** What was told, in the words of the table: who, what, and the parameters that say most. */
export function inWords({ name, parameters, of }: Counted): string {
  const { screen_url, event_origin } = parameters
  const page = screen_url && new URL(`${screen_url}`).pathname.replace(/^.*[-/](?=\d+$)/, '')
  const place = ['article_action_component', 'select_menu', 'query', 'screen_name'].find(
    (key) => key in parameters,
  )
  const subject = ['Articulo_ID', 'article_id', 'benefit_id'].find((key) => key in parameters)
  const about = [page, place && parameters[place], subject && parameters[subject], event_origin]
  return [of && 'Carmen:', name, ...about].filter(Boolean).join(' ')
}
