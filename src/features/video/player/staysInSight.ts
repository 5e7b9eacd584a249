/** A film begins when a good third of it is seen and goes on to the last edge: it doesn't flicker in between. */
export function staysInSight(isInSight: boolean, seenPart: number): boolean {
  return seenPart >= (isInSight ? 0.05 : 0.35)
}
