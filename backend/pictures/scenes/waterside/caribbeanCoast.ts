/*
 * Draws a tropical harbour town behind a fortified sea wall, with a beach in front. Layers run
 * from sky, water and sails through houses and a church-like tower to the wall, the sand, a
 * walking figure, palms and birds. Each layer covers the foot of the one behind it, which is why
 * most shapes reach lower than what finally shows.
 */
import { sail } from '../../kit/boats'
import { palm, sky, water } from '../../kit/land'
import { darker, lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { circle, path, polygon, rect, stroke } from '../../kit/shapes'
import { townHouse } from '../../kit/town'
import { flock } from './flock'

export function caribbeanCoast(s: Sketch): string {
  // One tone for the battlements and the small turret, so they match.
  const wall = s.tone(paint.sand)
  // The sea wall comes after the houses and hides their bases. Its twelve battlements, 92 apart,
  // overlap the top edge at y 520, so no gap opens between them and the wall.
  return [
    sky(s, 520, s.between(260, 560), 380),
    water(s, 515, 400),
    sail(s, 300, 590, 110),
    sail(s, 520, 548, 60, 0.35),
    ...[620, 800, 990, 1180, 1380].map((x) =>
      townHouse(s, x, 540, 190, s.between(150, 210), { distance: 0.2 }),
    ),
    rect(950, 210, 74, 260, s.tone(paint.ochre, 0.12)),
    rect(942, 300, 90, 10, s.tone(paint.paper, 0.12)),
    path('M946 212q41 -110 82 0Z', s.tone(paint.brick, 0.12)),
    circle(987, 260, 17, s.tone(paint.paper, 0.1)),
    rect(984, 90, 5, 50, s.tone(paint.ink, 0.1)),
    polygon(
      [560, 520, 1640, 520, 1640, 780, 470, 680],
      s.blend(s.tone(lighter(paint.sand, 0.2)), s.tone(darker(paint.sand, 0.4))),
    ),
    ...Array.from({ length: 12 }, (_, i) => rect(566 + i * 92, 496, 56, 30, wall)),
    s.stipple(
      170,
      (random) => {
        // Speckles the wall with stone marks from x 560 to 1600.
        const x = 560 + random() * 1040
        // The allowed height grows to the right because the wall's lower edge slopes down. At x
        // 560 marks reach y 660, and at x 1600 they reach 764, both still above that edge.
        return [x, 540 + random() * (120 + (x - 560) * 0.1)]
      },
      s.tone(paint.wood),
      0.4,
      12,
    ),
    path('M500 646h64l14 36h-92Z', wall),
    rect(506, 590, 52, 60, wall),
    path('M502 592q30 -44 60 0Z', s.tone(paint.clay)),
    rect(526, 606, 12, 28, s.tone(paint.ink)),
    path(
      'M-40 800Q300 690 700 700T1640 780V1080H-40Z',
      s.blend(s.tone(lighter(paint.sand, 0.25)), s.tone(paint.sand)),
    ),
    stroke('M-40 802Q300 692 700 702T1640 782', s.tone(paint.white), 9, 'opacity="0.8"'),
    figure(s, 800, 880, 320, { pose: poses.carry, dress: true, top: paint.ochre, long: true }),
    path('M806 640q70 -46 140 0Z', s.tone(paint.brick)),
    palm(s, 1290, 930, 640),
    palm(s, 1420, 960, 520),
    palm(s, 240, 930, 500),
    flock(s, 560, 150),
  ].join('')
}
