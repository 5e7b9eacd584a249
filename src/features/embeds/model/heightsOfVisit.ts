import { parseJsonLeniently } from '@/core/text/json'
import { KeptHeights } from './KeptHeights'

const storageKey = 'kovarelo.piece-heights'

function heightsBeforeReload(): [string, number][] {
  try {
    const kept = parseJsonLeniently(sessionStorage.getItem(storageKey) ?? '')
    return Array.isArray(kept) ? kept : []
  } catch {
    return []
  }
}

/** They wait with the window when its reader loads the page anew: what is read stays where it is. */
export const heightsOfVisit = new KeptHeights(heightsBeforeReload(), (heights) => {
  try {
    sessionStorage.setItem(storageKey, JSON.stringify(heights))
  } catch {
    // Without storage they last as long as the page.
  }
})
