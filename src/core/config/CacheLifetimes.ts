import { parseTextList } from '@/core/text/textList'
import { days, hours, minutes } from '@/core/time/durations'
import type { RemoteConfigService } from './RemoteConfigService'
import type { NumberKey, TextKey } from './remoteConfigDefaults'

export type LifetimeKey = Extract<NumberKey, `cache_${string}_${'minutes' | 'hours'}`>

/**
 * How long each kind of content counts as fresh, in milliseconds. A published 0 means "always ask", and so does a
 * cache that is switched off: for kept answers and for what stores have made of them alike.
 * Read for every request, so a change takes effect with the next one.
 */
export class CacheLifetimes {
  constructor(private readonly config: RemoteConfigService) {}

  get isEnabled() {
    return this.config.getFlag('cache_enabled')
  }

  /** By the name under which it is published; that also says its unit. */
  of(key: LifetimeKey): number {
    const unit = key.endsWith('_hours') ? hours : minutes
    return this.isEnabled ? this.config.getInt(key) * unit : 0
  }

  /** For answers that nobody else speaks for. */
  get defaultTtl() {
    return this.of('cache_default_ttl_minutes')
  }

  article(isLive: boolean) {
    return this.of(isLive ? 'cache_ttl_article_live_minutes' : 'cache_ttl_article_minutes')
  }

  /** What marks an article as live. Whoever publishes an empty list wants none of its kind. */
  get liveArticleWords() {
    const words = (key: TextKey) => parseTextList(this.config.getString(key))
    return {
      sections: words('cache_live_sections'),
      tagSlugs: words('cache_live_tag_slugs'),
      titleKeywords: words('cache_live_title_keywords'),
      trustTags: words('cache_live_trust_tags'),
      contentTypes: words('cache_live_content_types'),
    }
  }

  /** Whether a recording exists is never asked anew each time: below 1, the default holds. */
  audioAvailability(isAvailable: boolean) {
    return isAvailable
      ? this.config.getClampedInt('cache_ttl_audio_availability_available_days', 1) * days
      : this.config.getClampedInt('cache_ttl_audio_availability_error_minutes', 1) * minutes
  }
}
