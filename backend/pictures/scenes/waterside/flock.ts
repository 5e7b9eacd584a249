import { bird } from '../../kit/animals'
import { paint } from '../../kit/palette'
import type { Sketch } from '../../kit/Sketch'

export const flock = (s: Sketch, x: number, y: number) =>
  Array.from({ length: 6 }, (_, i) =>
    bird(x + i * 46, y + Math.abs(i - 2) * 20, s.between(11, 18), s.tone(paint.ink, 0.2)),
  ).join('')
