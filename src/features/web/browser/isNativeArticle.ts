import { within } from '@/core/async/within'
import { seconds } from '@/core/time/durations'
import { isArticleDetailType } from '@/features/news/detail/articleKind'
import { parseLink } from '@/navigation/links/parseLink'
import { extractTrailingNumericId } from '../rules/sitePages'
import type { WebServices } from '../WebScope'

/** After this long a link opens as the page that it is. */
const patience = 8 * seconds

/** Whether the app can show the article with this number by itself. */
export async function isNativeArticle(id: number, findArticle: WebServices['findArticle']): Promise<boolean> {
  const answer = findArticle(id)
  const isInTime = await within(patience, answer).catch(() => false)
  const article = isInTime ? await answer : undefined
  const url = parseLink(article?.url ?? '')
  return (
    article !== undefined &&
    isArticleDetailType(article.type) &&
    url !== undefined &&
    extractTrailingNumericId(url) === String(id)
  )
}
