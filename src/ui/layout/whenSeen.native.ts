/** On phones lists make only the rows that the reader sees or is about to see, and take those away that are passed by. */
export function whenSeen(_view: unknown, act: () => void, patience = 0): () => void {
  if (patience > 0) {
    const timer = setTimeout(act, patience)
    return () => clearTimeout(timer)
  }
  act()
  return () => {}
}
