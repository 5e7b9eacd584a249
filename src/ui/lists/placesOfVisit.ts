import { parseJsonLeniently } from '@/core/text/json'
import { KeptPlaces, type ListPlace } from './KeptPlaces'

const storageKey = 'kovarelo.list-places'

/** A browser loads everything anew when the reader asks for it: the places wait meanwhile with the window. */
class PlacesOfVisit extends KeptPlaces {
  private readonly keepers = new Set<() => void>()

  constructor() {
    super(placesBeforeReload())
    const write = () => {
      for (const keep of this.keepers) keep()
      try {
        sessionStorage.setItem(storageKey, JSON.stringify(this.all))
      } catch {
        // Without storage the lists begin at their start.
      }
    }
    // A page in the background may be thrown away without another word, and is loaded anew when it is looked at.
    globalThis.addEventListener?.('visibilitychange', () => document.hidden && write())
    globalThis.addEventListener?.('pagehide', write)
  }

  override beforeReload(keep: () => void): () => void {
    this.keepers.add(keep)
    return () => void this.keepers.delete(keep)
  }
}

/** A new visit in the same window starts at the top. */
function placesBeforeReload(): [string, ListPlace][] {
  try {
    const [visit] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[]
    const kept = parseJsonLeniently(sessionStorage.getItem(storageKey) ?? '')
    return visit?.type !== 'navigate' && Array.isArray(kept) ? kept : []
  } catch {
    return []
  }
}

export const placesOfVisit = new PlacesOfVisit()
