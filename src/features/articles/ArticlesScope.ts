import type { ReactNode } from 'react'
import type { Environment } from '@/core/config/environment'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { serviceScope } from '@/ui/serviceScope'
import type { ArticleFontSize } from './store/ArticleFontSize'
import type { DetailArticleProvider } from './store/DetailArticleProvider'

/** What readers do with an article beyond reading it. What the newspaper doesn't offer is missing. */
interface ArticleActions {
  listen: {
    /** Tells whether it can be heard, as soon as anybody can say so. Called off with the returned function. */
    whenKnown(article: ArticleDetail, tell: (isAvailable: boolean) => void): () => void
    open(article: ArticleDetail): void
  }
  save?: {
    isSaved(id: number): boolean
    toggle(article: ArticleDetail): void
  }
  summary: { open(article: ArticleDetail): void }
}

/** What the screens of articles need of the rest of the app. */
export interface ArticlesServices {
  articles: DetailArticleProvider
  fontSize: ArticleFontSize
  environment: Pick<Environment, 'get' | 'apiUrl' | 'siteDomain'>
  actions: ArticleActions
  /** The newspaper offers debates. */
  hasComments(): boolean
  /** Invites to follow what the article is about; nothing while the newspaper doesn't offer it. */
  readonly renderTopic?: (article: ArticleDetail) => ReactNode
  /** The newspaper wants to know from whoever takes a screenshot whether they would rather share the whole story. */
  offersScreenshotSharing(): boolean
  /** The figures of an election, under the page that shows who wins. */
  renderElectionResults?(): ReactNode
  isSignedIn(): boolean
  /** Follows a link by the app's rules: to an article, a page inside the app or another app. */
  openLink(address: string): void
  /** Tells the analytics what a reader did with an article. */
  logEvent(event: string, article: ArticleDetail | undefined, parameters?: Record<string, string>): void
  /** Somebody has opened it to read. */
  logView(article: ArticleDetail): void
  logShared(article: ArticleDetail): void
}

export const [ArticlesScope, useArticles] = serviceScope<ArticlesServices>('Articles')
