import type { AnalyticsService, EventParameters } from '@/core/analytics/AnalyticsService'
import { formatAnalyticsLabel } from '@/core/analytics/formatAnalyticsLabel'
import type { QueueOwner } from './player/GlobalAudioService'
import type { Track } from './player/Track'

type Interaction = 'Escuchar Artículo' | 'Detener Audio' | 'Ver Resumen' | 'Ocultar Resumen' | SummaryAction
type SummaryAction = 'Escuchar Resumen' | 'Detener Resumen'

/** What an interaction is about: an entry of the queue, an article, an item of the bulletin. */
type Subject = Pick<Track, 'newsId' | 'title' | 'section'>

/** Where a listener came from, for those lists that want to know. */
const entryPoints: Partial<Record<QueueOwner, string>> = {
  home: 'home_audio_feed',
  section: 'section_audio_feed',
  single: 'home_audio_feed',
}

/** Whoever hears an article has mostly a queue, and a place in it. */
interface Heard {
  track: Track
  owner: QueueOwner
  index: number
}

/** Tells the analytics what is listened to. */
export class AudioEvents {
  constructor(private readonly analytics: Pick<AnalyticsService, 'logEvent' | 'logScreenView'>) {}

  playerShown(screenClass: string) {
    this.analytics.logScreenView('Play/Stop_Article', screenClass)
  }

  /** The playlist and the summaries tell of themselves. */
  started({ track, owner, index }: Heard) {
    const entry_point = entryPoints[owner]
    if (track.isFromDetail) this.interaction('Escuchar Artículo', track)
    else if (owner === 'threeMin') this.interaction('Escuchar Artículo', track, index)
    else if (entry_point) this.log('article_audio_started', track, { entry_point, position: index })
  }

  paused({ track, owner, index }: Heard) {
    if (track.isFromDetail) this.interaction('Detener Audio', track)
    else if (owner === 'threeMin') this.interaction('Detener Audio', track, index)
  }

  /** A button of the bulletin or of an article's summary. */
  interaction(action: Interaction, subject: Subject, position?: number) {
    const isBulletin = position !== undefined
    this.analytics.logEvent('interaction_news', {
      ...(isBulletin && { screen_name: 'Detalle_Articulo_Express', Articulo_Posicion: String(position) }),
      article_action_component: action,
      Articulo_ID: String(subject.newsId ?? ''),
      Articulo_Titulo: formatAnalyticsLabel(subject.title),
    })
    const entry_point = isBulletin ? 'three_minutes' : 'detail_article'
    if (action === 'Ver Resumen') this.log('article_summary_opened', subject, { entry_point })
    if (action === 'Escuchar Artículo')
      this.log('article_audio_started', subject, { entry_point, ...(isBulletin && { position }) })
  }

  private log(name: string, { newsId, title, section }: Subject, parameters: EventParameters) {
    this.analytics.logEvent(name, {
      ...(newsId && { article_id: newsId }),
      article_title: formatAnalyticsLabel(title),
      ...(section && { section: formatAnalyticsLabel(section) }),
      ...parameters,
    })
  }
}
