/*
 * Builds a street in one-point perspective as a string of SVG markup. A single random vanishing x
 * fixes the placing of house rows, church tower, cobbles and distant walker, so they shift
 * together. House corners come from a share of distance, where 0 is nearest the viewer and 1 is
 * farthest. Later markup covers earlier markup, so the picture is joined from sky to foreground.
 */
import { ground, hills, sky } from '../../kit/land'
import { darker, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { polygon, rect, round, stroke } from '../../kit/shapes'

function cobbles(s: Sketch, vanish: number): string {
  let d = ''
  for (let row = 0; row < 22; row++) {
    // The power above 1 bunches the far rows and spreads the near ones. Row 0 lies at y 612 with
    // stones 14 apart, while row 21 has depth of about 0.92, giving y near 1019 and a spacing of
    // about 75.
    const depth = (row / 22) ** 1.7
    const y = 612 + depth * 440
    // Odd rows shift by half a stone so the joints stagger. Each dash covers 70% of the spacing,
    // leaving the rest as a gap.
    for (let i = -14; i < 14; i++)
      d += `M${round(vanish + (i + (row % 2) / 2) * (14 + depth * 66))} ${round(y)}h${round((14 + depth * 66) * 0.7)}`
  }
  return stroke(d, s.tone(paint.charcoal), 3, 'opacity="0.22"')
}

export function colonialStreet(s: Sketch): string {
  const vanish = s.between(760, 840)
  const depth = [0.1, 0.22, 0.36, 0.52, 0.7]
  // Side is -1 for left and 1 for right. A share of 1 lands 110 from the vanishing x, and a share
  // of 0 lands 870 from it.
  const near = (share: number, side: number) => vanish + side * (110 + 760 * (1 - share) ** 1.3)
  const walls = [
    paint.ochre,
    paint.paper,
    paint.clay,
    paint.mist,
    paint.cream,
    paint.teal,
    paint.brick,
    paint.sand,
  ]
  const start = s.whole(0, 7)
  const houses = [-1, 1].flatMap((side, row) =>
    [...depth].reverse().map((share, index) => {
      // Neighbouring spans overlap, which leaves no gap in the row: share 0.52 covers 0.42 to 0.72
      // and share 0.36 covers 0.26 to 0.56. The cap at 1 matters because a larger value would give
      // the fractional powers below a negative base, and so NaN.
      const [far, close] = [Math.min(1, share + 0.2), share - 0.1]
      const [x1, x2] = [near(far, side), near(close, side)]
      const high = (at: number) => 560 - 520 * (1 - at) ** 1.25
      const low = (at: number) => 600 + 330 * (1 - at) ** 1.4
      // Steps of 2 give neighbours different colours, and the odd offset of 3 keeps the two sides
      // on opposite parities of the eight entries, so they share no colour.
      const wall = walls[(start + index * 2 + row * 3) % walls.length] as string
      const lit = side === -1 ? 0 : 0.28
      // Maps wall coordinates to the picture: t runs from the far edge (0) to the near edge (1), v
      // from roof line (0) to foot (1). Details placed through it shrink and slant with the wall.
      const at = (t: number, v: number): [number, number] => {
        const x = x1 + (x2 - x1) * t
        const top = high(far) + (high(close) - high(far)) * t
        const foot = low(far) + (low(close) - low(far)) * t
        return [x, top + (foot - top) * v]
      }
      const distance = share * 0.5
      const tone = (color: string) => s.tone(darker(color, lit), distance)
      const panel = (t: number, wide: number, v1: number, v2: number, color: string) =>
        polygon([at(t, v1), at(t + wide, v1), at(t + wide, v2), at(t, v2)], color)
      const trim = s.pick([paint.forest, paint.brick, paint.ink, paint.teal, paint.wood])
      // Being a function, it draws a new chance per window, so one pane can be lit while the next
      // is dark. Lit amber skips the toning.
      const glass = () => (s.chance(s.light.lamps) ? paint.amber : s.tone(paint.ink, distance))
      return [
        polygon([at(0, 0), at(1, 0), at(1, 1), at(0, 1)], tone(wall)),
        panel(0, 1, 0.9, 1, tone(trim)),
        panel(0.14, 0.24, 0.17, 0.42, glass()),
        panel(0.6, 0.24, 0.17, 0.42, glass()),
        panel(0.14, 0.24, 0.6, 1, tone(trim)),
        panel(0.6, 0.24, 0.6, 0.84, glass()),
        panel(0.05, 0.9, 0.43, 0.46, tone(darker(trim, 0.3))),
        panel(0.05, 0.9, 0.33, 0.345, tone(trim)),
        ...Array.from({ length: 13 }, (_, i) => panel(0.06 + i * 0.073, 0.012, 0.34, 0.43, tone(trim))),
        panel(0, 1, 0.46, 0.51, s.tone(darker(wall, 0.4), distance)),
        polygon(
          [
            at(0, -0.09),
            at(1, -0.09),
            [at(1, 0.03)[0] - side * 24 * (1 - share), at(1, 0.04)[1]],
            [at(0, 0.03)[0] - side * 10, at(0, 0.04)[1]],
          ],
          s.tone(side === -1 ? paint.clay : paint.brick, distance),
        ),
      ].join('')
    }),
  )
  const walker = s.variant % 2
  return [
    sky(s, 640, vanish + 60, 330),
    hills(s, { y: 500, height: 170, color: paint.forest, distance: 0.5 }),
    rect(vanish - 30, 380, 60, 230, s.tone(paint.paper, 0.35)),
    polygon([vanish - 36, 382, vanish, 300, vanish + 36, 382], s.tone(paint.brick, 0.35)),
    rect(vanish - 10, 415, 20, 34, s.tone(paint.ink, 0.35)),
    ground(s, 600, paint.stone),
    ...houses,
    cobbles(s, vanish),
    figure(s, vanish - 60, 690, 130, { pose: poses.walk, distance: 0.2 }),
    figure(s, walker ? 900 : 700, 850, 330, {
      pose: poses.walk,
      left: walker === 1,
      top: paint.brick,
      dress: true,
      long: true,
      bag: true,
    }),
  ].join('')
}
