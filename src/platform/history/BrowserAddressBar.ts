import { forgetTap } from '../secondTap/guardTap'
import type { AddressBar } from './AddressBar'

type Page = Pick<Window, 'history' | 'location' | 'addEventListener' | 'removeEventListener'>

/** After many quick steps back and forth a browser can lose its place and stay where it is, without a word. */
const longestWayBack = 1000

/** Something over the page that is still there this long after a step back gets a step of its own again. */
const timeToClose = 300

/** How many things lay over the page when this was kept, and what was kept for the page itself. */
function partsOf(state: unknown) {
  const { covers = 0, ...page } = Object(state) as { covers?: number }
  return { covers, page: state && page }
}

/**
 * A browser goes back a moment after it was asked to. What is written meanwhile would land on the wrong address,
 * so it waits for the browser to arrive.
 */
export class BrowserAddressBar implements AddressBar {
  readonly openedAt: string
  private isGoingBack = false
  private waiting: (() => void)[] = []
  private patience: ReturnType<typeof setTimeout> | undefined
  private closing: ReturnType<typeof setTimeout> | undefined
  /** What lies over the page, the last on top. Each has a step of its own in the browser's history. */
  private covers: (() => void)[] = []
  private steps: number
  /** What was kept for the page when it was covered. */
  private covered: string
  /** Was written while the page was covered, and belongs to its own step too. */
  private unwritten: (() => void) | undefined

  constructor(private readonly page: Page) {
    this.openedAt = this.here
    const { covers, page: kept } = partsOf(page.history.state)
    this.steps = covers
    this.covered = JSON.stringify(kept)
  }

  restore(): unknown {
    return this.page.history.state
  }

  push(location: string, kept: unknown) {
    this.whenArrived(() => {
      this.leaveCovers(this.steps)
      this.whenArrived(() => this.page.history.pushState(kept, '', location))
    })
  }

  replace(location: string, kept: unknown) {
    this.whenArrived(() => {
      if (this.steps === 0) return this.page.history.replaceState(kept, '', location)
      this.page.history.replaceState({ ...Object(kept), covers: this.steps }, '', location)
      this.unwritten = () => this.page.history.replaceState(kept, '', location)
    })
  }

  back(location: string, kept: unknown, by = 1) {
    this.whenArrived(() => {
      const steps = this.steps + by
      this.steps = 0
      this.unwritten = undefined
      this.goBack(steps, () => this.page.history.replaceState(kept, '', location))
    })
  }

  listen(listener: (location: string, kept: unknown) => void) {
    const onPopState = ({ state }: PopStateEvent) => {
      if (this.isGoingBack) return this.arrive()
      forgetTap()
      const { covers, page } = partsOf(state)
      const isUncovering = covers < this.steps && JSON.stringify(page) === this.covered
      this.steps = covers
      if (isUncovering) this.takeAway(this.covers.slice(covers))
      else {
        this.unwritten = undefined
        this.covered = JSON.stringify(page)
        listener(this.here, state)
      }
      // Also for a step forward to something that is there no more.
      clearTimeout(this.closing)
      this.closing = setTimeout(this.settle, timeToClose)
    }
    this.page.addEventListener('popstate', onPopState)
    this.settle()
    return () => {
      this.page.removeEventListener('popstate', onPopState)
      clearTimeout(this.closing)
      clearTimeout(this.patience)
    }
  }

  cover(onBack: () => void) {
    this.covers.push(onBack)
    queueMicrotask(this.settle)
    return () => {
      this.covers = this.covers.filter((other) => other !== onBack)
      queueMicrotask(this.settle)
    }
  }

  private takeAway(covers: readonly (() => void)[]) {
    this.writeRest()
    for (const onBack of [...covers].reverse()) onBack()
  }

  /** Gives each cover its step, and takes the steps of those that are gone. */
  private readonly settle = () => {
    this.whenArrived(() => {
      const { history } = this.page
      if (this.steps === 0) this.covered = JSON.stringify(history.state)
      this.leaveCovers(this.steps - this.covers.length)
      while (this.steps < this.covers.length)
        history.pushState({ ...Object(history.state), covers: ++this.steps }, '', this.here)
    })
  }

  private leaveCovers(steps: number) {
    if (steps <= 0) return
    this.steps -= steps
    this.goBack(steps, () =>
      this.page.history.replaceState(partsOf(this.page.history.state).page, '', this.here),
    )
  }

  private get here() {
    return this.page.location.pathname + this.page.location.search
  }

  private goBack(steps: number, orElse: () => void) {
    this.isGoingBack = true
    this.page.history.go(-steps)
    this.patience = setTimeout(() => {
      orElse()
      this.arrive()
    }, longestWayBack)
  }

  private whenArrived(write: () => void) {
    if (this.isGoingBack) this.waiting.push(write)
    else write()
  }

  private arrive() {
    clearTimeout(this.patience)
    this.isGoingBack = false
    this.writeRest()
    const writes = this.waiting
    this.waiting = []
    for (const write of writes) this.whenArrived(write)
  }

  private writeRest() {
    if (this.steps > 0) return
    this.unwritten?.()
    this.unwritten = undefined
  }
}
