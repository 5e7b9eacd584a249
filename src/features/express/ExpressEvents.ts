import type { AnalyticsService, EventParameters } from '@/core/analytics/AnalyticsService'
import { formatAnalyticsLabel } from '@/core/analytics/formatAnalyticsLabel'
import { formatDateSpanish } from '@/core/time/spanishDates'
import { accessParameters } from '@/features/news/detail/articleParameters'
import { dateOf } from '@/features/news/model/feedDates'
import type { ExpressNewsItem } from './data/ExpressNewsItem'

/** Where in the newspaper the bulletin stands, for the analytics. */
const board = 'ZU Rirodar'

/** Tells the analytics how the bulletin is used. */
export class ExpressEvents {
  constructor(
    private readonly analytics: Pick<
      AnalyticsService,
      'logArticleView' | 'logEvent' | 'logPageView' | 'tellCampaigns'
    >,
  ) {}

  opened() {
    const screen = { screen_name: 'Detail_Article_Express', screen_class: 'ExpressTimeView' }
    this.analytics.tellCampaigns('three_minutes_opened', screen)
  }

  /** What the feed doesn't say isn't told: whoever counts takes an empty text for the same. */
  viewed(item: ExpressNewsItem) {
    const { id, title, url, date } = item
    this.analytics.logPageView(url)
    this.analytics.logArticleView(
      { name: 'Detail_Article_Express', screenClass: 'ExpressTimeView' },
      {
        Articulo_Alcance_SEO: 'False',
        ...accessParameters(item),
        Articulo_Fecha_Publicacion: date,
        Articulo_Follow_SEO: 'False',
        Articulo_ID: String(id),
        Articulo_Tipo_Contenido: 'Articulo',
        Articulo_Titulo: formatAnalyticsLabel(title),
        Articulo_Trust_Project_Type: 'Noticia',
      },
    )
  }

  /** `position` counts from 0. */
  articleOpened(item: ExpressNewsItem, position: number) {
    const title = formatAnalyticsLabel(item.title)
    this.analytics.logEvent('select_content', {
      Articulo_ID: String(item.id),
      Articulo_Titulo: title,
      screen_name: 'Detalle_Articulo_Express',
      Articulo_Board: board,
      Articulo_Ubicacion_Principal: board,
      Articulo_Posicion: String(position + 1),
      Articulo_Fecha_Publicacion: item.date,
    })
    this.analytics.tellCampaigns('three_minutes_article_opened', {
      article_id: item.id,
      article_title: title,
      entry_point: 'three_minutes',
      position: position + 1,
      destination: 'detail_article',
    })
  }

  shared(item: ExpressNewsItem) {
    const id = String(item.id)
    const title = formatAnalyticsLabel(item.title)
    this.analytics.logEvent('share', {
      Articulo_ID: id,
      ...this.placeOf(item),
      article_shareMethod: 'APP',
      method: 'APP',
      content_type: 'Articulo',
      item_id: id,
      content_id: id,
      ...(title && { item_name: title }),
    })
  }

  /** What is told of a news that is shared or saved here. */
  placeOf(item: ExpressNewsItem): EventParameters {
    return {
      article_component_location: 'APP',
      Articulo_Board: board,
      articulo_ubicacion_principal: board,
      Articulo_Titulo: formatAnalyticsLabel(item.title),
      Articulo_Tipo_Contenido: 'Articulo',
      ...daysOf(item),
    }
  }
}

/** Nothing where the feed's date is none. */
export function daysOf({ date = '' }: Partial<ExpressNewsItem> = {}): EventParameters {
  const text = formatDateSpanish(dateOf(date), 'yyyy-MM-dd')
  return text ? { Articulo_Fecha_Publicacion: text, Articulo_Fecha_Ultima_Modificacion: text } : {}
}
