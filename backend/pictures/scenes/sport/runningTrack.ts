/*
 * Draws a running track seen head-on, with lanes that fan out towards the viewer and five runners
 * on them. The lane lines and the runners' positions rest on the same perspective numbers, 46
 * units of spacing at y 470 and 340 at y 1080, so changing one means changing the other.
 */
import { ground, shade, sky } from '../../kit/land'
import { clothes, darker, lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { path, polygon, stroke } from '../../kit/shapes'
import { spectators } from './spectators'

export function runningTrack(s: Sketch): string {
  const lanes = Array.from(
    { length: 9 },
    (_, i) => `M${800 + (i - 4) * 46} 470L${800 + (i - 4) * 340} 1080`,
  ).join('')
  // Each pair is a lane offset from the centre line and a nearness from 0 to 1. Half values put a
  // runner between two lines. Rough far-to-near order lets closer runners cover distant ones.
  const runners = [
    [-1.5, 0.42],
    [1.5, 0.36],
    [-0.5, 0.62],
    [2.5, 0.6],
    [0.5, 0.94],
  ] as const
  return [
    sky(s, 460, s.between(500, 1100), 190),
    path('M-40 160Q800 280 1640 160V480H-40Z', s.tone(darker(paint.slate, 0.2), 0.14)),
    spectators(s, (random) => [random() * 1600, 260 + random() * 190], 1500, 9),
    path('M-40 130Q800 260 1640 130V166Q800 296 -40 166Z', s.tone(paint.paper)),
    ground(s, 466, paint.moss),
    polygon(
      [610, 470, 990, 470, 2200, 1080, -600, 1080],
      s.blend(s.tone(lighter(paint.brick, 0.1)), s.tone(paint.brick)),
    ),
    stroke(lanes, s.tone(paint.paper), 6),
    ...runners.map(([lane, near], i) => {
      const y = 500 + near * 390
      // Interpolates the lane spacing at the runner's feet. For lane 0.5 and near 0.94, y is
      // 866.6, the spacing about 237 and x about 919, give or take 8.
      const x = 800 + lane * (46 + ((y - 470) / 610) * 294) + s.between(-8, 8)
      // Stepping the colour index by two modulo five gives the five runners five different shirts
      // for a whole-number variant.
      return (
        shade(x, y, 120 + near * 180) +
        figure(s, x, y - near * 14, 150 + near * 440, {
          top: clothes[(i * 2 + s.variant) % 5] as string,
          shorts: true,
          bottom: paint.ink,
          pose:
            i % 2
              ? poses.run
              : {
                  ...poses.run,
                  legs: [-24, -90, 58, -8],
                  arms: [48, 128, -50, 36],
                },
          long: i % 2 === 0,
        })
      )
    }),
    stroke('M-40 930H1640', s.tone(paint.white), 18),
  ].join('')
}
