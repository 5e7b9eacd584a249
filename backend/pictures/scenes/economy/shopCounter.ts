/*
 * Draws a shop interior as SVG markup, with a seller behind a counter and a customer in front.
 * Depth comes purely from list order: the counter is painted over the seller's legs, goods go on
 * top of the counter, and the customer comes last.
 */
import { room } from '../../kit/indoors'
import { darker, lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { circle, ellipse, polygon, rect, stroke } from '../../kit/shapes'
import { hangingLamp, shelves, vessel } from '../../kit/things'

export function shopCounter(s: Sketch): string {
  // Three strings hang 20 units lower from one to the next, with six ovals fanned around each
  // string's end. The angle k * 7 - 18 runs from -18 to 17 degrees, which spreads the bunch nearly
  // evenly to both sides.
  const hanging = [250, 380, 520].map(
    (x, i) =>
      stroke(`M${x} -180V${70 + i * 20}`, s.tone(paint.charcoal), 3) +
      Array.from({ length: 6 }, (_, k) =>
        ellipse(
          x - 22 + k * 9,
          110 + i * 20 + (k % 3) * 14,
          10,
          34,
          s.tone(k % 2 ? paint.amber : paint.ochre),
          `transform="rotate(${k * 7 - 18} ${x} ${80 + i * 20})"`,
        ),
      ).join(''),
  )
  // Five front panels repeat every 236 units, and the fruit uses the same step so it stays inside
  // them. Twelve circles fill two rows of six: k = 7 is column 1, row 1, so y = 836 - 24 = 812.
  // The string cast relies on the colour list having an entry for each panel index 0 to 4.
  return [
    room(s, paint.teal, paint.bark, 700),
    shelves(s, 330, 40, 940, 500, 4),
    ...hanging,
    hangingLamp(s, 850, 90, 80, paint.brick),
    figure(s, s.between(820, 880), 800, 540, {
      pose: poses.reach,
      left: true,
      top: s.pick([paint.brick, paint.ochre]),
      bottom: paint.ink,
      long: s.variant % 2 === 0,
    }),
    rect(180, 610, 1240, 34, s.tone(lighter(paint.wood, 0.3))),
    rect(200, 644, 1200, 436, s.blend(s.tone(paint.wood), s.tone(darker(paint.bark, 0.4)))),
    ...[0, 1, 2, 3, 4].map(
      (i) =>
        rect(226 + i * 236, 676, 206, 200, s.tone(i % 2 ? paint.amber : paint.brick)) +
        rect(240 + i * 236, 690, 178, 172, s.tone(paint.cream)),
    ),
    ...[0, 1, 2, 3, 4].map((i) =>
      Array.from({ length: 12 }, (_, k) =>
        circle(
          262 + i * 236 + (k % 6) * 27,
          836 - Math.floor(k / 6) * 24,
          16,
          s.tone([paint.brick, paint.leaf, paint.ochre, paint.wine, paint.moss][i] as string),
        ),
      ).join(''),
    ),
    vessel(s, 1060, 612, 130, paint.amber, 'jar'),
    vessel(s, 1170, 612, 150, paint.brick, 'jar'),
    vessel(s, 1290, 612, 120, paint.moss, 'jar'),
    polygon([640, 560, 760, 560, 776, 610, 624, 610], s.tone(paint.stone)),
    ellipse(700, 556, 80, 14, s.tone(paint.cream)),
    circle(672, 536, 20, s.tone(paint.ochre)),
    circle(708, 532, 22, s.tone(paint.brick)),
    circle(736, 540, 17, s.tone(paint.leaf)),
    figure(s, 500, 1010, 640, { pose: poses.reach, top: paint.cream, bottom: paint.slate, bag: true }),
  ].join('')
}
