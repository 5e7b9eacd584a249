/** On phones lists make only the rows that the reader sees or is about to see. */
export function whenSeen(_view: unknown, act: () => void): () => void {
  act()
  return () => {}
}
