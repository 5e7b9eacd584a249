/*
 * Draws a supermarket aisle in one-point perspective and returns it as SVG markup. Two mirrored
 * shelf walls flank x = 800, with a back shelf closing the gap between their far edges at 670 and
 * 930. The shopper's position is drawn once and shared by the figure, the trolley and its goods,
 * so they shift together.
 */
import { room } from '../../kit/indoors'
import { darker, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { circle, polygon, round, stroke } from '../../kit/shapes'
import { shelves, vessel } from '../../kit/things'
import { boxColors } from './boxColors'

export function supermarket(s: Sketch): string {
  // The side is -1 for the left wall and 1 for the right, and multiplies the horizontal offsets to
  // mirror the wall. It also selects a darker shade for the right wall and its goods.
  const aisle = (side: number) => {
    let drawn = polygon(
      [800 + side * 130, 330, 800 + side * 900, -120, 800 + side * 900, 1080, 800 + side * 130, 600],
      s.tone(darker(paint.slate, side > 0 ? 0.4 : 0.2)),
    )
    for (let shelf = 0; shelf < 5; shelf++) {
      for (let i = 0; i < 16; i++) {
        // Depth 0 is the far end and 1 the end closest to the viewer, so the name near holds the
        // farther edge. The power 1.7 widens goods towards the viewer: halfway, i = 8 gives 0.5 **
        // 1.7, about 0.31. Adding 0.86 instead of 1 leaves a gap between neighbours.
        const [near, far] = [(i / 16) ** 1.7, ((i + 0.86) / 16) ** 1.7]
        // Maps depth and a height fraction to the wall's slanted quadrilateral. On the right side,
        // at(0, 0) is (930, 330) and at(1, 1) is (1700, 1080), matching the corners of the backing
        // polygon; change both together.
        const at = (depth: number, v: number): [number, number] => [
          800 + side * (130 + depth * 770),
          330 - depth * 450 + v * (270 + depth * 930),
        ]
        const color = s.pick([
          paint.brick,
          paint.ochre,
          paint.teal,
          paint.cream,
          paint.moss,
          paint.amber,
          paint.clay,
          paint.paper,
        ])
        const top = (shelf + s.between(0.2, 0.42)) / 5
        const foot = (shelf + 0.9) / 5
        drawn += polygon(
          [at(near, top), at(far, top), at(far, foot), at(near, foot)],
          s.tone(darker(color, side > 0 ? 0.24 : 0)),
        )
        // One edge strip spans the full depth of a shelf, so it is added once, after the last of
        // the 16 goods. This test must follow the loop limit.
        if (i === 15)
          drawn += polygon(
            [at(0, foot), at(1, foot), at(1, foot + 0.025), at(0, foot + 0.025)],
            s.tone(paint.paper),
          )
      }
    }
    return drawn
  }
  const shopper = s.between(700, 780)
  // Trolley goods come before the wire stroke, so the bars cross in front of them.
  return [
    room(s, paint.paper, paint.cream, 600),
    ...[0, 1, 2].map((i) =>
      polygon(
        [
          800 - 60 - i * 60,
          300 - i * 130,
          800 + 60 + i * 60,
          300 - i * 130,
          800 + 70 + i * 70,
          286 - i * 140,
          800 - 70 - i * 70,
          286 - i * 140,
        ],
        '#fff3cf',
      ),
    ),
    shelves(s, 670, 360, 260, 230, 4, paint.slate),
    aisle(-1),
    aisle(1),
    figure(s, 890, 690, 240, { pose: poses.reach, distance: 0.1 }),
    figure(s, shopper, 890, 480, {
      pose: poses.carry,
      top: s.pick([paint.ochre, paint.brick, paint.ink]),
      long: s.variant % 2 === 0,
    }),
    ...[0, 1, 2, 3, 4].map((i) =>
      vessel(
        s,
        shopper + 190 + i * 38,
        720,
        70 + (i % 3) * 26,
        s.pick(boxColors),
        (['jar', 'bottle', 'tin'] as const)[i % 3],
      ),
    ),
    stroke(
      `M${round(shopper + 110)} 640H${round(shopper + 160)}L${round(shopper + 190)} 800H${round(shopper + 370)}L${round(shopper + 396)} 690H${round(shopper + 168)}M${round(shopper + 190)} 800l-10 50h190${[0, 1, 2, 3, 4].map((i) => `M${round(shopper + 206 + i * 38)} 694v104`).join('')}M${round(shopper + 180)} 744h206`,
      s.tone(paint.charcoal),
      6,
    ),
    circle(shopper + 200, 872, 16, s.tone(paint.night)),
    circle(shopper + 352, 872, 16, s.tone(paint.night)),
  ].join('')
}
