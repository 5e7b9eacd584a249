/*
 * Shows a factory hall with helmeted workers behind a conveyor and a machine across its middle.
 * The sketch's variant settles what is being made, and the same goods are then repeated along the
 * belt. Painting order does the rest: workers, belt, goods, machine.
 */
import { room, windowView } from '../../kit/indoors'
import { hills } from '../../kit/land'
import { darker, lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { circle, rect, stroke } from '../../kit/shapes'
import { hangingLamp, vessel } from '../../kit/things'

export function factoryLine(s: Sketch): string {
  // One kind for the whole belt: vessels for 0, taped boxes for 1 and tins for 2.
  const goods = s.variant % 3
  // Goods rest on 640, the upper edge of the belt; a box starts at 560 and is 80 tall. Move the
  // belt and this has to move too.
  const belt = (x: number) =>
    goods === 0
      ? vessel(s, x, 640, 130, paint.brick)
      : goods === 1
        ? rect(x - 40, 560, 80, 80, s.tone(paint.sand)) + rect(x - 8, 560, 16, 80, s.tone(paint.clay))
        : vessel(s, x, 640, 96, paint.teal, 'tin')
  // The workers' feet are at 800, so the belt and its side panel, painted later, cover their legs.
  // The machine spans 690 to 910 and follows the goods: the item at 794 vanishes behind it, as if
  // passing through. The workers' places, even with the shift of 20, leave that middle free.
  return [
    room(s, paint.mist, paint.slate, 620),
    ...[0, 1, 2, 3, 4].map((i) =>
      windowView(
        s,
        60 + i * 310,
        60,
        240,
        210,
        hills(s, { y: 240, height: 60, color: paint.forest, distance: 0.5 }),
        paint.ink,
      ),
    ),
    ...[300, 800, 1300].map((x) => hangingLamp(s, x, 20, 70, paint.ochre)),
    rect(-40, 300, 1680, 22, s.tone(paint.ochre)),
    ...Array.from({ length: 6 }, (_, i) =>
      rect(60 + i * 310, 322, 14, 300, s.tone(darker(paint.ochre, 0.4))),
    ),
    ...[330, 560, 1020, 1260].map((x, i) =>
      figure(s, x + s.between(-20, 20), 800, 430, {
        pose: poses.reach,
        left: i > 1,
        top: i % 2 ? paint.ink : paint.teal,
        hat: 'helmet',
      }),
    ),
    rect(-40, 640, 1680, 32, s.tone(paint.charcoal)),
    ...Array.from(
      { length: 24 },
      (_, i) =>
        circle(i * 72 - 20, 690, 17, s.tone(paint.stone)) + circle(i * 72 - 20, 690, 6, s.tone(paint.ink)),
    ),
    rect(-40, 710, 1680, 60, s.blend(s.tone(paint.ochre), s.tone(darker(paint.ochre, 0.4)))),
    ...Array.from({ length: 8 }, (_, i) =>
      rect(40 + i * 220, 770, 26, 310, s.tone(darker(paint.slate, 0.3))),
    ),
    ...Array.from({ length: 15 }, (_, i) => belt(i * 112 + 10)),
    rect(
      690,
      350,
      220,
      320,
      s.blend(s.tone(lighter(paint.teal, 0.1)), s.tone(darker(paint.teal, 0.5)), [0, 0, 1, 1]),
      'rx="16"',
    ),
    rect(722, 390, 156, 84, s.tone(paint.night), 'rx="8"'),
    stroke('M736 446l30 -26l26 14l30 -30l38 8', paint.amber, 5),
    circle(746, 510, 13, s.tone(paint.brick)),
    circle(790, 510, 13, s.tone(paint.amber)),
    circle(834, 510, 13, s.tone(paint.moss)),
    rect(716, 560, 168, 110, s.tone(paint.night)),
  ].join('')
}
