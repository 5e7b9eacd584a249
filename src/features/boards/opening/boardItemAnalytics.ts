import type { EventParameters } from '@/core/analytics/AnalyticsService'
import { formatAnalyticsLabel } from '@/core/analytics/formatAnalyticsLabel'
import { formatDateSpanish } from '@/core/time/spanishDates'
import type { Article } from '@/features/news/model/Article'

/** What the analytics learn when a reader opens an item of the front page. Empty texts are left out. */
export function boardItemParameters(article: Article, boardLocation: string): EventParameters {
  const section = formatAnalyticsLabel(article.section)
  const category = formatAnalyticsLabel(article.category)
  const subsection = category === section ? '' : category
  const writer = formatAnalyticsLabel(article.author || article.authors?.[0]?.name || '')
  const place = formatAnalyticsLabel(boardLocation) || 'Home'
  const day = article.publishedAt > 0 ? new Date(article.publishedAt * 1000) : undefined
  const parameters = {
    screen_name: 'Portada',
    Articulo_ID: article.id > 0 ? String(article.id) : '',
    Articulo_Titulo: formatAnalyticsLabel(article.title),
    Articulo_Seccion: section,
    Articulo_Subseccion: subsection,
    Articulo_Page_Path: section && subsection ? `${section}/${subsection}` : section,
    Articulo_Tipo_Contenido: formatAnalyticsLabel(article.contentType || article.type),
    Articulo_Redactor: writer,
    Articulo_Redactor_Visible: writer,
    Articulo_Ubicacion_Principal: place,
    Articulo_Board: place,
    Articulo_Fecha_Publicacion: formatDateSpanish(day, 'yyyy-MM-dd') ?? '',
  }
  return Object.fromEntries(Object.entries(parameters).filter(([, value]) => value !== ''))
}
