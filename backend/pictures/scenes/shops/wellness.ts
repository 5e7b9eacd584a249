/*
 * Composes a still life on a wooden top from towels, stacked stones, a candle, a vessel, a plant
 * and flowers. One flag from the variant swaps the sides, and the groups take their places from
 * two anchors, x for the stones and far for the towels. Shadows are drawn before what stands on
 * them, and both piles are built from the bottom up.
 */
import { castShadow, tabletop } from '../../kit/indoors'
import { darker, lighter, paint } from '../../kit/palette'
import type { Sketch } from '../../kit/Sketch'
import { circle, ellipse, moved, path, rect, stroke } from '../../kit/shapes'
import { plant, vessel } from '../../kit/things'

/**
 * One petal is drawn upwards from the origin and turned in steps of 72 degrees. The petals at 72
 * and 216 are a little less light, which sets them off from their neighbours.
 */
const orchid = (s: Sketch, x: number, y: number, size: number, color: string) =>
  moved(
    [0, 72, 144, 216, 288]
      .map(
        (turn) =>
          `<g transform="rotate(${turn})">${path('M0 0Q-34 -30 0 -66Q34 -30 0 0Z', s.tone(lighter(color, turn % 144 ? 0.45 : 0.6)))}</g>`,
      )
      .join('') + circle(0, 0, 12, s.tone(paint.amber)),
    x,
    y,
    size,
  )

/** A quiet corner: warm stones, a candle, towels and flowers. */
export function wellness(s: Sketch): string {
  const wall = s.pick([paint.mist, paint.sand, paint.teal, paint.clay])
  const flower = s.pick([paint.wine, paint.clay, paint.ochre, paint.brick])
  const towel = s.pick([paint.white, paint.cream, paint.mist].filter((color) => color !== wall))
  const left = s.variant % 2 === 0
  const x = left ? 640 : 920
  // The two layouts are tuned by hand rather than mirrored exactly. In both, the candle 250 from x
  // stays clear of the towels, which reach 160 either side of far.
  const far = left ? 1130 : 420
  return [
    tabletop(s, wall, paint.wood, 600),
    plant(s, left ? 1390 : 210, 640, 430),
    castShadow(far, 760, 300),
    ...[0, 1, 2].map(
      (i) =>
        rect(
          far - 160,
          700 - i * 74,
          320,
          72,
          s.blend(s.tone(lighter(towel, 0.2)), s.tone(darker(towel, 0.18))),
          'rx="34"',
        ) +
        stroke(`M${far - 120} ${736 - i * 74}H${far + 150}`, s.tone(darker(towel, 0.25)), 3, 'opacity="0.6"'),
    ),
    orchid(s, far - 20, 536, 1.05, flower),
    orchid(s, far + 64, 560, 0.8, flower),
    castShadow(x, 790, 290),
    ...[
      [0, 150, 52],
      [10, 118, 44],
      [-8, 88, 36],
      [4, 56, 27],
    ].map(([shift, width, height], i) => {
      // Centres rise by less than the two radii together, so the stones overlap and seem to rest
      // on each other: 84 against 52 + 44 at the bottom.
      const y = 750 - [0, 84, 158, 218][i]!
      return ellipse(
        x + shift!,
        y,
        width!,
        height!,
        s.blend(s.tone(lighter(paint.slate, 0.22)), s.tone(darker(paint.charcoal, 0.1)), [0.2, 0, 0.7, 1]),
      )
    }),
    orchid(s, x + 2, 500, 0.62, flower),
    vessel(s, x + (left ? -290 : 290), 800, 190, s.pick([paint.teal, paint.ochre, paint.moss])),
    s.glow(x + (left ? 250 : -250), 640, 170, '#ffcf87', 0.8),
    rect(
      x + (left ? 206 : -294),
      700,
      88,
      110,
      s.blend(s.tone(paint.white), s.tone(darker(paint.cream, 0.16)), [0, 0, 1, 0]),
      'rx="6"',
    ),
    ellipse(x + (left ? 250 : -250), 700, 44, 10, s.tone(paint.amber)),
    path(`M${x + (left ? 250 : -250)} 640q22 34 0 56q-22 -22 0 -56Z`, '#ffb54a'),
  ].join('')
}
