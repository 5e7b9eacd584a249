/*
 * Builds the markup of a still life in which a tilted syringe is stuck into the cap of a large
 * vial, with three smaller vials behind. One horizontal position and one liquid colour are picked
 * up front and shared, so the syringe, the big vial and their shadows move together. The parts are
 * joined back to front, since later markup covers earlier markup.
 */
import { castShadow, tabletop } from '../../kit/indoors'
import { darker, lighter, paint } from '../../kit/palette'
import type { Sketch } from '../../kit/Sketch'
import { group, polygon, rect, round, stroke } from '../../kit/shapes'

export function vaccine(s: Sketch): string {
  const x = s.between(690, 740)
  const liquid = s.pick([paint.amber, paint.brick, paint.teal])
  // Drawn upright with the needle tip at the local origin, so the rotation turns the syringe about
  // its tip and the translation places that tip at (x + 122, 545).
  const syringe = group(
    stroke('M0 0V150', s.tone(paint.slate), 6) +
      polygon([-22, 150, 22, 150, 32, 186, -32, 186], s.tone(paint.paper)) +
      rect(
        -48,
        186,
        96,
        330,
        s.gradient(
          [
            [0, '#ffffff', 0.9],
            [0.4, s.tone(paint.mist), 0.75],
            [1, s.tone(paint.slate), 0.8],
          ],
          [0, 0, 1, 0],
        ),
        'rx="12"',
      ) +
      rect(-38, 196, 76, 190, s.tone(liquid), 'opacity="0.85"') +
      rect(-42, 384, 84, 26, s.tone(paint.charcoal)) +
      stroke(
        [0, 1, 2, 3, 4, 5, 6].map((i) => `M-46 ${220 + i * 38}h${i % 2 ? 20 : 34}`).join(''),
        s.tone(paint.ink),
        4,
      ) +
      rect(-10, 410, 20, 210, s.tone(paint.stone)) +
      rect(-76, 508, 152, 18, s.tone(paint.paper), 'rx="8"') +
      rect(-50, 612, 100, 20, s.tone(paint.paper), 'rx="8"'),
    `translate(${round(x + 122)} 545) rotate(208) scale(0.8)`,
  )
  // `at` is the centre line and `base` the bottom edge; nearly every measure is a fraction of
  // `size`, so the height equals `size`. With 350, the glass is 189 wide and 259 tall.
  const vial = (at: number, base: number, size: number) =>
    castShadow(at, base + 4, size * 0.5, size * 0.6, 24) +
    rect(
      at - size * 0.27,
      base - size * 0.74,
      size * 0.54,
      size * 0.74,
      s.gradient(
        [
          [0, '#ffffff', 0.85],
          [0.5, s.tone(paint.mist), 0.85],
          [1, s.tone(paint.slate), 0.9],
        ],
        [0, 0, 1, 0],
      ),
      `rx="${round(size * 0.08)}"`,
    ) +
    rect(at - size * 0.23, base - size * 0.4, size * 0.46, size * 0.37, s.tone(liquid), 'opacity="0.85"') +
    rect(at - size * 0.27, base - size * 0.56, size * 0.54, size * 0.26, s.tone(paint.white)) +
    rect(at - size * 0.2, base - size * 0.5, size * 0.3, size * 0.05, s.tone(paint.brick)) +
    rect(at - size * 0.2, base - size * 0.42, size * 0.2, size * 0.04, s.tone(paint.slate)) +
    rect(at - size * 0.17, base - size * 0.84, size * 0.34, size * 0.12, s.tone(paint.mist)) +
    rect(
      at - size * 0.2,
      base - size,
      size * 0.4,
      size * 0.18,
      s.blend(s.tone(lighter(paint.brick, 0.15)), s.tone(darker(paint.brick, 0.35)), [0, 0, 1, 0]),
      'rx="5"',
    )
  // The big vial must come after the syringe: its cap spans 500 to 563 and hides the needle tip at
  // 545, which makes the needle look pushed in.
  return [
    tabletop(s, paint.teal, paint.cream, 610),
    vial(1290, 700, 170),
    vial(1170, 690, 170),
    vial(1410, 690, 170),
    castShadow(x + 120, 850, 190, 200, 30),
    syringe,
    vial(x + 120, 850, 350),
  ].join('')
}
