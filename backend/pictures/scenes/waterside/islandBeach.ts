import { sail } from '../../kit/boats'
import { palm, sky, water } from '../../kit/land'
import { paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import type { Sketch } from '../../kit/Sketch'
import { blob, ellipse, path, polygon, rect, stroke } from '../../kit/shapes'
import { flock } from './flock'

export function islandBeach(s: Sketch): string {
  const island = s.between(420, 560)
  return [
    sky(s, 480, s.between(900, 1250), 330),
    water(s, 475, 1080, 800),
    rect(
      -40,
      560,
      1680,
      250,
      s.gradient([
        [0, '#63a9a2', 0],
        [0.5, '#63a9a2', 0.55],
        [1, '#a8d2bf', 0.8],
      ]),
    ),
    blob(
      [
        island - 260,
        500,
        island - 120,
        440,
        island + 60,
        420,
        island + 240,
        470,
        island + 320,
        502,
        island,
        512,
      ],
      s.tone(paint.forest, 0.26),
    ),
    rect(island - 250, 494, 560, 9, s.tone(paint.cream, 0.2)),
    ...[-130, -40, 60, 150].map((shift) => palm(s, island + shift, 470, s.between(90, 140), 0.24)),
    sail(s, 1020, 580, 130, 0.12),
    sail(s, 1270, 520, 54, 0.3),
    path('M-40 860Q360 700 820 752T1640 700V1080H-40Z', s.blend(s.tone(paint.white), s.tone(paint.sand))),
    stroke('M-40 858Q360 698 820 750T1640 698', paint.white, 13, 'opacity="0.75"'),
    stroke('M-40 820Q360 668 820 716T1640 664', paint.white, 5, 'opacity="0.5"'),
    ellipse(780, 866, 170, 20, paint.night, 'opacity="0.2"'),
    stroke('M760 870L830 640', s.tone(paint.wood), 9),
    path('M640 700Q700 560 840 610T1000 770Q820 690 640 700Z', s.tone(paint.brick)),
    path('M738 688Q770 600 842 611T900 706Q820 680 738 688Z', s.tone(paint.paper)),
    polygon([560, 860, 760, 872, 740, 892, 536, 880], s.tone(paint.teal)),
    figure(s, 640, 866, 240, {
      seated: true,
      top: paint.ochre,
      bottom: paint.ink,
      long: true,
      pose: {
        lean: -24,
        legs: [98, 62, 94, 84],
        arms: [-32, -20, -20, -10],
      },
    }),
    palm(s, 1270, 950, 760),
    palm(s, 1130, 900, 480),
    palm(s, 130, 960, 600),
    flock(s, 700, 190),
  ].join('')
}
