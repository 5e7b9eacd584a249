import { parseJsonLeniently } from '@/core/text/json'

const most = 32
const storageKey = 'kovarelo.piece-heights'

/** How high pieces turned out to be, so that they have their place when the reader comes by again or loads the page anew. */
class KeptHeights {
  private readonly heights = heightsBeforeReload()

  get(name: string): number | undefined {
    return this.heights.get(name)
  }

  keep(name: string, height: number | undefined) {
    if (height === undefined) return
    this.heights.delete(name)
    this.heights.set(name, height)
    const [oldest] = this.heights.keys()
    if (this.heights.size > most && oldest !== undefined) this.heights.delete(oldest)
    try {
      sessionStorage.setItem(storageKey, JSON.stringify([...this.heights]))
    } catch {
      // Without storage, as on phones, they last as long as the app runs.
    }
  }
}

function heightsBeforeReload(): Map<string, number> {
  try {
    return new Map(parseJsonLeniently(sessionStorage.getItem(storageKey) ?? '') as [string, number][])
  } catch {
    return new Map()
  }
}

export const keptHeights = new KeptHeights()
