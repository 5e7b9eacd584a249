const most = 32

/** How high pieces turned out to be, so that they have their place when the reader comes by again. */
class KeptHeights {
  private readonly heights = new Map<string, number>()

  get(name: string): number | undefined {
    return this.heights.get(name)
  }

  keep(name: string, height: number | undefined) {
    if (height === undefined) return
    this.heights.delete(name)
    this.heights.set(name, height)
    const [oldest] = this.heights.keys()
    if (this.heights.size > most && oldest !== undefined) this.heights.delete(oldest)
  }
}

export const keptHeights = new KeptHeights()
