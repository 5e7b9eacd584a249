const most = 32

/** How high pieces turned out to be, so that they have their place when the reader comes by again. */
export class KeptHeights {
  private readonly heights: Map<string, number>

  constructor(
    known: readonly [string, number][] = [],
    private readonly write: (all: [string, number][]) => void = () => {},
  ) {
    this.heights = new Map(known)
  }

  get(name: string): number | undefined {
    return this.heights.get(name)
  }

  keep(name: string, height: number | undefined) {
    if (height === undefined) return
    this.heights.delete(name)
    this.heights.set(name, height)
    const [oldest] = this.heights.keys()
    if (this.heights.size > most && oldest !== undefined) this.heights.delete(oldest)
    this.write([...this.heights])
  }
}
