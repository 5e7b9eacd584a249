/*
 * Fills the background of a dark hall by blending two darkened shades of one colour.
 */
import { darker } from '../../kit/palette'
import type { Sketch } from '../../kit/Sketch'
import { rect } from '../../kit/shapes'

export const darkHall = (s: Sketch, color: string) =>
  rect(-40, -180, 1680, 1260, s.blend(darker(color, 0.55), darker(color, 0.25)))
