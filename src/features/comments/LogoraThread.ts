import { makeAutoObservable, runInAction, when } from 'mobx'
import { afterPatience } from '@/core/async/afterPatience'
import { Loaded } from '@/core/async/Loaded'
import { Latest } from '@/core/async/latest'
import type { Connection } from '@/core/network/connection/Connection'
import { ApiException } from '@/core/network/failures/ApiException'
import { silenceMessage } from '@/core/network/failures/readerMessages'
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
  readonly publishedAt?: Date
}

type Phase = 'configuring' | 'loading' | 'ready' | 'failed'

const lowest = 260
/** What is longer scrolls in its own place. */
export const highest = 6000
const patience = 20 * seconds
const noRoom = 'A tu dispositivo le faltó memoria. Inténtalo de nuevo.'

interface Needs {
  access: Pick<DebateAccess, 'debateOfPage' | 'remoteAuthToken'>
  connection: Pick<Connection, 'reloadOnReturn' | 'reloadAfterLoss' | 'isDeviceOffline'>
  /** The debate is there, perhaps once more. */
  onReady: () => void
}

/** The readers' comments of one article, as one reader sees them: another reader or article has another thread. */
export class LogoraThread {
  phase: Phase = 'configuring'
  height: number
  /** Why it isn't there, with words of its own where more is known than of others. Stays until it is. */
  failure?: ApiException = undefined
  /** Given to the service as soon as it is known who may write. */
  settings?: DebateSettings = undefined
  /** Lets the reader write; empty for guests. */
  readonly pass: Loaded<string>
  /** Kept free until the debate has told its own. */
  readonly initialHeight: number
  private readonly latest = new Latest()
  private invalidHeights = 0
  /** For the debate to show itself. */
  private stopWatching = () => {}
  /** For the network to return. */
  private stopWaiting = () => {}

  constructor(
    readonly article: DebatedArticle,
    readonly config: LogoraCommentsConfig,
    private readonly needs: Needs,
  ) {
    this.initialHeight = clamp(config.initialHeight, lowest, highest)
    this.height = this.initialHeight
    this.pass = new Loaded(() => needs.access.remoteAuthToken(this.commentsUrl), {
      connection: needs.connection,
      // Without it nobody can have written here: the debate begins anew.
      onAnswer: (pass) => pass !== '' && this.isForGuests && void this.prepare(),
    })
    makeAutoObservable(this, {}, { deep: false })
  }

  private get isForGuests(): boolean {
    return this.phase !== 'configuring' && this.settings?.remote_auth === ''
  }

  /** The service invites a signed-in reader to sign in: their pass could not be had, or is good no more. */
  async admitReader(): Promise<void> {
    if (this.isForGuests) await this.pass.ask()
    else await this.prepare()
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
    this.stopWaiting()
    this.stopWatching()
    this.phase = 'configuring'
    this.invalidHeights = 0
    const { id, url, title, publishedAt } = this.article
    const [page] = await Promise.all([this.needs.access.debateOfPage(id, url.trim()), this.pass.ask()])
    if (!isCurrent()) return logLogora(`prepare config ignored stale articleId=${id}`)
    const named = { ...(url.trim() && { url: url.trim() }), ...(title.trim() && { title: title.trim() }) }
    const token = this.pass.value ?? ''
    runInAction(() => {
      this.settings = {
        shortname: page?.shortname ?? this.config.shortname,
        remote_auth: token,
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
    this.stopWatching = afterPatience(patience, () => this.fail('timeout'))
  }

  /** Resolves when it is there, or has failed again. */
  async retry(): Promise<void> {
    const { failure } = this
    await this.prepare()
    await when(() => this.phase !== 'loading' || this.failure !== failure)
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
    if ((this.phase === 'ready' && reason !== 'ended') || this.phase === 'failed') return
    logLogora(`error reason=${reason} articleId=${this.article.id}`)
    this.stopWatching()
    this.stopWaiting()
    // On a slow line it may come all the same: then it takes the place of what is said of it.
    if (reason !== 'timeout') this.phase = 'failed'
    // A phone that lacks the room for it won't have more at once.
    const mayPass = reason !== 'ended'
    const { connection } = this.needs
    this.failure =
      mayPass && connection.isDeviceOffline
        ? new ApiException('', { kind: 'connection' })
        : new ApiException(mayPass ? silenceMessage : noRoom)
    // Readers shut out the scripts of others too: without a loss to blame nobody is asked again.
    if (mayPass && !connection.isDeviceOffline)
      this.stopWaiting = connection.reloadAfterLoss(() => this.prepare())
  }

  dispose() {
    this.stopWatching()
    this.stopWaiting()
    this.latest.cancel()
    this.pass.forget()
  }

  private applyHeight(height: number): number {
    const adjusted = clamp(height, lowest, highest)
    if (Math.abs(adjusted - this.height) > 1) this.height = adjusted
    return adjusted
  }

  private markReady(trigger: string) {
    if (this.phase !== 'loading') return
    this.stopWatching()
    this.stopWaiting()
    this.phase = 'ready'
    this.failure = undefined
    logLogora(`ready by trigger=${trigger} height=${this.height}`)
    this.needs.onReady()
  }
}

const isoText = (date?: Date) => (!date || Number.isNaN(date.getTime()) ? '' : date.toISOString())
