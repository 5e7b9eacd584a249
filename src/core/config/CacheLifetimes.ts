import { days, hours, minutes } from '@/core/time/durations'
import type { RemoteConfigService } from './RemoteConfigService'
import type { NumberKey } from './remoteConfigDefaults'

type KeyIn<Unit extends string> = Extract<NumberKey, `cache_${string}_${Unit}`>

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

  /** For answers that no feed below speaks for. */
  get defaultTtl() {
    return this.minutes('cache_default_ttl_minutes')
  }

  article(isLive: boolean) {
    return this.minutes(isLive ? 'cache_ttl_article_live_minutes' : 'cache_ttl_article_minutes')
  }

  /** What marks an article as live. */
  get liveArticleWords() {
    return {
      sections: this.config.getStringList('cache_live_sections'),
      tagSlugs: this.config.getStringList('cache_live_tag_slugs'),
      titleKeywords: this.config.getStringList('cache_live_title_keywords'),
      trustTags: this.config.getStringList('cache_live_trust_tags'),
      contentTypes: this.config.getStringList('cache_live_content_types'),
    }
  }

  get articleSummary() {
    return this.hours('cache_ttl_article_summary_hours')
  }

  /** The lists that stand under every article of a section. */
  get articleSections() {
    return this.minutes('cache_ttl_sections_minutes')
  }

  get boards() {
    return this.minutes('cache_ttl_boards_minutes')
  }

  get menu() {
    return this.minutes('cache_ttl_menu_minutes')
  }

  get economicIndicators() {
    return this.minutes('cache_ttl_economic_indicators_minutes')
  }

  get newsExpress() {
    return this.minutes('cache_ttl_news_express_minutes')
  }

  get sectionBoards() {
    return this.minutes('cache_ttl_section_boards_minutes')
  }

  get sectionNews() {
    return this.minutes('cache_ttl_section_news_minutes')
  }

  get subsectionNews() {
    return this.minutes('cache_ttl_subsection_news_minutes')
  }

  get myNewsCategories() {
    return this.minutes('cache_ttl_mynews_categories_minutes')
  }

  get myNews() {
    return this.minutes('cache_ttl_mynews_news_minutes')
  }

  get newsPreferences() {
    return this.minutes('cache_ttl_news_preferences_minutes')
  }

  get preferredSectionIds() {
    return this.minutes('cache_ttl_ids_sections_preferences_minutes')
  }

  get opinion() {
    return this.minutes('cache_ttl_opinion_data_minutes')
  }

  get opinionByDate() {
    return this.minutes('cache_ttl_opinion_by_date_minutes')
  }

  get countries() {
    return this.hours('cache_ttl_countries_hours')
  }

  get authRefresh() {
    return this.hours('cache_ttl_auth_refresh_hours')
  }

  get benefits() {
    return this.minutes('cache_ttl_benefits_list_minutes')
  }

  get benefitDetail() {
    return this.minutes('cache_ttl_benefits_detail_minutes')
  }

  get benefitsBanners() {
    return this.minutes('cache_ttl_benefits_banners_minutes')
  }

  get benefitsSecondBanners() {
    return this.minutes('cache_ttl_benefits_second_banners_minutes')
  }

  get benefitsNearby() {
    return this.minutes('cache_ttl_benefits_nearby_minutes')
  }

  /** Whether a recording exists is never asked anew each time: below 1, the default holds. */
  audioAvailability(isAvailable: boolean) {
    return isAvailable
      ? this.config.getClampedInt('cache_ttl_audio_availability_available_days', 1) * days
      : this.config.getClampedInt('cache_ttl_audio_availability_error_minutes', 1) * minutes
  }

  private minutes(key: KeyIn<'minutes'>) {
    return this.isEnabled ? this.config.getInt(key) * minutes : 0
  }

  private hours(key: KeyIn<'hours'>) {
    return this.isEnabled ? this.config.getInt(key) * hours : 0
  }
}
