/**
 * Every stored key belongs to the reader or to the device. These are the device's: they outlast a sign-out. Whatever
 * isn't named here counts as the reader's, and goes with them.
 */
const deviceKeys = new Set([
  'theme_mode',
  'font_size_article',
  'locale',
  'isFirstLogin',
  'firebase_debug_mode',
  'live_articles_tracking',
  // A sign-out that the end of the app has interrupted.
  'is_signing_out',
  // A sign-out that nobody has heard of: it concerns whoever signs in next.
  'signed_out_unheard',
  'webview_cache_last_cleanup',
  // Whether this installation is in the measured sample: a new reader makes it no new one.
  'performance_monitoring_enabled',
  'performance_last_evaluation',
  'performance_install_id',
  // By this name a service knows the phone, and nobody who reads on it.
  'permutive_device_id',
  // Holds pseudonyms of readers, and nothing of what they keep.
  'playlist_audio_migration_done',
  'keycloak:hasRunBefore',
  'legacyMigrationAttempts',
  'legacyMigrationCompleted',
  // Whose session has ended by itself.
  'awaited_reader',
  // Phones ask once for all readers.
  'last_notification_permission_granted_at',
  // At the reader's own wish, until they sign out themselves.
  'remembered_email',
  'clevertap_enabled',
  'clevertap_knows_reader',
  'chatbot_fab_position',
  // The phone was in a car, whoever reads.
  'android_auto_available_v1',
  'carplay_available_v1',
  'usage_carplay_count_v1',
  'usage_carplay_last_v1',
])

/** Guides and hints that were shown once are not shown again to the next reader of the same phone. */
const deviceKeyPattern = /tutorial|onboarding|coach_?mark|walkthrough|_seen_|_snooze/i

export function isDeviceKey(key: string): boolean {
  return deviceKeys.has(key) || deviceKeyPattern.test(key)
}

/**
 * A session may end by itself, while its reader reads and writes. What nobody else has a copy of waits for them, and so does
 * the language in which they find the way back in.
 */
const awaitingKeys = new Set([
  'comment_drafts_v1',
  'chatbot_history',
  'chatbot_terms_accepted',
  'cintillo_personalization_v1',
  'cintillo_order_customized_v1',
  'my_news_subsections_selections_v1',
  'club_preferences_v1',
  'translation_enabled',
  'translation_target_language',
])

export function awaitsReader(key: string): boolean {
  return awaitingKeys.has(key)
}
