/*
 * Draws three people at a laid kitchen table, as SVG markup. The people are painted before the
 * tabletop, which then hides their laps, and the dishes follow on top of it. A local helper draws
 * the bowls in two sizes.
 */
import { castShadow, room, windowView } from '../../kit/indoors'
import { hills, palm } from '../../kit/land'
import { darker, lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { circle, ellipse, line, path, rect, stroke } from '../../kit/shapes'
import { hangingLamp } from '../../kit/things'

export function kitchenTable(s: Sketch): string {
  // The outline starts at the left rim and returns to it: the width to the right is undone by
  // steps of 0.34, 0.32 and 0.34 of size. For size 210 at (800, 740) the rim runs from x = 695 to
  // 905 at y = 677, and the flat bottom lies at about 748.
  const bowl = (x: number, y: number, size: number, color: string) =>
    castShadow(x, y, size, size * 0.4, 16) +
    path(
      `M${x - size / 2} ${y - size * 0.3}h${size}q${-size * 0.08} ${size * 0.34} ${-size * 0.34} ${size * 0.34}h${-size * 0.32}q${-size * 0.26} 0 ${-size * 0.34} ${-size * 0.34}Z`,
      s.blend(s.tone(lighter(color, 0.25)), s.tone(darker(color, 0.35)), [0, 0, 1, 0]),
    )
  // Shelf jars subtract their own height from 130, so they stand on the shelf whatever their size:
  // i = 2 is 78 high and starts at y = 52. The fruit is painted after the large bowl and overlaps
  // its rim, with centres from x = 738 to 862, inside the rim. Fruit and jar colours are looked up
  // by index, so each list needs as many colours as there are items. Table legs start at 820,
  // where the front edge of 790 + 30 ends.
  return [
    room(s, paint.ochre, paint.bark, 700),
    windowView(
      s,
      590,
      50,
      420,
      320,
      hills(s, { y: 290, height: 90, color: paint.forest, distance: 0.4 }) +
        palm(s, 900, 400, 230, 0.2, true),
    ),
    rect(150, 130, 330, 14, s.tone(paint.bark)),
    ...[180, 240, 300, 360, 420].map((x, i) =>
      rect(
        x,
        130 - 50 - (i % 3) * 14,
        40,
        50 + (i % 3) * 14,
        s.tone([paint.teal, paint.brick, paint.paper, paint.moss, paint.clay][i] as string),
        'rx="6"',
      ),
    ),
    ...[1150, 1220, 1290, 1360].map(
      (x, i) =>
        line(x, 110, x, 170, s.tone(paint.charcoal), 5) +
        circle(x, 200 + (i % 2) * 12, 34, s.tone(i % 2 ? paint.slate : paint.clay)),
    ),
    rect(1110, 100, 300, 10, s.tone(paint.bark)),
    hangingLamp(s, 800, 150, 105, paint.brick),
    figure(s, 480, 700, 560, { seated: true, top: paint.teal, long: true, pose: { ...poses.sit, lean: 6 } }),
    figure(s, 800, 660, 430, { seated: true, top: paint.paper, pose: poses.sit }),
    figure(s, 1130, 700, 560, {
      seated: true,
      left: true,
      top: paint.brick,
      pose: {
        ...poses.sit,
        arms: [50, 120, 30, 84],
      },
    }),
    path('M230 640H1370L1470 790H130Z', s.blend(s.tone(lighter(paint.wood, 0.35)), s.tone(paint.wood))),
    rect(130, 790, 1340, 30, s.tone(darker(paint.wood, 0.35))),
    rect(200, 820, 40, 280, s.tone(paint.bark)),
    rect(1360, 820, 40, 280, s.tone(paint.bark)),
    bowl(800, 740, 210, paint.cream),
    ...[0, 1, 2, 3, 4].map((i) =>
      circle(
        738 + i * 31,
        672 - (i % 2) * 12,
        24,
        s.tone([paint.ochre, paint.leaf, paint.brick, paint.amber, paint.moss][i] as string),
      ),
    ),
    bowl(520, 712, 110, paint.ink),
    bowl(1080, 712, 110, paint.ink),
    ...[640, 970].map(
      (x) =>
        rect(x - 20, 660, 40, 48, s.tone(paint.white), 'rx="5"') +
        stroke(
          `M${x - 6} 644q-10 -18 2 -32M${x + 8} 644q-10 -18 2 -32`,
          s.tone(paint.white),
          4,
          'opacity="0.5"',
        ),
    ),
    ellipse(330, 726, 84, 17, s.tone(paint.paper)),
    ellipse(320, 712, 38, 14, s.tone(paint.amber)),
    ellipse(350, 708, 38, 14, s.tone(paint.ochre)),
    ellipse(1290, 730, 80, 16, s.tone(paint.paper)),
    path('M1240 724q50 -50 100 0Z', s.tone(paint.clay)),
  ].join('')
}
