import type { Attributes } from './attributes'

/** Pictures and frames of a single point count readers, and were made not to be seen. */
export function isInvisible(found: Attributes): boolean {
  const sides = [found.get('width'), found.get('height')]
  return (
    sides.some((side) => /^\s*[01](?:px)?\s*$/.test(side ?? '')) ||
    /display\s*:\s*none/i.test(found.get('style') ?? '')
  )
}
