import type { Article } from '@/features/news/model/Article'
import { audioUrlWithWav } from '@/features/news/model/articleAudio'
import { type AudioPolicyRules, parseAudioPolicyRules } from './AudioPolicyRules'
import {
  containsAnyKeyword,
  equalsAnyHost,
  equalsAnyKeyword,
  normalizePolicyKey,
  normalizeSearchText,
} from './policyTexts'

/** What the rules look at; whole articles and entries of a list both have it. */
export type AudioCandidate = Pick<
  Article,
  | 'id'
  | 'audioUrl'
  | 'hasAudio'
  | 'type'
  | 'contentType'
  | 'category'
  | 'section'
  | 'partner'
  | 'text'
  | 'author'
  | 'mediaUrl'
  | 'template'
>

interface Needs {
  /** The published rules as a text. */
  publishedRules(): string
  /** Our own domain, without "www.". */
  siteDomain: string
  /** Where the spoken articles lie. */
  audioBaseUrl: string
}

/** Decides which articles are offered to be heard: plain news of our own, no podcasts, galleries or sponsored pages. */
export class AudioPolicy {
  private known?: { text: string; rules: AudioPolicyRules; hiddenTypes: ReadonlySet<string> }

  constructor(private readonly needs: Needs) {}

  /** The recording of an article; "" when it can't have one. */
  audioUrlOf({ id, audioUrl }: Pick<Article, 'id' | 'audioUrl'>): string {
    return audioUrl.trim() || audioUrlWithWav(this.needs.audioBaseUrl, id)
  }

  /** A kind of page that the bulletin shows without a way to hear it. */
  isExpressTimeAudioHiddenType(type: string | undefined): boolean {
    return this.read().hiddenTypes.has(normalizePolicyKey(type))
  }

  isAudioContentAllowed(article: AudioCandidate): boolean {
    const { hasAudio, type, contentType, category } = article
    if (!hasAudio || type === 'especial_modular' || type === 'caricatura') return false
    if ([type, contentType, category].some((each) => this.isExpressTimeAudioHiddenType(each))) return false
    return !writerOf(article).includes('zul')
  }

  isAudioEligibleArticle(article: AudioCandidate): boolean {
    if (this.audioUrlOf(article) === '' || !this.isAudioContentAllowed(article)) return false
    const { more_content_keywords, special_types, sponsored_templates } = this.rules
    const { category, section, contentType } = article
    const isPodcast = [category, section, contentType].some((each) =>
      ['podcast', 'podcasts'].includes(normalizeSearchText(each)),
    )
    return !(
      isPodcast ||
      this.isExternalPartnerContent(article) ||
      containsAnyKeyword(normalizeSearchText(article.text), more_content_keywords) ||
      equalsAnyKeyword(normalizeSearchText(article.type), special_types) ||
      equalsAnyKeyword(normalizeSearchText(article.template), sponsored_templates)
    )
  }

  /** Some boards keep their articles from being heard. Outside of all boards both names are empty. */
  isAudioQueueEntryAllowed(article: AudioCandidate, boardKey: string, boardName: string): boolean {
    if (!this.isAudioEligibleArticle(article)) return false
    const { rules } = this
    const key = normalizeSearchText(boardKey)
    const name = normalizeSearchText(boardName)
    return !(
      equalsAnyKeyword(key, rules.special_board_keys) ||
      containsAnyKeyword(name, rules.special_board_name_keywords) ||
      containsAnyKeyword(key, rules.commercial_board_key_keywords) ||
      containsAnyKeyword(name, rules.commercial_board_name_keywords)
    )
  }

  private isExternalPartnerContent(article: AudioCandidate): boolean {
    const { allowed_partners, blocked_partner_values, blocked_author_keywords, ...rules } = this.rules
    const partner = normalizeSearchText(article.partner)
    if (partner !== '') {
      if (equalsAnyKeyword(partner, allowed_partners)) return false
      if (rules.block_any_partner_content || equalsAnyKeyword(partner, blocked_partner_values)) return true
    }
    if (containsAnyKeyword(writerOf(article), blocked_author_keywords)) return true
    const host = hostOf(article.mediaUrl)
    return !(host === '' || equalsAnyHost(host, rules.allowed_hosts) || this.isOwnSubdomain(host))
  }

  private isOwnSubdomain(host: string): boolean {
    return host.endsWith(`.${this.needs.siteDomain}`)
  }

  private get rules(): AudioPolicyRules {
    return this.read().rules
  }

  /** Asked for every card that is drawn, and published anew once a day at most. */
  private read() {
    const text = this.needs.publishedRules()
    if (this.known?.text === text) return this.known
    const rules = parseAudioPolicyRules(text, this.needs.siteDomain)
    const hiddenTypes = new Set(rules.express_time_audio_hidden_types.map(normalizePolicyKey).filter(Boolean))
    this.known = { text, rules, hiddenTypes }
    return this.known
  }
}

/** In opinion lists the byline stands where other items have their short text. */
function writerOf({ text, author }: Pick<Article, 'text' | 'author'>): string {
  return normalizeSearchText(text) || normalizeSearchText(author)
}

/** Bare paths are pages of our own, and so is what is no address at all. */
function hostOf(address: string): string {
  try {
    return new URL(address.trim()).hostname.toLowerCase()
  } catch {
    return ''
  }
}
