import { makeAutoObservable, observableRef, runInAction } from 'mobx'

/** Several parts of the app may ask for the same within a moment: that is one load. */
const burst = 1200

/**
 * One list of a section with its age. What lies there stays while something newer is on its way, and when that
 * fails.
 */
export class Shelf<Item> {
  /** Nothing until a first answer came. */
  items: readonly Item[] | undefined = undefined
  isLoading = false
  /** Why the last load failed: an old list may be outdated, and a missing one says nothing about the section. */
  failure: unknown = undefined
  private filledAt = Number.NEGATIVE_INFINITY
  private running: Promise<void> | undefined = undefined

  constructor(private readonly clock: () => number) {
    makeAutoObservable<this, 'clock' | 'filledAt' | 'running'>(this, {
      items: observableRef,
      failure: observableRef,
      clock: false,
      filledAt: false,
      running: false,
    })
  }

  /** Asks when the list is missing or older than its lifetime. Ends when there is nothing left to wait for. */
  fill(lifetime: number, ask: () => Promise<readonly Item[]>, forceRefresh = false): Promise<void> {
    const age = this.clock() - this.filledAt
    if (this.items && !forceRefresh && age < Math.max(lifetime, burst)) return Promise.resolve()
    this.running ??= this.load(ask)
    return this.running
  }

  private async load(ask: () => Promise<readonly Item[]>): Promise<void> {
    this.isLoading = true
    const answer = await ask().then(
      (items) => ({ items }),
      (failure: unknown) => ({ failure }),
    )
    runInAction(() => {
      this.running = undefined
      this.isLoading = false
      this.failure = 'failure' in answer ? answer.failure : undefined
      if (!('items' in answer)) return
      this.items = answer.items
      this.filledAt = this.clock()
    })
  }
}
