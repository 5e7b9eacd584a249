/*
 * Draws a match seen from high in the stands: sky and hills, floodlights, a curved stand full of
 * people, then the pitch with its lines, players and ball. Depth comes from widening towards the
 * viewer, so the pitch, its stripes and the six smaller players all grow with y. The two large
 * players are placed by hand, with the ball between them drawn last.
 */
import { hills, shade, sky } from '../../kit/land'
import { darker, lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { circle, path, polygon, rect, stroke } from '../../kit/shapes'
import { ball } from './ball'
import { spectators } from './spectators'

export function footballStadium(s: Sketch): string {
  // The remainder gives the column and the division the row, so six bulbs form two rows of three:
  // bulb 4 sits in the middle of the lower row, at x and 53. The glow is much stronger when the
  // sketch is dark.
  const lamp = (x: number) =>
    stroke(`M${x} 330V60`, s.tone(paint.slate, 0.2), 10) +
    rect(x - 52, 14, 104, 54, s.tone(paint.charcoal)) +
    [0, 1, 2, 3, 4, 5]
      .map((i) => circle(x - 34 + (i % 3) * 34, 30 + Math.floor(i / 3) * 23, 9, '#fff5cf'))
      .join('') +
    s.glow(x, 40, 220, '#fff0c0', s.dark ? 0.85 : 0.25)
  // A stripe fills half its step at both ends, 39 of 78 at the top and 76 of 152 at the bottom, so
  // the bare grass between is equally wide. Stripe 2 runs from 486 to 525 down to 194 to 270.
  const stripes = Array.from({ length: 12 }, (_, i) =>
    polygon(
      [330 + i * 78, 500, 369 + i * 78, 500, -110 + (i + 0.5) * 152, 1080, -110 + i * 152, 1080],
      s.tone(lighter(paint.moss, 0.14)),
      'opacity="0.55"',
    ),
  )
  return [
    sky(s, 420, s.between(500, 1100), 150),
    hills(s, { y: 240, height: 130, color: paint.forest, distance: 0.5, rocky: true }),
    lamp(300),
    lamp(1300),
    path(
      'M-40 200Q800 330 1640 200V560Q800 420 -40 560Z',
      s.blend(s.tone(darker(paint.slate, 0.15)), s.tone(darker(paint.ink, 0.2))),
    ),
    spectators(
      s,
      (random) => {
        const x = random() * 1600
        // Zero in the middle and nearly one at the sides, this follows the curve of the stand. At
        // x 800 people fill 282 to 452, at x 0 about 219 to 497, both within the stand's outline.
        const bow = ((x - 800) / 840) ** 2
        return [x, 282 - bow * 70 + random() * (170 + bow * 120)]
      },
      3000,
      6,
    ),
    path('M-40 180Q800 310 1640 180V214Q800 344 -40 214Z', s.tone(paint.paper)),
    path('M-40 358Q800 396 1640 358V372Q800 410 -40 372Z', s.tone(paint.paper), 'opacity="0.8"'),
    polygon(
      [300, 480, 1300, 480, 1900, 1080, -300, 1080],
      s.blend(s.tone(lighter(paint.leaf, 0.1)), s.tone(paint.leaf)),
    ),
    path(
      'M-40 560Q150 500 310 482L-60 860ZM1640 560Q1450 500 1290 482L1660 860Z',
      s.tone(darker(paint.leaf, 0.3)),
    ),
    ...stripes,
    stroke('M318 494H1282M300 480L-300 1080M1300 480L1900 1080M196 650H1404', s.tone(paint.white), 6),
    `<ellipse cx="800" cy="650" rx="190" ry="54" fill="none" stroke="${s.tone(paint.white)}" stroke-width="6"/>`,
    stroke('M620 494l-40 54h440l-40 -54', s.tone(paint.white), 5),
    stroke('M700 494v-56h200v56', s.tone(paint.white), 7),
    ...(
      [
        [520, 610],
        [700, 560],
        [960, 590],
        [1130, 640],
        [420, 720],
        [1190, 780],
      ] as const
    ).map(
      ([x, y], i) =>
        shade(x + 20, y, y * 0.12) +
        figure(s, x + s.between(-24, 24), y, 40 + (y - 480) * 0.34, {
          top: i % 2 ? paint.brick : paint.paper,
          shorts: true,
          bottom: i % 2 ? paint.paper : paint.ink,
          pose: s.pick([poses.run, poses.walk, poses.run]),
          left: s.chance(0.5),
        }),
    ),
    shade(680, 850, 190),
    figure(s, 660, 850, 310, { shorts: true, top: paint.brick, bottom: paint.white, pose: poses.kick }),
    shade(930, 830, 170),
    figure(s, 960, 830, 290, {
      shorts: true,
      left: true,
      top: paint.paper,
      bottom: paint.ink,
      pose: poses.run,
    }),
    ball(s, 800, 800, 24),
  ].join('')
}
