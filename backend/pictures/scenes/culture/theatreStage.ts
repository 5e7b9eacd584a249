/*
 * Paints a play in progress as seen from behind the audience: a painted backdrop, a sloping board
 * floor, two actors under spotlights, curtains and rows of dark heads. Everything is returned as
 * one string in painting order, so the curtains cover the edges of the set and the crowd covers
 * the foot of the stage.
 */
import { beam } from '../../kit/indoors'
import { hills, tree } from '../../kit/land'
import { darker, lighter, paint } from '../../kit/palette'
import { crowd, figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { circle, line, moved, path, polygon, rect, stroke } from '../../kit/shapes'
import { townHouse } from '../../kit/town'
import { curtain } from './curtain'
import { darkHall } from './darkHall'

export function theatreStage(s: Sketch): string {
  // Picked once, so that both side curtains and the swags along the top match.
  const color = s.pick([paint.brick, paint.wine])
  // The actors stand at x - 90 and x + 130, and the beams take a value from x too, so light and
  // players move together: at 800 the beams get 290 and -190.
  const x = s.between(740, 860)
  const moon = s.variant % 2
  // The floor lines fan out with the floor's sloping sides: the first runs from 150 to -40, the
  // last from 1452 to 1640. The nine swags are 200 wide but 196 apart, and this small overlap
  // hides the seams.
  return [
    darkHall(s, paint.wine),
    rect(
      250,
      0,
      1100,
      660,
      s.gradient([
        [0, darker(paint.teal, 0.5)],
        [0.7, paint.teal],
        [1, lighter(paint.ochre, 0.1)],
      ]),
    ),
    circle(1050, 200, 86, moon ? paint.amber : paint.paper),
    hills(s, { y: 520, height: 120, color: paint.forest, distance: 0.1 }),
    townHouse(s, 300, 640, 230, 260),
    moved(tree(s, 0, 0, 400, paint.moss), 1230, 650),
    polygon([150, 640, 1450, 640, 1640, 800, -40, 800], s.blend(paint.clay, darker(paint.wood, 0.2))),
    ...Array.from({ length: 15 }, (_, i) =>
      line(150 + i * 93, 640, -40 + i * 120, 800, darker(paint.bark, 0.2), 3, 'opacity="0.4"'),
    ),
    beam(s, 500, -100, 720, 340, x - 510, 0.34),
    beam(s, 1120, -100, 720, 330, x + 120 - 1110, 0.34),
    figure(s, x - 90, 730, 400, {
      top: paint.ochre,
      dress: true,
      long: true,
      pose: { ...poses.raise, lean: -6 },
    }),
    figure(s, x + 130, 730, 410, {
      left: true,
      top: paint.ink,
      bottom: paint.charcoal,
      pose: {
        ...poses.bow,
        lean: 24,
        arms: [60, 80, -40, -20],
      },
    }),
    curtain(s, -40, 330, 720, 1, color),
    curtain(s, 1310, 330, 720, -1, color),
    ...Array.from(
      { length: 9 },
      (_, i) =>
        path(
          `M${-60 + i * 196} -180h200V60Q${40 + i * 196} 150 ${-60 + i * 196} 60Z`,
          s.blend(darker(color, 0.35), lighter(color, 0.08)),
        ) + stroke(`M${-56 + i * 196} 62Q${40 + i * 196} 150 ${136 + i * 196} 62`, paint.amber, 9),
    ),
    rect(-40, 796, 1680, 26, s.tone(paint.ochre)),
    rect(-40, 820, 1680, 260, darker(paint.wine, 0.6)),
    crowd(s, 820, 62, { dark: darker(paint.wine, 0.68) }),
    crowd(s, 890, 82, { dark: darker(paint.night, 0.3) }),
  ].join('')
}
