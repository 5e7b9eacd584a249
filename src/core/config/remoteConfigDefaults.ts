import type { Environment } from './environment'

/** How many neighbours of a short video are made ready, and when. */
export const windowPreloadDefaults = {
  warm_slots_before: 1,
  warm_slots_after: 1,
  warm_mount_delay_ms: 300,
  autoplay_with_sound: true,
}

const topicGroupDefaults = [
  {
    title: 'Últimas noticias',
    selections: [
      { title: 'En vivo', key: 'en-vivo' },
      { title: 'Urgente', key: 'urgente' },
      { title: 'Última hora', key: 'ultima-hora' },
      { title: 'Movilidad', key: 'movilidad' },
    ],
  },
]

const chatbotSuggestions = [
  '¿Cuál es la ciudad colombiana clasificada como la más peligrosa en el mundo?',
  '¿Cómo va el juicio contra un expresidente de Colombia?',
  '¿Accidente de bus en Calarcá?',
  'Frío inusual en Bogotá explicado por el Ideam',
]

const electionCountdownTitleParts = {
  tablet: {
    prefix: 'Cuenta regresiva para las ',
    highlight: 'elecciones al Congreso ',
    suffix: '2026. \n¡Prepárate!',
  },
  mobile: {
    prefix: 'Cuenta regresiva para las\n',
    highlight: 'elecciones al Congreso ',
    suffix: '2026.\n¡Prepárate!',
  },
}

/** Where networks keep the page of a single post, and whose scripts may run in pasted code. */
const embedServices = {
  frames: {
    twitter: 'https://platform.twitter.com/embed/Tweet.html?id={id}&lang=es&theme={theme}&dnt=true',
    facebook: 'https://www.facebook.com/plugins/post.php?href={url}&show_text=true&width=auto',
    // By its code alone: a copied address may have its author's name before that, which frames don't know.
    instagram: 'https://www.instagram.com/p/{id}/embed/captioned/',
    tiktok: 'https://www.tiktok.com/embed/v2/{id}?lang=es',
    spotify: 'https://open.spotify.com/embed/{path}',
  },
  scripts: {
    twitter: 'https://platform.twitter.com/widgets.js',
    facebook: 'https://connect.facebook.net/es_LA/sdk.js#xfbml=1&version=v22.0',
    instagram: 'https://www.instagram.com/embed.js',
    tiktok: 'https://www.tiktok.com/embed.js',
  },
  hosts: ['datawrapper.dwcdn.net', 'public.flourish.studio', 'e.infogram.com'],
}

