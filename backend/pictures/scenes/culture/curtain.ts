/*
 * Draws a hanging curtain as seven shaded folds side by side, swept to one side according to the
 * sign of way.
 */
import { darker, lighter } from '../../kit/palette'
import type { Sketch } from '../../kit/Sketch'
import { path, round } from '../../kit/shapes'

export function curtain(
  s: Sketch,
  x: number,
  width: number,
  bottom: number,
  way: number,
  color: string,
): string {
  return Array.from({ length: 7 }, (_, i) => {
    const left = x + (i * width) / 7
    // The bend shrinks from 21 units at the first fold to 3 at the last; a way of -1 mirrors its
    // direction.
    const sweep = way * (7 - i) * 3
    // The extra unit of width overlaps neighbouring folds, so no thin gap shows between them.
    return path(
      `M${round(left)} -180h${round(width / 7 + 1)}Q${round(left + width / 7 + sweep)} ${bottom * 0.6} ${round(left + width / 7)} ${bottom}h${round(-width / 7 - 1)}Q${round(left + sweep)} ${bottom * 0.6} ${round(left)} -180Z`,
      s.gradient(
        [
          [0, s.tone(darker(color, 0.3))],
          [0.4, s.tone(lighter(color, 0.1))],
          [1, s.tone(darker(color, 0.48))],
        ],
        [0, 0, 1, 0],
      ),
    )
  }).join('')
}
