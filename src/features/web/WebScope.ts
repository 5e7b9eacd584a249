import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import type { Environment } from '@/core/config/environment'
import type { ErrorReporter } from '@/core/diagnostics/reports/ErrorReporter'
import type { ReaderSession } from '@/core/session/ReaderSession'
import type { SoundFloor } from '@/core/sound/SoundFloor'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { serviceScope } from '@/ui/serviceScope'
import type { MainFramePreloader } from './background/MainFramePreloader'
import type { WebHosts } from './rules/WebHosts'
import type { SiteSession } from './session/SiteSession'

type Switch = 'core_webview_inline_image_download_enabled' | 'core_webview_navigation_scroll_reset_enabled'

/** What the web pages inside the app need of the rest of it. */
export interface WebServices {
  hosts: WebHosts
  environment: Pick<Environment, 'get' | 'apiUrl'>
  session: Pick<ReaderSession, 'isSignedIn' | 'reader' | 'fetch' | 'ensureSignedIn'>
  siteSession: SiteSession
  preloader: MainFramePreloader
  /**
   * Pages in the front page that are loaded before the reader comes to them, told anew with each answer of the newsroom, and
   * the pause between two of them.
   */
  frontPageEmbeds: { addresses(): readonly string[]; pause(): number }
  isOn(name: Switch): boolean
  /** The article with this number. Rejects when there is none, or no answer. */
  findArticle(id: number): Promise<Pick<ArticleDetail, 'type' | 'url'>>
  analytics: AnalyticsService
  soundFloor: SoundFloor
  reporter: Pick<ErrorReporter, 'logDiagnosticEvent'>
  /** Scheme and host of the site. */
  siteOrigin: string
  /** Follows a link by the app's rules. */
  openLink(address: string): void
  /** Starts a chat, in the app for it or on its page. */
  openWhatsApp(phone: string, text?: string): Promise<void>
  /** In the phone's own reader for it. False when there is none: then the site's page has to do. */
  openPrintedEdition(): Promise<boolean>
  /** Notes a step that may explain a later failure. */
  addBreadcrumb(name: string, fields: Record<string, unknown>): void
}

export const [WebScope, useWeb] = serviceScope<WebServices>('Web')
