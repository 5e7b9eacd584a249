import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import { log } from '@/core/diagnostics/log'
import { appendWebviewFlag } from '@/core/text/webviewFlag'
import { articleIdOfRelatedLink, isArticleDetailType } from '@/features/news/detail/articleKind'
import type { Article, RelatedLink } from '@/features/news/model/Article'
import { locationOf } from '@/navigation/location'
import { boardItemParameters } from './boardItemAnalytics'

interface BoardItemOpenerNeeds {
  router: { readonly location: string; push(location: string, extra?: unknown): void }
  /** Lets a navigation wait for its turn. */
  coordinator: {
    runAppNavigation(label: string, action: () => Promise<void>, target: string): Promise<unknown>
  }
  links: {
    /** Opens the section that the address names; false when it names none. */
    openSectionLink(url: string): boolean
    isOwnSiteNonTvLink(url: string): boolean
    isOpinionSectionUrl(url: string): boolean
    handleUrl(url: string): Promise<void>
  }
  analytics: Pick<AnalyticsService, 'logEvent'>
}

/** Leads from a card to what stands behind it: an article, a section, a page inside the app or another app. */
export class BoardItemOpener {
  constructor(private readonly needs: BoardItemOpenerNeeds) {}

  /** From the home, which tells what its readers choose. */
  async navigateToDetail(article: Article, boardLocation = ''): Promise<void> {
    log.debug(`[MAIN_NAV_FLOW] 📰 navigateToDetail called - ArticleId: ${article.id}`)
    log.debug(`[MAIN_NAV_FLOW]   Title: ${article.title}`)
    log.debug(`[MAIN_NAV_FLOW]   isOpenInApp: ${isArticleDetailType(article.type)}`)
    this.needs.analytics.logEvent('select_content', boardItemParameters(article, boardLocation))
    log.debug(`Logged Portada article click for article ID: ${article.id}`)
    return this.open(article)
  }

  async open(article: Article): Promise<void> {
    // An item without a number has no article to open, whatever its type says.
    if (isArticleDetailType(article.type) && article.id > 0) return this.openArticle(article)
    const { links } = this.needs
    if (links.openSectionLink(article.mediaUrl)) return
    if (links.isOwnSiteNonTvLink(article.mediaUrl)) return this.openWebView(article)
    return links.handleUrl(article.mediaUrl)
  }

  async openRelatedLink(link: RelatedLink): Promise<void> {
    const id = articleIdOfRelatedLink(link)
    log.debug(`[RELATED_LINK_FLOW] _openUrl called - URL: ${link.href}, isOpenInApp: ${id !== ''}`)
    if (id) {
      log.debug(`[RELATED_LINK_FLOW] Opening in-app - ArticleId: ${id}`)
      this.needs.router.push(locationOf('article-detail', { idArticle: id }))
      log.debug('[RELATED_LINK_FLOW] Navigation completed')
    } else {
      log.debug(`[RELATED_LINK_FLOW] Opening via handleUrl: ${link.href}`)
      await this.needs.links.handleUrl(link.href)
      log.debug('[RELATED_LINK_FLOW] handleUrl processed')
    }
  }

  async openArticle(article: Article) {
    log.debug('[MAIN_NAV_FLOW] ➡️  Calling context.goNamed to DetailArticleView')
    const imageUrl = article.image || undefined
    const target = locationOf('article-detail', { idArticle: article.id }, { imageUrl })
    await this.run('boards_news_detail', target, { article })
    log.debug('[MAIN_NAV_FLOW] ✅ Main navigation to DetailArticleView completed')
  }

  private async openWebView(article: Article) {
    const url = appendWebviewFlag(article.mediaUrl)
    const extra = this.needs.links.isOpinionSectionUrl(url) ? { backPolicy: 'home' } : undefined
    log.debug(
      `[KV-CARICATURAS-BACK][BOARD] openWebView articleId=${article.id || -1} title="${article.title}" url="${url}" backPolicy="${extra?.backPolicy ?? ''}"`,
    )
    await this.run('boards_news_webview', locationOf('render-web-view', { url }), extra)
  }

  /** The navigation may have to wait for its turn: a reader who has left the card's screen by then stays put. */
  private async run(label: string, target: string, extra?: unknown) {
    const { router, coordinator } = this.needs
    const screen = pathOf(router.location)
    const action = async () => {
      if (pathOf(router.location) === screen) router.push(target, extra)
    }
    await coordinator.runAppNavigation(label, action, target)
  }
}

const pathOf = (location: string) => location.split('?')[0]
