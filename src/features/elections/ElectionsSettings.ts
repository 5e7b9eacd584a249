import type { Environment } from '@/core/config/environment'
import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import { isJsonObject, parseJsonLeniently } from '@/core/text/json'
import { extractYouTubeVideoId } from '@/features/video/links/videoLinks'
import { electionFaqDefaultItems } from './model/electionFaqDefaultItems'
import { parseCountdownDate } from './model/parseCountdownDate'
import { parseFaqItems } from './model/parseFaqItems'

interface SettingsNeeds {
  config: Pick<RemoteConfigService, 'getFlag' | 'getString' | 'getText' | 'getParsed'>
  environment: Pick<Environment, 'get'>
}

export interface TitleParts {
  readonly prefix: string
  readonly highlight: string
  readonly suffix: string
}

/** What the newsroom decides about an election without a new version of the app. Observable; no reader fails. */
export class ElectionsSettings {
  constructor(private readonly needs: SettingsNeeds) {}

  get hasCountdown() {
    return this.needs.config.getFlag('elecciones_2026_countdown_enabled')
  }
  get hasQuestions() {
    return this.needs.config.getFlag('elecciones_2026_faq_enabled')
  }
  get hasEndBanner() {
    return this.needs.config.getFlag('elecciones_2026_end_banner_enabled')
  }
  get hasSectionLogo() {
    return this.needs.config.getFlag('elecciones_2026_section_logo_enabled')
  }
  get hidesEmptyVicePresident() {
    return this.needs.config.getFlag('elecciones_2026_hide_empty_vice_president_enabled')
  }
  /** Whoever closes a card on the map finds it as it was before. */
  get restoresMap() {
    return this.needs.config.getFlag('core_election_map_tooltip_restore_camera_enabled')
  }
  /** The map explains its colours on the first visit only. */
  get explainsMapOnce() {
    return this.needs.config.getFlag('elecciones_2026_map_legend_notice_once_enabled')
  }
  /** The newsroom's broadcast, as the video platform calls it; nothing while there is none. */
  get liveFilm(): string | undefined {
    const film = extractYouTubeVideoId(this.needs.config.getString('live_video_map_url')) ?? ''
    return /^[\w-]{11}$/.test(film) ? film : undefined
  }
  get questions() {
    const published = parseFaqItems(this.needs.config.getString('elecciones_2026_faq_items'))
    return published.length > 0 ? published : electionFaqDefaultItems
  }
  get shareMessage() {
    return this.needs.config.getText('elecciones_2026_live_share_message')
  }

  /** Whoever gets it finds the map: in the app where there is one, else in the browser. */
  get mapAddress() {
    return `${this.needs.environment.get('API_URL')}?path=mapa-interactivo`
  }

  /** When the polls close, or whatever else is being waited for. */
  get countdownDate(): Date {
    return this.needs.config.getParsed('elecciones_2026_countdown_date', parseCountdownDate)!
  }

  countdownTitle(device: 'tablet' | 'mobile'): TitleParts {
    const titles = this.needs.config.getParsed('elecciones_2026_countdown_title_parts', titlesIn)
    return titles?.get(device) ?? { prefix: '', highlight: '', suffix: '' }
  }

  get newsletter() {
    const { config, environment } = this.needs
    const published = config.getString('elecciones_2026_newsletter_url').trim()
    const own = environment.get('URL_NEWSLETTERS')?.trim() ?? ''
    return {
      intro: config.getText('elecciones_2026_newsletter_intro'),
      description: config.getText('elecciones_2026_newsletter_description'),
      button: config.getText('elecciones_2026_newsletter_cta'),
      /** Empty when there is nowhere to subscribe. */
      address: [published, own].find((address) => /^https?:\/\/[^/\s]+/i.test(address)) ?? '',
    }
  }
}

/** Both devices or none: half a set would leave the others without words. */
function titlesIn(text: string): Map<string, TitleParts> | undefined {
  const written = parseJsonLeniently(text)
  if (!isJsonObject(written)) return undefined
  const titles = new Map<string, TitleParts>()
  for (const [device, parts] of Object.entries(written)) {
    if (!isJsonObject(parts)) continue
    const [prefix = '', highlight = '', suffix = ''] = [parts.prefix, parts.highlight, parts.suffix].map(
      (part) => String(part ?? ''),
    )
    if ((prefix + highlight + suffix).trim() !== '') titles.set(device.trim(), { prefix, highlight, suffix })
  }
  return titles.has('tablet') && titles.has('mobile') ? titles : undefined
}
