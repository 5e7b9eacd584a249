/*
 * Draws a slightly uneven ground line near height y, with hatching below towards both ends.
 */
import type { Pen } from '../Pen'

export const ground = (pen: Pen, y: number, from = 90, to = 1110) =>
  pen.line([from, y, from + (to - from) * 0.3, y + 5, from + (to - from) * 0.7, y - 3, to, y + 3], 3.4) +
  pen.hatch(from + 70, y + 14, 130, 26, 13, 1.8) +
  pen.hatch(to - 190, y + 14, 110, 24, 13, 1.8)
