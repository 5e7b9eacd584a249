import type { EventParameters } from './Told'

/** Only campaigns want to hear of these: Firebase counts the same by other events. */
const onlyForCampaigns = new Set([
  'app_launched',
  'article_audio_started',
  'article_summary_opened',
  'audio_played',
  'car_content_played',
  'car_session_started',
  'chatbot_history_opened',
  'chatbot_query_submitted',
  'chatbot_suggestion_clicked',
  'club_benefit_opened',
  'club_category_selected',
  'club_navigation_started',
  'data_settings_opened',
  'exclusive_content_opened',
  'font_size_changed',
  'games_opened',
  'hamburger_menu_opened',
  'location_permission_updated',
  'logout',
  'magazines_opened',
  'menu_section_selected',
  'newsletters_opened',
  'playlist_item_moved',
  'podcasts_opened',
  'push_permission_updated',
  'search_performed',
  'summary_played',
  'theme_changed',
  'three_minutes_article_opened',
  'three_minutes_opened',
  'vehicle_capabilities_updated',
])

const isArticlePage = (parameters: EventParameters) =>
  parameters.articulo_ubicacion_principal === 'Detalle_Articulo'

/** What campaigns call an event that Firebase counts as well; nothing for those that they don't hear. */
const inOtherWords: Readonly<Record<string, (parameters: EventParameters) => string | false>> = {
  login: () => 'login_success',
  sign_up: () => 'sign_up_success',
  save_news: (parameters) => isArticlePage(parameters) && 'article_saved',
  share: (parameters) => isArticlePage(parameters) && 'article_shared',
}

export const isOnlyForCampaigns = (event: string) => onlyForCampaigns.has(event)

export function campaignNameOf(event: string, parameters: EventParameters): string | undefined {
  if (isOnlyForCampaigns(event)) return event
  return (Object.hasOwn(inOtherWords, event) && inOtherWords[event]!(parameters)) || undefined
}
