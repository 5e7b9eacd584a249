/*
 * Draws a map pin with its shadow, the tip exactly at (x, y), so callers pass the marked place
 * itself.
 */
import { darker, lighter, paint } from '../../kit/palette'
import type { Sketch } from '../../kit/Sketch'
import { circle, ellipse, path, round } from '../../kit/shapes'

/**
 * The round head has a radius of 0.42 of `size` around y - 0.92 of it, so a pin of size 100
 * reaches 134 above its tip.
 */
export const pin = (s: Sketch, x: number, y: number, size: number, color: string = paint.brick) =>
  ellipse(x + size * 0.2, y, size * 0.34, size * 0.11, paint.night, 'opacity="0.35"') +
  path(
    `M${round(x)} ${round(y)}Q${round(x - size * 0.46)} ${round(y - size * 0.6)} ${round(x - size * 0.42)} ${round(y - size * 0.92)}A${round(size * 0.42)} ${round(size * 0.42)} 0 1 1 ${round(x + size * 0.42)} ${round(y - size * 0.92)}Q${round(x + size * 0.46)} ${round(y - size * 0.6)} ${round(x)} ${round(y)}Z`,
    s.blend(s.tone(lighter(color, 0.25)), s.tone(darker(color, 0.25)), [0, 0, 1, 1]),
  ) +
  circle(x, y - size * 0.94, size * 0.17, s.tone(paint.white))
