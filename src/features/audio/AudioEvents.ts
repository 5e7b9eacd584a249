import type { AnalyticsService, EventParameters } from '@/core/analytics/AnalyticsService'
import { formatAnalyticsLabel } from '@/core/analytics/formatAnalyticsLabel'
import type { QueueOwner } from './player/GlobalAudioService'
import type { Track } from './player/Track'

type Interaction = 'Escuchar Artículo' | 'Detener Audio' | 'Ver Resumen' | 'Ocultar Resumen' | SummaryAction
type SummaryAction = 'Escuchar Resumen' | 'Detener Resumen'

/** What an interaction is about: an entry of the queue, an article, an item of the bulletin. */
type Subject = Pick<Track, 'newsId' | 'title' | 'section'>

/** Where a listener came from, for those lists that want to know. */
const lists: Partial<Record<QueueOwner, EventParameters>> = {
  home: {
    entry_point: 'home_audio_feed',
    source: 'home_footer',
    screen_class: 'ScrollableAudioPlayerView',
  },
  section: { entry_point: 'section_audio_feed', screen_class: 'ScrollableAudioPlayerView' },
  single: { entry_point: 'home_audio_feed', screen_class: 'AudioPlayerArticleView' },
}

/** Whoever hears an article has mostly a queue, and a place in it. */
interface Heard {
  track: Track
  owner: QueueOwner
  index: number
}

/** What else the app knows of an article, or of an item of the bulletin. */
type Described = (newsId: number | undefined, isBulletin: boolean) => EventParameters

/** Where in the newspaper the bulletin stands, for the analytics. */
const board = 'ZU Rirodar'

const inBulletin = {
  screen_name: 'Detalle_Articulo_Express',
  event_category: 'interaction_news',
  event_action: 'article_action_component',
  Articulo_Board: board,
  Articulo_Ubicacion_Principal: board,
  Articulo_Bloqueo: 'Abierto',
  Articulo_Clase_Contenido: 'Estándar',
  Articulo_Tipo_Contenido: 'Articulo',
}

/** Tells the analytics what is listened to. */
export class AudioEvents {
  constructor(
    private readonly analytics: Pick<AnalyticsService, 'logEvent' | 'logScreenView' | 'tellCampaigns'>,
    private readonly described: Described = () => ({}),
  ) {}

  playerShown(screenClass: string) {
    this.analytics.logScreenView('Play/Stop_Article', screenClass)
  }

  /** The playlist and the summaries tell of themselves. */
  started({ track, owner, index }: Heard) {
    const list = lists[owner]
    if (track.isFromDetail) this.interaction('Escuchar Artículo', track)
    else if (owner === 'threeMin') this.interaction('Escuchar Artículo', track, index)
    else if (list) this.log('article_audio_started', track, { ...list, position: index })
  }

  paused({ track, owner, index }: Heard) {
    if (track.isFromDetail) this.interaction('Detener Audio', track)
    else if (owner === 'threeMin') this.interaction('Detener Audio', track, index)
  }

  /** A button of the bulletin or of an article's summary. */
  interaction(action: Interaction, subject: Subject, position?: number) {
    const { newsId, title, section } = subject
    const isBulletin = position !== undefined
    this.analytics.logEvent('interaction_news', {
      ...(isBulletin && { ...inBulletin, event_label: action, Articulo_Posicion: String(position) }),
      Articulo_ID: String(newsId ?? ''),
      Articulo_Titulo: formatAnalyticsLabel(title),
      ...this.described(newsId, isBulletin),
      article_action_component: action,
    })
    const event = campaignEvents[action]
    if (!event) return
    if (isBulletin)
      this.log(event, { ...subject, section: board }, { entry_point: 'three_minutes', position })
    else
      this.analytics.tellCampaigns(event, {
        ...(newsId && { article_id: newsId }),
        article_title: title,
        ...(section && { section }),
        entry_point: 'detail_article',
      })
  }

  private log(name: string, { newsId, title, section }: Subject, parameters: EventParameters) {
    this.analytics.tellCampaigns(name, {
      ...(newsId && { article_id: newsId }),
      article_title: formatAnalyticsLabel(title),
      ...(section && { section: formatAnalyticsLabel(section) }),
      ...parameters,
    })
  }
}

/** Campaigns want to hear of two of them. */
const campaignEvents: Partial<Record<Interaction, string>> = {
  'Escuchar Artículo': 'article_audio_started',
  'Ver Resumen': 'article_summary_opened',
}
