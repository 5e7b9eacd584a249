import type { AnalyticsService, EventParameters } from '@/core/analytics/AnalyticsService'
import { contentTypeDisplayName } from '@/core/analytics/contentTypeDisplayName'
import { formatAnalyticsLabel } from '@/core/analytics/formatAnalyticsLabel'
import { log } from '@/core/diagnostics/log'
import { formatDateSpanish } from '@/core/time/spanishDates'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { articleParameters } from '@/features/news/detail/articleParameters'
import type { Article } from '@/features/news/model/Article'

/** A film that a reader sees, and where. */
export interface SeenVideo {
  video: Article
  /** The article that it belongs to, once it is known. */
  linked?: ArticleDetail
  /** The place as the analytics call it; without one nothing is told. What is saved counts all the same, as on every card. */
  location: string | undefined
  /** Its rank in the list, from 1. */
  position?: number
}

type Parameters = Record<string, string>

export class VideoAnalytics {
  constructor(
    private readonly analytics: Pick<AnalyticsService, 'logEvent' | 'logPageView' | 'logScreenView'>,
  ) {}

  logVideoScreenView(seen: SeenVideo, screen: { screenClass: string; screenName: string | undefined }) {
    const name = screen.screenName?.trim()
    if (!seen.location?.trim() || !name) return
    const parameters = buildVideoArticleParams(seen, 'Video')
    this.log('screen_view', seen, { screen_class: screen.screenClass, screen_name: name, ...parameters })
  }

  /** Short films have no page of the site but their own. */
  logShortVideo(video: Article, location: string) {
    this.analytics.logPageView(video.videoUrl)
    const screen = { screenClass: 'VerticalVideosView', screenName: 'Detail_On_Video' }
    this.logVideoScreenView({ video, location }, screen)
  }

  logBoardVideosPlayerScreen() {
    this.analytics.logScreenView('Board_Videos_Player', 'BoardVideosPlayerView')
  }

  logVideoShareEvent(seen: SeenVideo) {
    this.log('share', seen, { ...actionParameters(seen), article_shareMethod: 'APP', method: 'APP' })
  }

  logVideoSelectContent(seen: SeenVideo, boardLocation: string | undefined) {
    const screen_name = boardLocation?.trim() || seen.location || ''
    this.log('select_content', seen, { ...buildVideoArticleParams(seen), screen_name })
  }

  private log(event: string, { video, location }: SeenVideo, parameters: EventParameters) {
    if (!location?.trim()) return
    this.analytics.logEvent(event, parameters)
    log.debug(`[ANALYTICS_LOG] Logged Board Videos ${event} event for article ID: ${video.id}`)
  }
}

/** What the analytics learn of a film: of its article where that is known, else of the film itself. */
function buildVideoArticleParams(seen: SeenVideo, usualType = ''): Parameters {
  const { video, linked, position } = seen
  const location = seen.location?.trim() ?? ''
  const type = contentTypeLabel(seen) || usualType
  return {
    ...(linked ? articleParameters(linked) : itemParameters(video)),
    ...(location && { Articulo_Board: location, Articulo_Ubicacion_Principal: location }),
    ...(position !== undefined && { Articulo_Posicion: String(position) }),
    ...(type && { Articulo_Tipo_Contenido: type, content_type: type }),
  }
}

function itemParameters(video: Article): Parameters {
  const section = formatAnalyticsLabel(video.section) || formatAnalyticsLabel(video.category)
  const category = formatAnalyticsLabel(video.category)
  const subsection = category === section ? '' : category
  const writer = [video.editor, video.authors?.[0]?.name, video.text, video.author].find((name) =>
    name?.trim(),
  )
  const author = formatAnalyticsLabel(writer ?? '')
  const day = video.publishedAt > 0 ? new Date(video.publishedAt * 1000) : undefined
  const date = formatDateSpanish(day, 'yyyy-MM-dd') ?? ''
  const parameters = {
    Articulo_ID: video.id > 0 ? String(video.id) : '',
    Articulo_Titulo: formatAnalyticsLabel(video.title),
    Articulo_Seccion: section,
    Articulo_Page_Path: section && subsection ? `${section}/${subsection}` : section,
    Articulo_Subseccion: subsection,
    Articulo_Redactor: author,
    Articulo_Redactor_Visible: author,
    Articulo_Fecha_Publicacion: date,
    Articulo_Fecha_Ultima_Modificacion: date,
  }
  return Object.fromEntries(Object.entries(parameters).filter(([, value]) => value !== ''))
}

/** Saving and sharing name the place in small letters. */
export function actionParameters(seen: SeenVideo): Parameters {
  const { video, linked, location } = seen
  const { Articulo_Ubicacion_Principal: _, ...parameters } = buildVideoArticleParams(seen, 'Video')
  const id = linked?.id || video.id
  const title = formatAnalyticsLabel(linked?.title || video.title)
  return {
    ...parameters,
    ...(location && { articulo_ubicacion_principal: location.trim() }),
    article_component_location: 'APP',
    ...(id > 0 && { item_id: String(id), content_id: String(id) }),
    ...(title && { item_name: title }),
  }
}

function contentTypeLabel({ video, linked }: SeenVideo): string {
  const type = (linked ? linked.contentType : video.contentType || video.type).trim()
  return type && formatAnalyticsLabel(contentTypeDisplayName(type))
}