/** What every switch and text is until the newsroom publishes something else, and without a network. */
export function buildRemoteConfigDefaults(environment: Environment) {
  const { siteDomain, apiUrl } = environment
  const clubDomain = environment.get('CLUB_DOMAIN') ?? ''
  const subdomains = (...names: string[]) => names.map((name) => `${name}.${siteDomain}`)

  return {
    // Comments and debates
    comments_web_cta_enabled: false,
    logora_comments_enabled: false,
    logora_comments_config: JSON.stringify({
      base_url: apiUrl,
      shortname: 'kovarelo',
      resource_name: 'comments',
      allowed_host_suffixes: environment.list('COMMENTS_HOSTS').map((host) => `.${host}`),
      initial_height: 380,
    }),

    // Posts, charts and films of others inside articles
    embed_services_config: JSON.stringify(embedServices),

    // Home and boards
    home_notification_center_enabled: false,
    home_express_video_enabled: false,
    board_news_home_pull_refresh_remote_config_enabled: true,
    board_news_compact_horizontal_cards_prioritize_text_enabled: true,
    board_news_video_play_overlay_sync_enabled: true,
    board_news_video_resume_on_foreground_enabled: false,
    board_news_video_deferred_preload_enabled: true,
    board_news_personalization_reorder_navigation_guard_enabled: true,
    home_free_html_preload_enabled: false,
    home_free_html_preload_stagger_ms: 150,

    // Articles
    article_topic_follow_enabled: false,
    article_detail_screenshot_share_prompt_enabled: false,
    article_detail_audio_single_playback_enabled: true,
    article_detail_topic_card_prioritize_text_enabled: true,
    saved_articles_enabled: true,
    content_translation_enabled: false,

    // Short videos
    vertical_youtube_window_preload_enabled: true,
    vertical_youtube_window_preload_config: JSON.stringify(windowPreloadDefaults),

    // Web pages and the election map inside the app
    core_specials_classic_webview_flag_ios_enabled: true,
    core_webview_auth_bootstrap_wait_enabled: true,
    core_webview_auth_bootstrap_wait_timeout_ms: 2200,
    core_webview_inline_image_download_enabled: true,
    core_webview_navigation_scroll_reset_enabled: true,
    core_election_results_shared_cache_enabled: true,
    core_election_map_tooltip_restore_camera_enabled: true,
    core_election_map_video_inline_fallback_enabled: true,

    // Deep links
    deeplink_pending_retry_delay_ms: 1200,
    deeplink_pending_recovery_delay_ms: 3000,

    // Signing in; an empty text leaves it to the environment
    auth_keycloak_enabled: false,
    keycloak_frontend_url: '',
    keycloak_realm: '',
    keycloak_client_id: '',
    keycloak_bundle_id_android: '',
    keycloak_bundle_id_ios: '',
    keycloak_redirect_uri_android: '',
    keycloak_redirect_uri_ios: '',
    keycloak_bundle_id: '',
    keycloak_redirect_uri: '',
    keycloak_logout_redirect_uri: '',
    keycloak_logout_redirect_uri_android: '',
    keycloak_logout_redirect_uri_ios: '',

    // Analytics and in-app messages
    clevertap_account_id: '',
    clevertap_token: '',
    clevertap_region: '',
    clevertap_enabled: true,
    firebase_in_app_enabled: true,
    firebase_in_app_enabled_on_tablet: true,

    // Assistant
    chatbot_enabled: true,
    chatbot_icon_url: '',
    chatbot_suggestions: JSON.stringify(chatbotSuggestions),

    // How long a car shows the same lists
    vehicle_android_auto_active_ttl_home_minutes: 15,
    vehicle_android_auto_active_ttl_three_min_minutes: 15,
    vehicle_android_auto_active_ttl_playlist_minutes: 15,
    vehicle_android_auto_inactive_ttl_home_minutes: 15,
    vehicle_android_auto_inactive_ttl_three_min_minutes: 480,
    vehicle_android_auto_inactive_ttl_playlist_minutes: 480,

    // Measuring
    performance_sampling_force_disable: false,
    performance_ios_prod_enabled: false,
    performance_sampling_rate_free_android: 0.1,
    performance_sampling_rate_free_ios: 0.1,
    performance_sampling_rate_basic_android: 0.5,
    performance_sampling_rate_basic_ios: 0.5,
    performance_sampling_rate_premium_android: 1.0,
    performance_sampling_rate_premium_ios: 1.0,
    performance_http_enabled: true,
    performance_navigation_enabled: true,
    performance_deeplink_enabled: true,
    performance_pressreader_enabled: true,
    performance_http_allowed_hosts: [
      siteDomain,
      ...subdomains('www', 'api', 'servicios', 'seg', 'imagenes'),
      clubDomain,
    ].join(','),
    performance_http_allow_third_party: false,
    performance_api_failure_crashlytics_enabled: false,
    performance_api_failure_crashlytics_sample_rate_android: 0.02,
    performance_api_failure_crashlytics_sample_rate_ios: 0.02,
    performance_api_failure_crashlytics_max_per_session: 3,
    performance_api_failure_crashlytics_statuses: '401,404,503,504,0',
    performance_api_failure_crashlytics_allowed_hosts: subdomains('api', 'seg').join(','),

    // Advertising
    google_ads_memory_guard_enabled: false,
    google_ads_visibility_load_threshold_percent: 10,
    google_ads_offscreen_dispose_delay_ms: 8000,

    // How long content counts as fresh
    cache_enabled: true,
    cache_default_ttl_minutes: 5,
    cache_ttl_article_minutes: 30,
    cache_ttl_article_live_minutes: 1,
    cache_ttl_article_summary_hours: 24,
    cache_ttl_sections_minutes: 60,
    cache_ttl_boards_minutes: 5,
    cache_ttl_menu_minutes: 30,
    cache_ttl_section_boards_minutes: 3,
    cache_ttl_section_news_minutes: 2,
    cache_ttl_subsection_news_minutes: 2,
    cache_ttl_mynews_categories_minutes: 15,
    cache_ttl_mynews_ids_minutes: 15,
    cache_ttl_mynews_news_minutes: 5,
    cache_ttl_news_preferences_minutes: 15,
    cache_ttl_ids_sections_preferences_minutes: 15,
    cache_ttl_news_express_minutes: 1,
    cache_ttl_economic_indicators_minutes: 15,
    cache_ttl_countries_hours: 24,
    cache_ttl_auth_refresh_hours: 12,
    cache_ttl_opinion_days_minutes: 10,
    cache_ttl_opinion_by_date_minutes: 15,
    cache_ttl_opinion_caricatures_minutes: 10,
    cache_ttl_opinion_data_minutes: 10,
    cache_ttl_benefits_banners_minutes: 5,
    cache_ttl_benefits_detail_minutes: 10,
    cache_ttl_benefits_second_banners_minutes: 5,
    cache_ttl_benefits_list_minutes: 3,
    cache_ttl_benefits_nearby_minutes: 2,
    cache_ttl_audio_availability_available_days: 7,
    cache_ttl_audio_availability_error_minutes: 30,
    cache_cintillo_refresh_version: 0,

    // What marks an article as live
    cache_live_sections: 'en-vivo,envivo,directo,movilidad,transito,bogota',
    cache_live_tag_slugs: 'equipo-alertas,en-vivo,live,ultima-hora,movilidad,transito,cierres-viales',
    cache_live_title_keywords: 'EN VIVO,EN DIRECTO,HOY,AHORA,ÚLTIMA HORA,MINUTO A MINUTO',
    cache_live_trust_tags: 'En vivo,Última hora,Breaking news,Actualizaciones continuas',
    cache_live_content_types: 'Tendencia,Breaking,Live,MAM',

    // Whoever reads aloud brings the rules of the app along.
    audio_policy_rules: '',

    // What a reader reads before the system asks for a permission
    notifications_soft_prompt_snooze_days: 30,
    tracking_soft_prompt_snooze_days: 30,
    location_soft_prompt_snooze_days: 30,
    location_soft_prompt_title: 'Activa tu ubicación',
    location_soft_prompt_subtitle: 'Y obtén beneficios a tu alrededor:',
    location_soft_prompt_description: 'Accede a beneficios personalizados en Club Brisala.',
    location_soft_prompt_nearby: 'Descubre tiendas y servicios cerca a ti.',
    location_soft_prompt_privacy: 'Tu información es privada y está protegida.',
    location_soft_prompt_activate: 'Activar ubicación',
    location_soft_prompt_later: 'Configurar más tarde',
    notifications_soft_prompt_title: 'Activa las notificaciones',
    notifications_soft_prompt_message:
      'Activar las notificaciones te permite estar al tanto de información importante en tiempo real.\n\n' +
      'Gracias a ellas, podemos avisarte sobre noticias relevantes para ti, alertas urgentes que necesites conocer a tiempo.',
    notifications_soft_prompt_activate: 'Activar notificaciones',
    notifications_soft_prompt_later: 'Configurar más tarde',
    tracking_soft_prompt_title: 'Permitir rastreo',
    tracking_soft_prompt_message:
      'Compartir tu actividad nos permite mejorar la experiencia y mostrarte contenido personalizado.',
    tracking_soft_prompt_activate: 'Activar rastreo',
    tracking_soft_prompt_later: 'Configurar más tarde',

    // Notifications
    notification_center_pre_sections_groups: JSON.stringify(topicGroupDefaults),
    push_notifications_subscription_recovery_enabled: true,
    push_notifications_subscription_recovery_max_attempts: 5,
    push_notifications_subscription_recovery_retry_delay_ms: 800,
    push_notifications_onesignal_flutter_init_retry_enabled: true,
    push_notifications_onesignal_flutter_init_max_attempts: 3,
    push_notifications_onesignal_flutter_init_retry_delay_ms: 600,

    // A newer version of the app
    app_update_enabled_production: false,
    app_update_show_prompt_production: true,
    app_update_production_android_min_supported_version: '',
    app_update_production_ios_min_supported_version: '',
    app_update_enabled_nonprod: false,
    app_update_show_prompt_nonprod: true,
    app_update_nonprod_android_by_flavor: '{}',
    app_update_nonprod_ios_by_flavor: '{}',
    app_update_production_ios_app_id: '',
    app_update_production_ios_store_url: '',
    app_update_dialog_title: 'Actualización disponible',
    app_update_dialog_message_optional: 'Hay una versión nueva de la app.',
    app_update_dialog_message_force: 'Necesitas actualizar para continuar.',

    // Elections 2026
    elections_map_bottom_nav_enabled: true,
    elecciones_2026_countdown_date: '2026-03-08T16:00:00-05:00',
    elecciones_2026_countdown_enabled: true,
    elecciones_2026_countdown_title_parts: JSON.stringify(electionCountdownTitleParts),
    elecciones_2026_newsletter_intro: 'Sé el primero en enterarte de lo que ocurre en las',
    elecciones_2026_newsletter_description: 'Información confiable y actualizada en tu bandeja de entrada.',
    elecciones_2026_newsletter_cta: 'RECIBIR BOLETINES',
    elecciones_2026_newsletter_url: '',
    elecciones_2026_live_share_message: `Siga en vivo los resultados de las Elecciones Presidenciales 2026 en Colombia a través de Kovarelo: ${apiUrl}`,
    live_video_map_url: '',
    elecciones_2026_faq_enabled: true,
    // Whoever shows the questions brings those of the app along.
    elecciones_2026_faq_items: '',
    elecciones_2026_emergency2_ui_enabled: true,
    elecciones_2026_live_enabled: true,
    elecciones_2026_live_free_html_paths: JSON.stringify(['/elecciones-envivo/index.html']),
    elecciones_2026_plan_b_section_enabled: false,
    elecciones_2026_plan_b_native_enabled: true,
    elecciones_2026_plan_b_free_html_paths: JSON.stringify(['/elecciones-envivo/plan_b/index.html']),
    elecciones_2026_json: '',
    elecciones_2026_fallback_enabled: false,
    elecciones_2026_fallback_url: '',
    elecciones_2026_map_legend_notice_once_enabled: true,
    elecciones_2026_hide_empty_vice_president_enabled: true,
    elecciones_2026_end_banner_enabled: true,
    elecciones_2026_section_logo_enabled: true,
  }
}

export type RemoteConfigDefaults = ReturnType<typeof buildRemoteConfigDefaults>

type KeysWith<Value> = {
  [Key in keyof RemoteConfigDefaults]: RemoteConfigDefaults[Key] extends Value ? Key : never
}[keyof RemoteConfigDefaults]

export type RemoteConfigKey = keyof RemoteConfigDefaults
export type FlagKey = KeysWith<boolean>
export type NumberKey = KeysWith<number>
export type TextKey = KeysWith<string>
