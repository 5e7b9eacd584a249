import type { Link } from '../links/parseLink'

interface PendingNeeds {
  /** Milliseconds until the link is tried again, and until it is opened whatever isn't ready yet. */
  delays(): { retry: number; recovery: number }
  onRetry(): void
  onRecovery(): void
  clock?: () => number
}

interface Waiting {
  link: Link
  source: string
  reason: string
  queuedAt: number
}

/** The one link that waits for its turn: a later one takes its place. Two timers keep it from being forgotten. */
export class PendingLink {
  private waiting: Waiting | undefined
  private timers: ReturnType<typeof setTimeout>[] = []

  constructor(private readonly needs: PendingNeeds) {}

  get current(): Readonly<Waiting> | undefined {
    return this.waiting
  }

  get ageMs(): number | undefined {
    return this.waiting && this.now - this.waiting.queuedAt
  }

  queue(link: Link, reason: string, source: string) {
    this.clear()
    this.waiting = { link, reason, source, queuedAt: this.now }
    const { delays, onRetry, onRecovery } = this.needs
    const { retry, recovery } = delays()
    this.timers = [setTimeout(onRetry, retry), setTimeout(onRecovery, recovery)]
  }

  /** Gives it out, once. */
  take(): Waiting | undefined {
    const { waiting } = this
    this.clear()
    return waiting
  }

  clear() {
    for (const timer of this.timers) clearTimeout(timer)
    this.timers = []
    this.waiting = undefined
  }

  private get now() {
    return (this.needs.clock ?? Date.now)()
  }
}
