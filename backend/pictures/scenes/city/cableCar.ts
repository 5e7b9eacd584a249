/*
 * Paints cable cars over a slope of huts, with a pylon carrying two cables. Layers are joined from
 * back to front, and a local helper draws the cabins at three sizes.
 */
import { hills, sky } from '../../kit/land'
import { darker, lighter, paint } from '../../kit/palette'
import type { Sketch } from '../../kit/Sketch'
import { circle, polygon, rect, round, stroke } from '../../kit/shapes'
import { slopeOfHuts } from './slopeOfHuts'

export function cableCar(s: Sketch): string {
  // `y` is where the cabin hangs on the cable, not its top. The hanger is 0.34 of the size long
  // and the body starts at 0.3, so they overlap: size 250 at 313 has its body from 388 to 583.
  const cabin = (x: number, y: number, size: number, color: string, distance = 0) =>
    stroke(`M${round(x)} ${round(y)}v${round(size * 0.34)}`, s.tone(paint.charcoal, distance), size * 0.05) +
    rect(
      x - size / 2,
      y + size * 0.3,
      size,
      size * 0.78,
      s.blend(s.tone(lighter(color, 0.25), distance), s.tone(darker(color, 0.32), distance), [0, 0, 1, 1]),
      `rx="${round(size * 0.16)}"`,
    ) +
    rect(
      x - size * 0.42,
      y + size * 0.4,
      size * 0.38,
      size * 0.34,
      s.dark ? paint.amber : s.tone(paint.mist, distance),
      'rx="5"',
    ) +
    rect(
      x + size * 0.04,
      y + size * 0.4,
      size * 0.38,
      size * 0.34,
      s.dark ? paint.amber : s.tone(paint.mist, distance),
      'rx="5"',
    ) +
    circle(x - size * 0.2, y + size * 0.58, size * 0.075, s.tone(paint.ink, distance)) +
    rect(x - size * 0.31, y + size * 0.64, size * 0.22, size * 0.1, s.tone(paint.ink, distance))
  // Picked once, so the small cabin on the left and the large near one match.
  const color = s.pick([paint.brick, paint.ochre, paint.teal])
  // The cabins' heights are set by hand to lie between the two cables: at x 1440 these run near
  // 280 and 292, and the cabin hangs at 284. Whoever bends the cables has to move the cabins too.
  return [
    sky(s, 560, s.between(300, 700)),
    hills(s, { y: 380, height: 200, color: paint.forest, distance: 0.6, rocky: true }),
    slopeOfHuts(s, 470, 12, 0.35),
    polygon(
      [1180, 900, 1196, 330, 1224, 330, 1240, 900],
      s.blend(s.tone(lighter(paint.stone, 0.2)), s.tone(darker(paint.stone, 0.4)), [0, 0, 1, 0]),
    ),
    rect(1130, 322, 160, 18, s.tone(paint.slate)),
    stroke('M-40 130Q600 330 1140 326L1640 250M-40 160Q600 360 1140 336L1640 262', s.tone(paint.charcoal), 4),
    cabin(300, 232, 70, color, 0.3),
    cabin(1440, 284, 90, paint.paper, 0.1),
    cabin(s.between(700, 800), 313, 250, color),
  ].join('')
}
