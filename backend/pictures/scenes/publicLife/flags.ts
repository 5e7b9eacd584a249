/*
 * Builds the markup of an avenue lined with flags that leads to a colonnade, with one large flag
 * in the middle. Five pairs of poles are computed from their depth, which sets position, height,
 * thickness and fading. They are listed from far to near, so closer flags overlap those behind.
 */
import { ground, hills, shade, sky } from '../../kit/land'
import { lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { polygon, rect } from '../../kit/shapes'
import { column, flag, pole } from '../../kit/things'
import { skyline } from '../../kit/town'

export function flags(s: Sketch): string {
  const looks = [
    [paint.amber, paint.amber, paint.ink, paint.brick],
    [paint.paper, paint.teal],
    [paint.brick, paint.paper, paint.brick],
    [paint.moss, paint.paper, paint.ochre],
    [paint.ink, paint.paper],
    [paint.teal, paint.amber],
  ]
  // The spacing widens towards the viewer: the first pair stands 110 from the centre, the second
  // 215, the last about 792. The variant shifts the choice of looks, and the two sides of a pair
  // differ: at variant 0 the first pair takes entries 2 and 3.
  return [
    sky(s, 760, s.between(400, 1200), 380),
    hills(s, { y: 600, height: 130, color: paint.forest, distance: 0.5 }),
    skyline(s, 740, 90, 200, { distance: 0.4, bay: 16 }),
    rect(300, 560, 1000, 190, s.tone(paint.cream, 0.2)),
    ...Array.from({ length: 11 }, (_, i) => column(s, 340 + i * 92, 590, 750, 26, 0.16)),
    rect(280, 540, 1040, 30, s.tone(lighter(paint.cream, 0.3), 0.16)),
    ground(s, 740, paint.moss),
    polygon([600, 745, 1000, 745, 1300, 1080, 300, 1080], s.tone(paint.cream)),
    ...[1, 2, 3, 4, 5]
      .flatMap((i) =>
        [-1, 1].map((side) => ({
          depth: i,
          x: 800 + side * (110 + (i - 1) ** 1.35 * 105),
          look: looks[(i * 2 + (side > 0 ? 1 : 0) + s.variant) % looks.length] as string[],
        })),
      )
      .map(({ depth, x, look }) => {
        // The height grows from 364 to 780.
        const tall = 260 + depth * 104
        const base = 750 + depth * 26
        return (
          pole(s, x, base - tall, base, 4 + depth * 1.5) +
          flag(s, x + 3, base - tall + 8, 60 + depth * 32, look, 0.2 - depth * 0.04)
        )
      }),
    shade(800, 880, 120, 20),
    pole(s, 800, 110, 880, 13),
    flag(s, 807, 124, 380),
    figure(s, 700, 890, 230, { pose: poses.walk, top: paint.brick }),
  ].join('')
}
