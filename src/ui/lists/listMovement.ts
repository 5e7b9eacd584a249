const listeners = new Set<() => void>()

/** Phones don't tell a view that it has moved: whoever depends on its place looks again while lists move. */
export const listMovement = {
  tell() {
    for (const listener of listeners) listener()
  },
  listen(listener: () => void): () => void {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  },
}
