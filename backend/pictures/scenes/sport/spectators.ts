/*
 * Paints a crowd as five stipple passes, one per clothing colour, all using the caller's placement
 * function and each taking a fifth of the count.
 */
import { paint } from '../../kit/palette'
import type { Sketch } from '../../kit/Sketch'

/** Thousands of spectators, as specks of their clothes. */
export function spectators(
  s: Sketch,
  place: (random: () => number) => readonly [number, number],
  count: number,
  size: number,
): string {
  // Rounding happens per colour, so a count of 1203 becomes five times 241, or 1205 specks.
  return [paint.brick, paint.amber, paint.paper, paint.teal, paint.charcoal]
    .map((color) => s.stipple(Math.round(count / 5), place, s.tone(color, 0.1), 0.9, size))
    .join('')
}
