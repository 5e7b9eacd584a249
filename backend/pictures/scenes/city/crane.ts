/*
 * Draws a tower crane as SVG strokes and rectangles, standing on base and rising by height. Its
 * mast width and jib lengths scale with height, so one function serves far and near cranes.
 */
import { paint } from '../../kit/palette'
import type { Sketch } from '../../kit/Sketch'
import { rect, round, stroke } from '../../kit/shapes'

export function crane(
  s: Sketch,
  x: number,
  base: number,
  height: number,
  left = false,
  distance = 0.05,
): string {
  const color = s.tone(paint.ochre, distance)
  const top = base - height
  // Multiplying horizontal offsets of the jib by this sign mirrors it, so the long arm points left
  // or right from the same formulas.
  const way = left ? -1 : 1
  const width = height * 0.036
  let lattice = ''
  // Each step equals the two diagonals of 0.8 widths drawn in it, so the zigzag joins up. At
  // height 760 the width is 27.36 and the step about 43.8.
  for (let y = top + 40; y < base; y += width * 1.6)
    lattice += `M${round(x - width / 2)} ${round(y)}l${round(width)} ${round(width * 0.8)}l${round(-width)} ${round(width * 0.8)}`
  // Starts at a negative reach to brace the short counter-arm too; two runs of 0.7 widths fill
  // each step of 1.4.
  for (let reach = -height * 0.18; reach < height * 0.6; reach += width * 1.4)
    lattice += `M${round(x + way * reach)} ${round(top + 40)}l${round(way * width * 0.7)} ${round(-width * 0.8)}l${round(way * width * 0.7)} ${round(width * 0.8)}`
  return (
    stroke(lattice, color, 2.6) +
    stroke(
      `M${round(x - width / 2)} ${base}V${round(top + 40)}M${round(x + width / 2)} ${base}V${round(top + 40)}M${round(x - way * height * 0.2)} ${round(top + 40)}H${round(x + way * height * 0.62)}`,
      color,
      5,
    ) +
    stroke(
      `M${round(x)} ${round(top - 20)}L${round(x + way * height * 0.5)} ${round(top + 38)}M${round(x)} ${round(top - 20)}L${round(x - way * height * 0.17)} ${round(top + 38)}M${round(x)} ${round(top - 20)}V${round(top + 40)}`,
      s.tone(paint.charcoal, distance),
      2.4,
    ) +
    rect(x - way * height * 0.2 - 20, top + 40, 40, 44, s.tone(paint.slate, distance)) +
    rect(x - width * 0.6, top + 44, width * 1.4, width * 1.3, s.tone(paint.paper, distance))
  )
}
