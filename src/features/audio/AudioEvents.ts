import type { AnalyticsService, EventParameters } from '@/core/analytics/AnalyticsService'
import { formatAnalyticsLabel } from '@/core/analytics/formatAnalyticsLabel'
import type { Entrance, Track } from './player/Track'

type Interaction = 'Escuchar Artículo' | 'Detener Audio' | 'Ver Resumen' | 'Ocultar Resumen' | SummaryAction
type SummaryAction = 'Escuchar Resumen' | 'Detener Resumen'

/** What an interaction is about: an entry of the queue, an article, an item of the bulletin. */
type Subject = Pick<Track, 'newsId' | 'title' | 'section'>

/** What campaigns learn of where a listener came from. Only a list has places. */
function describeEntrance(entrance: Entrance, position: number): EventParameters {
  const inList = { screen_class: 'ScrollableAudioPlayerView', position }
  if (entrance === 'section') return { entry_point: 'section_audio_feed', ...inList }
  const isList = entrance.startsWith('home_footer')
  return {
    entry_point: 'home_audio_feed',
    source: entrance,
    ...(isList ? inList : { screen_class: 'AudioPlayerArticleView' }),
  }
}

/** An entry of the queue, and its place there. */
interface Heard {
  track: Track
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

  /** The playlist, the summaries and cars tell of themselves. */
  started({ track, index }: Heard) {
    const { entrance, isFromDetail, place = index } = track
    if (entrance === 'three_minutes') this.interaction('Escuchar Artículo', track, place)
    else if (entrance && entrance !== 'car')
      this.log('article_audio_started', track, describeEntrance(entrance, index))
    else if (isFromDetail) this.interaction('Escuchar Artículo', track)
  }

  paused({ track, index }: Heard) {
    const { entrance, place = index } = track
    if (entrance === 'three_minutes') this.interaction('Detener Audio', track, place)
    else if (track.isFromDetail) this.interaction('Detener Audio', track)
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
