import { makeAutoObservable } from 'mobx'
import { appendWebviewFlag } from '@/core/text/webviewFlag'
import { seconds } from '@/core/time/durations'
import { isWebLink, parseLink } from '@/navigation/links/parseLink'

/** A page that is loaded for one reader before it is asked for. */
export interface PreloadEntry {
  readonly uid: string
  readonly url: string
  /** Absent as long as it is on its way. */
  readonly readyAt?: number
}

const staysReady = 120 * seconds
const longestLoad = 12 * seconds

/**
 * The reader's own pages are slow at first, because the site has to find out who they are. One of them is loaded out of
 * sight; the visible page then finds the session and the files in place. (A view can't change its place on the screen,
 * so what is handed over is the warm way, not the view.)
 */
export class MainFramePreloader {
  private entry: PreloadEntry | undefined = undefined

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  /** The page that the hidden view is to load. */
  get loading(): PreloadEntry | undefined {
    return this.entry?.readyAt === undefined ? this.entry : undefined
  }

  prepare(address: string, uid: string) {
    const url = normalizePreloadUrl(address)
    if (!url || uid.trim() === '') return
    const known = this.entryFor(url, uid)
    if (known && (known === this.loading || isFresh(known))) return
    const entry = { uid, url }
    this.entry = entry
    setTimeout(() => this.fail(entry), longestLoad)
  }

  /** Whoever it was for has left: still loading, it would write their name down again. */
  forget() {
    this.entry = undefined
  }

  /**
   * The way there may lead by the site's sign-in, which goes on by itself: only the page itself counts. So do late words about
   * one that was replaced meanwhile.
   */
  succeed(entry: PreloadEntry, shown: string) {
    if (entry === this.loading && normalizePreloadUrl(shown) === entry.url)
      this.entry = { ...entry, readyAt: Date.now() }
  }

  fail(entry: PreloadEntry) {
    if (entry === this.loading) this.entry = undefined
  }

  /** The reader opens the page. True when everything is in place for it. */
  take(address: string, uid: string): boolean {
    const entry = this.entryFor(normalizePreloadUrl(address), uid)
    if (entry) this.entry = undefined
    return entry !== undefined && isFresh(entry)
  }

  private entryFor(url: string | undefined, uid: string): PreloadEntry | undefined {
    return this.entry?.url === url && this.entry?.uid === uid ? this.entry : undefined
  }
}

function isFresh({ readyAt }: PreloadEntry): boolean {
  return readyAt !== undefined && Date.now() - readyAt <= staysReady
}

function normalizePreloadUrl(address: string): string | undefined {
  const link = parseLink(address)
  return link && isWebLink(link) ? appendWebviewFlag(link.text) : undefined
}
