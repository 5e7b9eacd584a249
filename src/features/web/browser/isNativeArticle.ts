import { within } from '@/core/async/within'
import { errorName } from '@/core/diagnostics/reports/errorText'
import { seconds } from '@/core/time/durations'
import { isArticleDetailType } from '@/features/news/detail/articleKind'
import { isSameContent } from '@/navigation/arrival/ArticleProbe'
import { parseLink } from '@/navigation/links/parseLink'
import { isSiteFront } from '../rules/WebHosts'
import type { WebServices } from '../WebScope'

/** After this long a link opens as the page that it is. */
const patience = 8 * seconds

/** Whether the app can show the article by itself to which this address leads. */
export async function isNativeArticle(
  id: number,
  address: string,
  { findArticle, hosts, reporter }: Pick<WebServices, 'findArticle' | 'hosts' | 'reporter'>,
): Promise<boolean> {
  const answer = findArticle(id)
  const isInTime = await within(patience, answer).catch((error) => {
    reporter.logDiagnosticEvent('RenderWebView: article detail probe recovered in WebView', {
      fields: {
        article_id: id,
        source_path: parseLink(address)?.path,
        error_type: errorName(error),
        fallback_target: 'render-web-view',
        is_recovered: true,
      },
    })
    return false
  })
  const article = isInTime ? await answer : undefined
  const url = parseLink(article?.url ?? '')
  const link = parseLink(address)
  return (
    article !== undefined &&
    link !== undefined &&
    // The blogs number their posts themselves: the newspaper may have another story under the same number.
    (isSiteFront(link, hosts) || link.host === url?.host) &&
    isArticleDetailType(article.type) &&
    // From a page of the site a film stays one: it plays there.
    article.type !== 'video_detail' &&
    isSameContent(link, article.url, String(id))
  )
}
