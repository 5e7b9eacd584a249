/*
 * Builds the markup of a courthouse with columns, a gable and wide steps, set before hills and a
 * skyline. The stone parts share one base colour and differ just in how far it is lightened or
 * darkened. The front is layered from the dark wall through the openings to the columns, and the
 * ground comes after the steps to cover the foot of the lowest one.
 */
import { ground, hills, sky, tree } from '../../kit/land'
import { darker, lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { circle, polygon, rect, stroke } from '../../kit/shapes'
import { column } from '../../kit/things'
import { skyline } from '../../kit/town'

export function courthouse(s: Sketch): string {
  const stone = paint.cream
  // The first opening is centred at 455, midway between the columns at 368 and 541. The middle one
  // is lit without asking `chance`; the rest depend on the scene's light. Steps are 22 high but 21
  // apart, so no seam shows.
  return [
    sky(s, 640, s.between(250, 1350)),
    hills(s, { y: 470, height: 170, color: paint.forest, distance: 0.55, rocky: true }),
    skyline(s, 660, 100, 230, { distance: 0.45, bay: 15 }),
    rect(300, 300, 1000, 400, s.tone(darker(stone, 0.45))),
    ...[0, 1, 2, 3, 4].map((i) =>
      rect(
        415 + i * 172,
        380,
        80,
        320,
        i === 2 || s.chance(s.light.lamps) ? s.blend('#ffd98f', s.tone(paint.wood)) : s.tone(paint.ink),
      ),
    ),
    ...[0, 1, 2, 3, 4, 5].map((i) => column(s, 368 + i * 173, 300, 700, 62)),
    rect(276, 240, 1048, 56, s.blend(s.tone(lighter(stone, 0.4)), s.tone(darker(stone, 0.16)))),
    polygon([250, 242, 800, 66, 1350, 242], s.tone(lighter(stone, 0.3))),
    polygon([350, 226, 800, 88, 1250, 226], s.tone(darker(stone, 0.22))),
    circle(800, 168, 36, s.tone(lighter(stone, 0.4))),
    stroke('M800 140v56M774 156h52M774 156l-10 22h20ZM826 156l-10 22h20Z', s.tone(paint.bark), 4),
    ...Array.from({ length: 8 }, (_, i) =>
      rect(260 - i * 34, 700 + i * 21, 1080 + i * 68, 22, s.tone(i % 2 ? stone : darker(stone, 0.2))),
    ),
    ground(s, 866, paint.stone),
    tree(s, 110, 830, 400, paint.leaf),
    tree(s, 1500, 830, 380, paint.forest),
    figure(s, s.between(600, 680), 800, 230, { pose: poses.walk, top: paint.ink, bag: true }),
    figure(s, 860, 850, 260, { pose: poses.lecture, top: paint.brick, long: true }),
    figure(s, 970, 856, 270, { pose: poses.wait, left: true, top: paint.slate }),
  ].join('')
}
