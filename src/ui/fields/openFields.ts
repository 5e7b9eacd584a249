const listeners = new Set<() => void>()
const counts = { app: 0, site: 0 }

/** Whether a field is the app's own, or stands in one of the site's pages inside the app. */
type Place = keyof typeof counts

function change(place: Place, by: number) {
  counts[place] += by
  for (const listener of listeners) listener()
}

/** The fields in which the reader can write by now. While there is one, no stranger's frame may be near the keyboard. */
export const openFields = {
  /** Until the returned function is called. */
  add(place: Place = 'app'): () => void {
    change(place, 1)
    let isThere = true
    return () => {
      if (isThere) change(place, -1)
      isThere = false
    }
  },
  areThere: () => counts.app + counts.site > 0,
  areInApp: () => counts.app > 0,
  subscribe(listener: () => void): () => void {
    listeners.add(listener)
    return () => listeners.delete(listener)
  },
}
