/*
 * Shows a raised railway deck under construction, with piers, a crane lowering a load, and workers
 * above and below. Most heights hang on one deck level, while the random end decides how far the
 * deck reaches from the left edge. Piers go down before the deck so that it covers the tops of
 * their caps, and the barriers and large figures come last.
 */
import { ground, sky } from '../../kit/land'
import { darker, lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { line, polygon, rect, round, stroke } from '../../kit/shapes'
import { skyline } from '../../kit/town'
import { crane } from './crane'
import { mountains } from './mountains'

export function metroWorks(s: Sketch): string {
  // Reference level for the structure. The deck body runs from 290 to 374 and the pier caps start
  // at 370, so they overlap by 4. The workers up there stand at 274, the top of the teal strip.
  // The crane's cable and load use fixed heights, so changing this value means moving them as
  // well.
  const deck = 330
  const pier = (x: number) =>
    polygon(
      [
        x - 34,
        860,
        x - 24,
        deck + 90,
        x - 110,
        deck + 40,
        x + 110,
        deck + 40,
        x + 24,
        deck + 90,
        x + 34,
        860,
      ],
      s.gradient(
        [
          [0, s.tone(lighter(paint.stone, 0.25))],
          [0.55, s.tone(paint.stone)],
          [1, s.tone(darker(paint.stone, 0.5))],
        ],
        [0, 0, 1, 0],
      ),
    )
  // Where the finished deck stops. The range lies past the pier at 920 and short of the one at
  // 1290, which therefore stands bare.
  const end = s.between(930, 1010)
  return [
    sky(s, 640, s.between(1000, 1300)),
    mountains(s, 470),
    skyline(s, 760, 120, 300, { distance: 0.36, bay: 17 }),
    ground(s, 750, paint.sand),
    pier(200),
    pier(560),
    pier(920),
    pier(1290),
    rect(
      -40,
      deck - 40,
      end + 40,
      84,
      s.gradient([
        [0, s.tone(lighter(paint.stone, 0.4))],
        [0.45, s.tone(paint.stone)],
        [1, s.tone(darker(paint.stone, 0.45))],
      ]),
    ),
    rect(-40, deck - 56, end + 20, 18, s.tone(paint.teal)),
    stroke(
      `M${round(end)} ${deck - 20}h90M${round(end)} ${deck}h70M${round(end)} ${deck + 20}h100`,
      s.tone(paint.wine),
      5,
    ),
    crane(s, 1180, 850, 760, true),
    line(1180 - 330, 128, 1180 - 330, 280, s.tone(paint.charcoal), 3),
    rect(1180 - 420, 280, 180, 40, s.tone(paint.ochre)),
    figure(s, 660, deck - 56, 120, { pose: poses.raise, top: paint.ochre, hat: 'helmet' }),
    figure(s, 450, deck - 56, 118, { pose: poses.lecture, top: paint.brick, hat: 'helmet' }),
    Array.from({ length: 10 }, (_, i) =>
      rect(i * 170 - 30, 838, 150, 54, s.tone(i % 2 ? paint.paper : paint.brick)),
    ).join(''),
    figure(s, 720, 940, 330, { pose: poses.reach, top: paint.ochre, bottom: paint.ink, hat: 'helmet' }),
    figure(s, 890, 945, 330, {
      pose: poses.wait,
      left: true,
      top: paint.paper,
      bottom: paint.slate,
      hat: 'helmet',
    }),
  ].join('')
}
