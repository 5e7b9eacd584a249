/*
 * Body colours from which the port scene picks for each container.
 */
import { paint } from '../../kit/palette'

export const boxColors = [
  paint.brick,
  paint.ochre,
  paint.teal,
  paint.ink,
  paint.moss,
  paint.clay,
  paint.slate,
  paint.cream,
]
