/** A film begins when a good third of it is seen and goes on until hardly anything is left: it doesn't flicker in between. */
export function staysInSight(isInSight: boolean, seenPart: number): boolean {
  return seenPart >= (isInSight ? 0.12 : 0.35)
}
