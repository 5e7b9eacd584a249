import { makeAutoObservable, runInAction } from 'mobx'
import { Latest } from '@/core/async/latest'
import { clamp } from '@/core/numbers/clamp'
import { seconds } from '@/core/time/durations'
import { isWebLink, parseLink } from '@/navigation/links/parseLink'
import type { DebateAccess } from './DebateAccess'
import { logLogora } from './logLogora'
import type { DebateSettings, DebateStatus } from './page/startDebate.page'
import { articleResourceId } from './rules/debateOfPage'
import type { LogoraCommentsConfig } from './rules/LogoraCommentsConfig'

export interface DebatedArticle {
  readonly id: number
  readonly url: string
  readonly title: string
  readonly publishedAt: Date
}

type Phase = 'configuring' | 'loading' | 'ready' | 'failed'

const lowest = 260
/** What is longer scrolls in its own place. */
export const highest = 6000
const patience = 20 * seconds

interface Needs {
  access: DebateAccess
  /** The debate is there for the first time. */
  onReady: () => void
}

/** The readers' comments of one article, as one reader sees them: another reader or article has another thread. */
export class LogoraThread {
  phase: Phase = 'configuring'
  height: number
  /** Given to the service as soon as it is known who may write. */
  settings?: DebateSettings = undefined
  private readonly initialHeight: number
  private readonly latest = new Latest()
  private invalidHeights = 0
  private watchdog?: ReturnType<typeof setTimeout>

  constructor(
    private readonly article: DebatedArticle,
    readonly config: LogoraCommentsConfig,
    private readonly needs: Needs,
  ) {
    this.initialHeight = clamp(config.initialHeight, lowest, highest)
    this.height = this.initialHeight
    makeAutoObservable(this, {}, { deep: false })
  }

  /** In whose name the debate is shown: the article's page, so that the service sees the newspaper. */
  get commentsUrl(): string {
    const url = this.article.url.trim()
    const link = parseLink(url)
    return link && isWebLink(link) ? url : this.config.baseUrl
  }

  /** Asks which debate it is and for the reader's pass; then the page can be shown. */
  async prepare(): Promise<void> {
    const isCurrent = this.latest.start()
    this.phase = 'configuring'
    this.invalidHeights = 0
    const { id, url, title, publishedAt } = this.article
    const [page, token] = await Promise.all([
      this.needs.access.debateOfPage(id, url.trim()),
      this.needs.access.remoteAuthToken(this.commentsUrl),
    ])
    if (!isCurrent()) return logLogora(`prepare config ignored stale articleId=${id}`)
    const named = { ...(url.trim() && { url: url.trim() }), ...(title.trim() && { title: title.trim() }) }
    runInAction(() => {
      this.settings = {
        shortname: page?.shortname ?? this.config.shortname,
        remote_auth: token ?? '',
        resource: {
          id: page?.resourceId || articleResourceId(id, url),
          name: this.config.resourceName,
          ...named,
        },
        source: {
          ...(named.url && { source_url: named.url }),
          ...(named.title && { title: named.title }),
          published_date: isoText(publishedAt),
          publisher: 'KOVARELO',
        },
      }
      this.phase = 'loading'
    })
    logLogora(
      `prepare config done resourceId=${this.settings?.resource.id} remoteAuth=${token ? 'present' : 'empty'}`,
    )
    clearTimeout(this.watchdog)
    this.watchdog = setTimeout(() => this.fail('timeout'), patience)
  }

  takeStatus(status: DebateStatus) {
    const { event, childCount, iframeCount, htmlLength, textLength, containerHeight } = status
    if (event === 'comments_js_error') return this.fail(event)
    if (containerHeight > 0) this.applyHeight(containerHeight)
    if (iframeCount > 0 || childCount > 0 || htmlLength > 0 || textLength > 0)
      this.markReady(`status_${event}`)
  }

  takeHeight(written: unknown) {
    const height = Number(written)
    if (height > 0) {
      this.invalidHeights = 0
      const applied = this.applyHeight(height)
      if (applied > this.initialHeight + 1) this.markReady(`height_${applied}`)
      return
    }
    this.invalidHeights++
    if (this.invalidHeights > 3) this.fail('invalid_height')
  }

  /** Errors of other hosts, and pages that are merely missing, are no matter of the debate's. */
  fail(reason: string) {
    if (this.phase === 'ready' || this.phase === 'failed') return
    logLogora(`error reason=${reason} articleId=${this.article.id}`)
    clearTimeout(this.watchdog)
    this.phase = 'failed'
  }

  dispose() {
    clearTimeout(this.watchdog)
    this.latest.cancel()
  }

  private applyHeight(height: number): number {
    const adjusted = clamp(height, lowest, highest)
    if (Math.abs(adjusted - this.height) > 1) this.height = adjusted
    return adjusted
  }

  private markReady(trigger: string) {
    if (this.phase !== 'loading') return
    clearTimeout(this.watchdog)
    this.phase = 'ready'
    logLogora(`ready by trigger=${trigger} height=${this.height}`)
    this.needs.onReady()
  }
}

const isoText = (date: Date) => (Number.isNaN(date.getTime()) ? '' : date.toISOString())
