import { log } from '@/core/diagnostics/log'
import { hours, minutes, seconds } from '@/core/time/durations'
import type { CacheLifetimes } from './CacheLifetimes'

/** The cache settings in force, for the start-up log. */
export function logCacheConfigStatistics(lifetimes: CacheLifetimes) {
  const words = lifetimes.liveArticleWords
  const list = (items: string[]) => `[${items.join(', ')}]`
  const lines = [
    '📊 ═══════════ CACHE CONFIG STATISTICS ═══════════',
    `📦 Cache enabled: ${lifetimes.isEnabled}`,
    `📦 Default TTL: ${lifetimes.defaultTtl / minutes} minutes`,
    `📦 Article TTL: ${lifetimes.article(false) / minutes} minutes`,
    `🔴 Article LIVE TTL: ${lifetimes.article(true) / minutes} minutes`,
    `📦 Sections TTL: ${lifetimes.of('cache_ttl_sections_minutes') / minutes} minutes`,
    `📦 Boards TTL: ${lifetimes.of('cache_ttl_boards_minutes') / minutes} minutes`,
    `📦 Summary TTL: ${lifetimes.of('cache_ttl_article_summary_hours') / hours} hours`,
    `🔴 Live sections: ${list(words.sections)}`,
    `🔴 Live tag slugs: ${list(words.tagSlugs)}`,
    `🔴 Live title keywords: ${list(words.titleKeywords)}`,
    `🔴 Live trust tags: ${list(words.trustTags)}`,
    `🔴 Live content types: ${list(words.contentTypes)}`,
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
