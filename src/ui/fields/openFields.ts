const listeners = new Set<() => void>()
let count = 0

function change(by: number) {
  count += by
  for (const listener of listeners) listener()
}

/** The fields in which the reader can write by now. While there is one, no stranger's frame may be near the keyboard. */
export const openFields = {
  /** Until the returned function is called. */
  add(): () => void {
    change(1)
    let isThere = true
    return () => {
      if (isThere) change(-1)
      isThere = false
    }
  },
  areThere: () => count > 0,
  subscribe(listener: () => void): () => void {
    listeners.add(listener)
    return () => listeners.delete(listener)
  },
}
