import type { ErrorReporter } from '@/core/diagnostics/reports/ErrorReporter'
import { errorName } from '@/core/diagnostics/reports/errorText'
import { redactSecrets } from '@/core/diagnostics/secrets/redact'
import { isOutage } from '@/core/network/failures/ApiException'
import { secured } from '@/platform/requests/secured'
import { extractContentId, stripAmpPath } from '../links/contentIds'
import { isOwnSiteUrl, type OwnSite, ownHostOf } from '../links/ownSite'
import { type Link, parseLink } from '../links/parseLink'
import { printColdStartNavEvent } from './linkLog'

/** What of an article tells whether it is the one that a link means. */
export interface ProbedArticle {
  id: number
  url: string
  type: string
}

export interface ArticleProbeNeeds<Article extends ProbedArticle> {
  site: OwnSite
  reporter: Pick<ErrorReporter, 'logDiagnosticEvent'>
  /** Quietly: nobody hears of a failure. `origin` is the host to ask, when it isn't the usual one. */
  fetchArticle(id: number, origin?: string): Promise<Article>
  /** The link opens as this article. What another host has under the number may be none of ours. */
  onNativeArticle(id: number, article: Article): void
  isArticleDetailType(type: string): boolean
}

/** Finds out whether the number in a link is that of an article which the app can show. */
export class ArticleProbe<Article extends ProbedArticle = ProbedArticle> {
  constructor(private readonly needs: ArticleProbeNeeds<Article>) {}

  /** False: the link is a page to show as it is. */
  async isNativeArticle(id: string, link: Link): Promise<boolean> {
    const { site, reporter, fetchArticle, onNativeArticle, isArticleDetailType } = this.needs
    const { text: url } = link
    printColdStartNavEvent('article_probe_start', { url, extra: { articleId: id } })
    const isElsewhere = isOwnSiteUrl(link, site) && ownHostOf(link, site) !== site.siteDomain
    try {
      // The article of the newspaper comes from the newspaper: another host could write one in its name.
      const origin = isElsewhere ? secured(new URL(url).origin) : undefined
      const article = await fetchArticle(Number(id), origin)
      const { type, url: canonicalUrl } = article
      const isSame = isSameContent(link, canonicalUrl, id)
      const isNative = isSame && isArticleDetailType(type)
      const result = isNative ? 'native_target' : isSame ? 'webview_target' : 'canonical_mismatch'
      printColdStartNavEvent(`article_probe_${result}`, { url, extra: { articleId: id, type, canonicalUrl } })
      if (isNative) onNativeArticle(Number(id), article)
      return isNative
    } catch (error) {
      // The article's own screen waits until it can be had, and has what the reader keeps on the device. It would not be the
      // one of a blog, which may have the number of any other, nor that of a special with a year at the end of its address.
      if (isOutage(error) && !isElsewhere && id.length > 4) return true
      printColdStartNavEvent('article_probe_error_webview_fallback', { url, extra: { articleId: id, error } })
      reporter.logDiagnosticEvent('KVNAV URL: article detail probe recovered with WebView', {
        fields: {
          article_id: id,
          url: redactSecrets(url),
          error_type: errorName(error),
          fallback_target: 'webView',
          is_recovered: true,
        },
      })
      return false
    }
  }
}

/** Titles are rewritten after a link was sent; the number stays. A short one may be a year, or the second page of a list. */
export function isSameContent(link: Link, canonicalUrl: string, id: string): boolean {
  const canonical = parseLink(canonicalUrl)
  if (!canonical?.path) return false
  const isSamePath = stripAmpPath(link.path).toLowerCase() === stripAmpPath(canonical.path).toLowerCase()
  return isSamePath || (id.length > 4 && extractContentId(canonical.path) === id)
}
