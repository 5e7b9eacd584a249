import { log } from '@/core/diagnostics/log'

interface Pending {
  timer: ReturnType<typeof setTimeout>
  replace: () => void
}

/** Runs only the last of several actions that come in quick succession under the same key. */
export class ApiDebouncer {
  private readonly pending = new Map<string, Pending>()
  private readonly superseded = new Map<string, number>()

  constructor(private readonly delay: number) {}

  /** The action's result, or nothing when a later run took its place. */
  run<T>(key: string, action: () => Promise<T>): Promise<T | undefined> {
    const earlier = this.pending.get(key)
    if (earlier) {
      const count = (this.superseded.get(key) ?? 0) + 1
      this.superseded.set(key, count)
      log.debug(`🕒 API DEBOUNCED: ${key} (cancelled ${count} duplicate calls)`)
      clearTimeout(earlier.timer)
      earlier.replace()
    }
    return new Promise((resolve, reject) => {
      const start = () => {
        this.pending.delete(key)
        action().then(resolve, reject)
      }
      this.pending.set(key, { timer: setTimeout(start, this.delay), replace: () => resolve(undefined) })
    })
  }
}
