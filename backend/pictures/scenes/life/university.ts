/*
 * Draws a brick university building with a clock tower and students on the path, as SVG markup.
 * The arches and windows are built first as a list of strings but inserted after the walls and
 * tower, which would otherwise cover them.
 */
import { ground, hills, sky, tree } from '../../kit/land'
import { darker, lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { circle, path, polygon, rect, stroke } from '../../kit/shapes'

export function university(s: Sketch): string {
  const brick = paint.brick
  // Door and window each make their own draw against the lamp level, so one may be lit while the
  // other is dark. Lit openings use plain amber without the tone adjustment. An arc of radius 42
  // spans the 84-wide opening as a half circle.
  const arches = Array.from({ length: 9 }, (_, i) => {
    const x = 250 + i * 124
    return (
      path(
        `M${x} 700V590a42 42 0 0 1 84 0V700Z`,
        s.chance(s.light.lamps) ? paint.amber : s.tone(darker(paint.bark, 0.3)),
      ) +
      rect(x + 16, 420, 52, 84, s.chance(s.light.lamps) ? paint.amber : s.tone(paint.ink)) +
      rect(x + 10, 410, 64, 8, s.tone(paint.cream))
    )
  })
  // The main door comes after the arches and covers the fifth one, whose opening runs from x = 746
  // to 830, while the window above it stays visible. Brick specks are added before the tower, so
  // they show only on the side walls. The ground at 700 follows the building, whose walls reach
  // down to 710, and overlaps its foot.
  return [
    sky(s, 640, s.between(350, 1250)),
    hills(s, { y: 450, height: 190, color: paint.forest, distance: 0.52, rocky: true }),
    rect(220, 370, 1160, 340, s.blend(s.tone(lighter(brick, 0.12)), s.tone(darker(brick, 0.16)))),
    s.stipple(420, (random) => [230 + random() * 1140, 380 + random() * 320], s.tone(paint.wine), 0.4, 9),
    rect(205, 352, 1190, 22, s.tone(paint.cream)),
    rect(220, 524, 1160, 12, s.tone(paint.cream)),
    rect(700, 150, 200, 560, s.blend(s.tone(lighter(brick, 0.16)), s.tone(darker(brick, 0.2)))),
    rect(850, 150, 50, 560, paint.night, 'opacity="0.25"'),
    polygon([680, 154, 800, 50, 920, 154], s.tone(paint.slate)),
    circle(790, 235, 46, s.tone(paint.cream)),
    stroke('M790 235v-30M790 235l20 12', s.tone(paint.ink), 6),
    ...arches,
    path('M740 710V560a55 55 0 0 1 110 0V710Z', s.tone(paint.bark)),
    ground(s, 700, paint.moss),
    path('M700 700H900L1180 1080H420Z', s.tone(paint.cream)),
    tree(s, 150, 800, 430, paint.leaf),
    tree(s, 1450, 810, 450, paint.forest),
    figure(s, 640, 870, 320, { pose: poses.walk, bag: true, long: true, top: paint.ochre }),
    figure(s, 760, 880, 330, { pose: poses.walk, bag: true, top: paint.ink }),
    figure(s, 1010, 850, 290, { pose: poses.walk, left: true, top: paint.paper, long: true }),
    figure(s, 340, 890, 300, {
      seated: true,
      pose: {
        lean: -8,
        legs: [100, 40, 96, 60],
        arms: [40, 100, 44, 110],
        nod: 16,
      },
      top: paint.teal,
    }),
  ].join('')
}
