import { hills } from '../../kit/land'
import { paint } from '../../kit/palette'
import type { Sketch } from '../../kit/Sketch'

/** The green wall of mountains behind the high city. */
export const mountains = (s: Sketch, y = 470) =>
  hills(s, { y: y - 40, height: 190, color: paint.forest, distance: 0.55, rocky: true }) +
  hills(s, { y: y + 40, height: 130, color: paint.leaf, distance: 0.3 })
