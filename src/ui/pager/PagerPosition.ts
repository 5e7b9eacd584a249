/** Where a pager stands between its pages, as a number with a fraction: 1.5 is halfway from page 1 to page 2. */
export class PagerPosition {
  value = 0
  private readonly listeners = new Set<(value: number) => void>()

  set(value: number) {
    if (value === this.value) return
    this.value = value
    for (const listener of this.listeners) listener(value)
  }

  listen(listener: (value: number) => void) {
    this.listeners.add(listener)
    return () => void this.listeners.delete(listener)
  }
}
