/*
 * Composes a park with one large tree, a bench with a sitter, a passer-by and a row of smaller
 * trees before the skyline. The variant picks one of two layouts, and the bench, the passer-by and
 * the position handed to the sky follow from where the big tree stands.
 */
import { grass, ground, shade, sky, tree } from '../../kit/land'
import { paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { path, rect } from '../../kit/shapes'
import { skyline } from '../../kit/town'
import { mountains } from './mountains'

export function parkTrees(s: Sketch): string {
  // An odd variant puts the tree at 980 and the bench at 560; an even one puts them at 620 and
  // 900. The bench test compares against the literal 620, so both lines must change together.
  const tall = s.variant % 2 ? 980 : 620
  const bench = tall === 620 ? 900 : 560
  // The big tree's shade precedes the tree so the trunk stands on top of it. The sitter follows
  // the bench slats for the same reason.
  return [
    sky(s, 560, 1600 - tall),
    mountains(s, 430),
    skyline(s, 600, 90, 240, { distance: 0.45, bay: 15 }),
    ground(s, 590, paint.moss),
    Array.from({ length: 10 }, (_, i) =>
      tree(
        s,
        i * 175 + s.between(-40, 40),
        s.between(620, 660),
        s.between(170, 260),
        i % 2 ? paint.leaf : paint.forest,
        0.2,
      ),
    ).join(''),
    path('M560 1080Q700 760 1080 650Q1010 760 1120 1080Z', s.tone(paint.cream)),
    shade(tall + 60, 806, 460, 60),
    tree(s, tall, 810, 690, paint.leaf),
    s.stipple(
      60,
      (random) => [tall - 250 + random() * 560, 800 + random() * 70],
      s.tone(paint.amber),
      0.7,
      7,
    ),
    rect(bench - 100, 770, 200, 12, s.tone(paint.wood)),
    rect(bench - 100, 724, 200, 10, s.tone(paint.wood)),
    rect(bench - 100, 742, 200, 10, s.tone(paint.wood)),
    rect(bench - 88, 724, 8, 100, s.tone(paint.charcoal)),
    rect(bench + 80, 724, 8, 100, s.tone(paint.charcoal)),
    figure(s, bench - 30, 764, 270, { seated: true, pose: poses.sit, top: paint.brick, long: true }),
    figure(s, bench + 190, 860, 290, { pose: poses.walk, left: tall === 620, top: paint.ink }),
    grass(s, 260, 900, 60, paint.forest),
    grass(s, 1330, 910, 70, paint.forest),
  ].join('')
}
