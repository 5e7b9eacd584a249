import { log } from '@/core/diagnostics/log'

interface Pending {
  timer: ReturnType<typeof setTimeout>
  replace: () => void
}

/** Runs only the last of several actions that come in quick succession. */
class ApiDebouncer {
  private pending?: Pending
  private superseded = 0

  constructor(
    private readonly key: string,
    private readonly delay: number,
  ) {}

  /** The action's result, or nothing when a later run took its place. */
  run<T>(action: () => Promise<T>): Promise<T | undefined> {
    if (this.pending) {
      this.superseded++
      log.debug(`🕒 API DEBOUNCED: ${this.key} (cancelled ${this.superseded} duplicate calls)`)
      clearTimeout(this.pending.timer)
      this.pending.replace()
    }
    return new Promise((resolve, reject) => {
      const start = () => {
        this.pending = undefined
        action().then(resolve, reject)
      }
      this.pending = { timer: setTimeout(start, this.delay), replace: () => resolve(undefined) }
    })
  }
}

/** One debouncer a key. The delay of the first use stays. */
export class ApiDebouncers {
  private readonly debouncers = new Map<string, ApiDebouncer>()

  forKey(key: string, delay: number): ApiDebouncer {
    const known = this.debouncers.get(key)
    if (known) return known
    const debouncer = new ApiDebouncer(key, delay)
    this.debouncers.set(key, debouncer)
    return debouncer
  }
}
