import { contentTypeDisplayName } from '@/core/analytics/contentTypeDisplayName'
import { formatAnalyticsLabel } from '@/core/analytics/formatAnalyticsLabel'
import { formatDateSpanish } from '@/core/time/spanishDates'
import { type ArticleDetail, firstBlock } from './ArticleDetail'

const dayOf = (date: Date | undefined) => formatDateSpanish(date, 'yyyy-MM-dd') ?? ''

/** Whether everybody may read it. */
export const accessParameters = ({ isPremium }: Pick<ArticleDetail, 'isPremium'> = {}) => ({
  Articulo_Bloqueo: isPremium ? 'Cerrado' : 'Abierto',
  // Without its accent, as in all events: it is one class.
  Articulo_Clase_Contenido: isPremium ? 'Premium' : 'Estandar',
})

function factsOf(article: ArticleDetail): Record<string, string> {
  const [section = '', ...rest] = article.section.split('/')
  const author = formatAnalyticsLabel(article.author)
  const reach = article.seoReach ? 'True' : 'False'
  return {
    Articulo_Alcance_SEO: reach,
    ...accessParameters(article),
    Articulo_Fecha_Publicacion: dayOf(article.publishedAt),
    Articulo_Fecha_Ultima_Modificacion: dayOf(article.lastModifiedAt),
    Articulo_Follow_SEO: reach,
    Articulo_ID: String(article.id),
    Articulo_Page_Path: formatAnalyticsLabel(section),
    Articulo_Redactor: author,
    Articulo_Redactor_Visible: author,
    Articulo_Seccion: formatAnalyticsLabel(section),
    Articulo_Subseccion: formatAnalyticsLabel(article.subcategory || rest.at(-1) || ''),
    Articulo_Tags_SEO: article.tags.map(({ name }) => name).join(', '),
    Articulo_Tipo_Contenido: formatAnalyticsLabel(contentTypeDisplayName(article.type)),
    Articulo_Titulo: formatAnalyticsLabel(article.title),
    Articulo_Trust_Project_Type: formatAnalyticsLabel(firstBlock(article.blocks, 'trust')?.data.title ?? ''),
  }
}

/** What the analytics learn of an article with everything that a reader does with it. */
export function articleParameters(article: ArticleDetail): Record<string, string> {
  return { ...factsOf(article), Articulo_Ubicacion_Principal: 'Detalle_Articulo' }
}

/** The same when somebody opens it to read. */
export function articleViewParameters(article: ArticleDetail): Record<string, string> {
  return {
    ...factsOf(article),
    Articulo_Clase_Contenido: formatAnalyticsLabel(article.contentType),
    Articulo_Subseccion: formatAnalyticsLabel(article.subcategory),
  }
}

/** The same when somebody saves or shares it from its page. */
export function articleActionParameters(article: ArticleDetail): Record<string, string> {
  return {
    ...factsOf(article),
    article_component_location: 'APP',
    articulo_ubicacion_principal: 'Detalle_Articulo',
  }
}
