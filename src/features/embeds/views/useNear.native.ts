/** On phones lists make only the rows that are near. */
export function useNear(_place: unknown): boolean {
  return true
}

/** Lists on phones keep what the reader looks at in its place by themselves. */
export function isInSight(_place: unknown, _height: number): boolean {
  return false
}
