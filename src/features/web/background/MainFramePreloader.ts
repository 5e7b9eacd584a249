import { makeAutoObservable, runInAction } from 'mobx'
import { appendWebviewFlag } from '@/core/text/webviewFlag'
import { seconds } from '@/core/time/durations'
import { isWebLink, parseLink } from '@/navigation/links/parseLink'

/** A page that is loaded for one reader before it is asked for. */
export interface PreloadEntry {
  readonly uid: string
  readonly url: string
  state: 'loading' | 'ready' | 'failed' | 'consumed'
  readyAt?: number
}

const staysReady = 120 * seconds
const longestLoad = 12 * seconds

/**
 * The reader's own pages are slow at first, because the site has to find out who they are. One of them is loaded out of
 * sight; the visible page then finds the session and the files in place. (A view can't change its place on the screen,
 * so what is handed over is the warm way, not the view.)
 */
export class MainFramePreloader {
  entry: PreloadEntry | undefined
  private timer: ReturnType<typeof setTimeout> | undefined

  constructor(private readonly now: () => number = Date.now) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  /** The page that the hidden view is to load. */
  get loading(): PreloadEntry | undefined {
    return this.entry?.state === 'loading' ? this.entry : undefined
  }

  prepare(address: string, uid: string) {
    const url = normalizePreloadUrl(address)
    if (!url || uid.trim() === '') return
    const isSame = this.entry?.url === url && this.entry.uid === uid
    if (isSame && (this.entry?.state === 'loading' || this.isFresh(this.entry))) return
    this.entry = { uid, url, state: 'loading' }
    const { entry } = this
    clearTimeout(this.timer)
    this.timer = setTimeout(() => runInAction(() => this.fail(entry)), longestLoad)
  }

  /** Late words about a page that was replaced meanwhile count for nothing. */
  succeed(entry: PreloadEntry) {
    this.settle(entry, 'ready')
  }

  fail(entry: PreloadEntry) {
    this.settle(entry, 'failed')
  }

  /** The reader opens the page. True when everything is in place for it. */
  take(address: string, uid: string): boolean {
    const { entry } = this
    const isMeant = entry !== undefined && entry.uid === uid && entry.url === normalizePreloadUrl(address)
    if (!isMeant) return false
    const isReady = this.isFresh(entry)
    this.entry = { ...entry, state: 'consumed', readyAt: undefined }
    return isReady
  }

  private isFresh(entry: PreloadEntry | undefined): boolean {
    return entry?.state === 'ready' && this.now() - (entry.readyAt ?? 0) <= staysReady
  }

  private settle(entry: PreloadEntry, state: 'ready' | 'failed') {
    if (this.entry !== entry || entry.state !== 'loading') return
    clearTimeout(this.timer)
    this.entry = { ...entry, state, readyAt: state === 'ready' ? this.now() : undefined }
  }
}

function normalizePreloadUrl(address: string): string | undefined {
  const link = parseLink(address)
  return link && isWebLink(link) ? appendWebviewFlag(link.text) : undefined
}
