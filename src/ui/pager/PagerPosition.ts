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

/**
 * Where pages of this width stand that were moved so far. Few screens are a whole number of points wide: pages at rest would
 * be found a hair's breadth beside their place, and so on their way to the next.
 */
export function placeAt(offset: number, width: number): number {
  const page = Math.round(offset / width)
  return Math.abs(offset - page * width) < 1 ? page : offset / width
}
