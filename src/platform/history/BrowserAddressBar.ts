import type { AddressBar } from './AddressBar'

type Page = Pick<Window, 'history' | 'location' | 'addEventListener' | 'removeEventListener'>

/** After many quick steps back and forth a browser can lose its place and stay where it is, without a word. */
const longestWayBack = 1000

/**
 * A browser goes back a moment after it was asked to. What is written meanwhile would land on the wrong address,
 * so it waits for the browser to arrive.
 */
export class BrowserAddressBar implements AddressBar {
  readonly openedAt: string
  private isGoingBack = false
  private waiting: (() => void)[] = []
  private patience: ReturnType<typeof setTimeout> | undefined

  constructor(private readonly page: Page) {
    this.openedAt = this.here
  }

  restore(): unknown {
    return this.page.history.state
  }

  push(location: string, kept: unknown) {
    this.whenArrived(() => this.page.history.pushState(kept, '', location))
  }

  replace(location: string, kept: unknown) {
    this.whenArrived(() => this.page.history.replaceState(kept, '', location))
  }

  back(location: string, kept: unknown) {
    this.whenArrived(() => {
      this.isGoingBack = true
      this.page.history.back()
      this.patience = setTimeout(() => {
        this.page.history.replaceState(kept, '', location)
        this.arrive()
      }, longestWayBack)
    })
  }

  listen(listener: (location: string, kept: unknown) => void) {
    const onPopState = (event: PopStateEvent) => {
      if (this.isGoingBack) this.arrive()
      else listener(this.here, event.state)
    }
    this.page.addEventListener('popstate', onPopState)
    return () => this.page.removeEventListener('popstate', onPopState)
  }

  private get here() {
    return this.page.location.pathname + this.page.location.search
  }

  private whenArrived(write: () => void) {
    if (this.isGoingBack) this.waiting.push(write)
    else write()
  }

  private arrive() {
    clearTimeout(this.patience)
    this.isGoingBack = false
    const writes = this.waiting
    this.waiting = []
    for (const write of writes) this.whenArrived(write)
  }
}
