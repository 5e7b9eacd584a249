/*
 * Draws four seated figures round a table, all made by one local helper that adds a telephone and
 * its glow to a person. The rest is placed by absolute coordinates and painted in array order:
 * lamp and wall first, then the diners, then the table over their laps, and last the plates and
 * the salt.
 */
import { ellipse, moved, path } from '../../kit/shapes'
import { ink, type Pen, paper } from '../Pen'
import { person } from '../person'
import { blue, brick, ochre } from '../washes'

/** A family at table, each with the face in a telephone; the salt is within reach of all. */
export function phoneZombie(pen: Pen): string {
  // Feet stand at y 850 for all diners. The pale wedge widens from the telephone to between 0.6
  // and 0.7 of the height, on either side of the head's centre, which person puts at 0.57 + 0.075
  // = 0.645 for a seated figure.
  const diner = (
    x: number,
    height: number,
    left: boolean,
    wash: string | undefined,
    hair: 'dark' | 'bun' | 'bald',
  ) => {
    // Person mirrors itself for left, but the glow and telephone are drawn outside it, so their
    // offsets must be turned here.
    const way = left ? -1 : 1
    // Must equal the first share in hands below. For x 405 and height 590 it is 118: the hand is
    // at 523 and the telephone at 535.
    const hand = height * 0.2
    return (
      person(pen, x, 850, height, {
        seated: true,
        left,
        hair,
        wash,
        nod: 22,
        hands: [0.2, 0.53, 0.22, 0.51],
      }) +
      path(
        `M${x + way * (hand + 6)} ${850 - height * 0.55}L${x + way * 30} ${850 - height * 0.7}V${850 - height * 0.6}Z`,
        '#bfe0e0',
        'opacity="0.7"',
      ) +
      moved(
        pen.corners([-15, -34, 15, -34, 15, 30, -15, 30], 4, ink),
        x + way * (hand + 12),
        850 - height * 0.55,
        1,
        way * 16,
      )
    )
  }
  return [
    pen.straight(600, 20, 600, 116, 3.4),
    pen.shape([510, 190, 550, 124, 600, 112, 650, 124, 690, 190], ochre, 4),
    path('M510 194L360 580H840L690 194Z', '#f6dda0', 'opacity="0.36"'),
    pen.corners([110, 110, 290, 106, 292, 250, 112, 254], 3.4),
    pen.line([130, 236, 170, 170, 210, 214, 240, 180, 276, 232], 2.6),
    pen.corners([900, 100, 1060, 104, 1056, 270, 898, 266], 3.4),
    person(pen, 980, 262, 150, { hair: 'bald' }),
    diner(405, 590, false, undefined, 'dark'),
    diner(800, 590, true, brick, 'bun'),
    diner(200, 650, false, blue, 'bald'),
    diner(1000, 650, true, ochre, 'dark'),
    pen.shape([230, 600, 400, 584, 800, 582, 975, 600, 1010, 690, 600, 706, 190, 692], paper, 4.6),
    pen.wash([230, 600, 800, 584, 975, 600, 1010, 690, 600, 706, 190, 692], blue, 0.3),
    pen.line(
      [
        196, 692, 240, 776, 300, 700, 380, 790, 470, 704, 560, 796, 650, 706, 740, 788, 830, 700, 920, 780,
        1004, 692,
      ],
      3,
    ),
    ...[340, 480, 740, 872].map(
      (x) =>
        ellipse(x, 640, 50, 13, paper) +
        pen.line([x - 50, 640, x, 626, x + 50, 640, x, 654], 3, true) +
        pen.line([x - 16, 638, x, 626, x + 18, 638], 2.4),
    ),
    pen.shape([580, 650, 584, 580, 624, 580, 630, 650], paper, 4.4),
    pen.shape([582, 582, 590, 552, 618, 552, 626, 582], '#b9b9b4', 4),
    pen.dot(598, 562, 2.6),
    pen.dot(608, 560, 2.6),
    pen.dot(604, 570, 2.6),
    ...[-1, 0, 1].map((i) =>
      pen.straight(604 + i * 34, 530 - (i ? 0 : 10), 604 + i * 48, 506 - (i ? 0 : 14), 3),
    ),
  ].join('')
}
