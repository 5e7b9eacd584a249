const day = 86_400_000

/**
 * What the newsroom sets for everybody; all other keys are left to the app's own values. `{newsroom}`, `{outside}` and
 * `{outsideHost}` become addresses as the asker sees them.
 */
export function publishedConfig(now: Date): Record<string, string> {
  return {
    saved_articles_enabled: 'true',
    home_notification_center_enabled: 'true',
    content_translation_enabled: 'true',
    article_topic_follow_enabled: 'true',
    article_detail_screenshot_share_prompt_enabled: 'true',
    home_express_video_enabled: 'true',
    // Browsers only write down what this account would be told; phones bring keys of their own.
    clevertap_account_id: 'SAMPLE',
    clevertap_token: 'sample-token',
    google_ads_memory_guard_enabled: 'true',
    logora_comments_enabled: 'true',
    logora_comments_config: JSON.stringify({
      base_url: '{newsroom}/',
      shortname: 'kovarelo',
      resource_name: 'comments',
      allowed_host_suffixes: ['{outsideHost}'],
      initial_height: 380,
      script_url: '{outside}/comments.js',
    }),
    // Short videos are silent until a reader asks for their sound.
    vertical_youtube_window_preload_config: JSON.stringify({ autoplay_with_sound: false }),
    embed_services_config: JSON.stringify({
      frames: Object.fromEntries(
        ['twitter', 'facebook', 'instagram', 'tiktok', 'spotify'].map((network) => [
          network,
          `{outside}/redes/${network}/embed/{id}`,
        ]),
      ),
      scripts: {
        twitter: '{outside}/redes/twitter/widgets.js',
        facebook: '{outside}/redes/facebook/sdk.js',
        instagram: '{outside}/redes/instagram/embed.js',
        tiktok: '{outside}/redes/tiktok/embed.js',
      },
      hosts: [],
    }),
    chatbot_suggestions: JSON.stringify([
      '¿Qué pasó hoy en Colombia?',
      '¿Cómo va el precio del dólar?',
      '¿Cuánta agua hay en los embalses?',
      '¿Qué planes hay para el fin de semana?',
    ]),
    live_video_map_url: 'https://www.youtube.com/watch?v=kv_3500211B',
    elecciones_2026_countdown_date: new Date(
      Math.floor(now.getTime() / day) * day + 45 * day + 21 * 3_600_000,
    ).toISOString(),
  }
}
