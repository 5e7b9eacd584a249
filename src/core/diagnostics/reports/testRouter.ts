import type { ObservedRouter } from './RouteContextObserver'

/** For tests: a router that goes where it is told. */
export function testRouter(start: string): ObservedRouter & { go(location: string): void } {
  const listeners = new Set<() => void>()
  let location = start
  return {
    get location() {
      return location
    },
    subscribe(listener) {
      listeners.add(listener)
      return () => listeners.delete(listener)
    },
    go(next) {
      location = next
      for (const listener of listeners) listener()
    },
  }
}
