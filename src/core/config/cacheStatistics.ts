import { log } from '@/core/diagnostics/log'
import { hours, minutes, seconds } from '@/core/time/durations'
import type { CacheLifetimes } from './CacheLifetimes'

/** The cache settings in force. */
function cacheConfigStatistics(lifetimes: CacheLifetimes) {
  const words = lifetimes.liveArticleWords
  return {
    cache_enabled: lifetimes.isEnabled,
    default_ttl_minutes: lifetimes.defaultTtl / minutes,
    article_ttl_minutes: lifetimes.article(false) / minutes,
    article_live_ttl_minutes: lifetimes.article(true) / minutes,
    sections_ttl_minutes: lifetimes.of('cache_ttl_sections_minutes') / minutes,
    boards_ttl_minutes: lifetimes.of('cache_ttl_boards_minutes') / minutes,
    summary_ttl_hours: lifetimes.of('cache_ttl_article_summary_hours') / hours,
    live_sections: words.sections,
    live_tag_slugs: words.tagSlugs,
    live_title_keywords: words.titleKeywords,
    live_trust_tags: words.trustTags,
    live_content_types: words.contentTypes,
  }
}

export function logCacheConfigStatistics(lifetimes: CacheLifetimes) {
  const statistics = cacheConfigStatistics(lifetimes)
  const list = (items: string[]) => `[${items.join(', ')}]`
  const lines = [
    '📊 ═══════════ CACHE CONFIG STATISTICS ═══════════',
    `📦 Cache enabled: ${statistics.cache_enabled}`,
    `📦 Default TTL: ${statistics.default_ttl_minutes} minutes`,
    `📦 Article TTL: ${statistics.article_ttl_minutes} minutes`,
    `🔴 Article LIVE TTL: ${statistics.article_live_ttl_minutes} minutes`,
    `📦 Sections TTL: ${statistics.sections_ttl_minutes} minutes`,
    `📦 Boards TTL: ${statistics.boards_ttl_minutes} minutes`,
    `📦 Summary TTL: ${statistics.summary_ttl_hours} hours`,
    `🔴 Live sections: ${list(statistics.live_sections)}`,
    `🔴 Live tag slugs: ${list(statistics.live_tag_slugs)}`,
    `🔴 Live title keywords: ${list(statistics.live_title_keywords)}`,
    `🔴 Live trust tags: ${list(statistics.live_trust_tags)}`,
    `🔴 Live content types: ${list(statistics.live_content_types)}`,
    '📊 ════════════════════════════════════════════════',
  ]
  for (const line of lines) log.debug(`[KV-CACHE] ${line}`)
}

/** The client reads its settings anew for every request: all there is to do at the start is to say what holds. */
export function configureApiClient(lifetimes: CacheLifetimes) {
  const lines = [
    '🔧 API Call Tracker configured:',
    '   - Tracking enabled: true',
    '   - Detailed logging: false',
    '🔧 HttpClientWrapper configured:',
    `   - Cache enabled: ${lifetimes.isEnabled} (from Firebase Remote Config)`,
    '   - Debouncing enabled: false',
    `   - Default cache TTL: ${clockText(lifetimes.defaultTtl)} (from Firebase Remote Config)`,
    `   - Default debounce delay: ${clockText(seconds / 2)}`,
    ...['news', 'section', 'menu', 'economic', 'saved'].map(
      (pattern) => `📦 Cache strategy defined for pattern: ${pattern}`,
    ),
    '📦 Default cache strategies configured for Kovarelo app',
  ]
  for (const line of lines) log.debug(line)
}

/** Five minutes are "0:05:00.000000". */
function clockText(duration: number): string {
  const wholeMinutes = String(Math.floor((duration % hours) / minutes)).padStart(2, '0')
  const rest = ((duration % minutes) / seconds).toFixed(6).padStart(9, '0')
  return `${Math.floor(duration / hours)}:${wholeMinutes}:${rest}`
}
