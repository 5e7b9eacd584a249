import { makeAutoObservable, runInAction } from 'mobx'
import { seconds } from '@/core/time/durations'

interface FreeHtmlPage {
  readonly url: string
  state: 'idle' | 'loading' | 'ready' | 'failed'
}

const longestLoad = 20 * seconds

/**
 * The pages that the editors put on the front page are heavy. They are loaded out of sight, one after the other: when
 * the reader comes to one, its files are there.
 */
export class FreeHtmlPreloader {
  /** What the hidden view is to load. */
  loading: FreeHtmlPage | undefined
  private pages: readonly FreeHtmlPage[] = []
  private timer: ReturnType<typeof setTimeout> | undefined

  constructor(private readonly pause: () => number) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  /** The front page has changed: what has gone from it is no longer loaded, and what has failed gets another chance. */
  want(urls: readonly string[]) {
    this.pages = urls.map((url) => {
      const known = this.pages.find((page) => page.url === url)
      return known && known.state !== 'failed' ? known : { url, state: 'idle' }
    })
    if (!this.loading || !this.pages.includes(this.loading)) this.next()
  }

  succeed(page: FreeHtmlPage) {
    this.settle(page, 'ready')
  }

  fail(page: FreeHtmlPage) {
    this.settle(page, 'failed')
  }

  private settle(page: FreeHtmlPage, state: 'ready' | 'failed') {
    if (page !== this.loading) return
    page.state = state
    this.loading = undefined
    this.after(this.pause(), this.next)
  }

  private next() {
    clearTimeout(this.timer)
    const page = this.pages.find(({ state }) => state === 'idle')
    this.loading = page
    if (!page) return
    page.state = 'loading'
    this.after(longestLoad, () => this.fail(page))
  }

  private after(milliseconds: number, then: () => void) {
    clearTimeout(this.timer)
    this.timer = setTimeout(() => runInAction(then), milliseconds)
  }
}
