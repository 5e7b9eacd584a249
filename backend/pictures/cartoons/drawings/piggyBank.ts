/*
 * Puts together a table, a man with a raised hammer, a pig and a child with a notepad from
 * fragments painted in array order. The hammer is drawn round its own origin and then moved to the
 * man's hand; everything else stands at absolute positions on the sheet.
 */
import { moved, type Point } from '../../kit/shapes'
import type { Pen } from '../Pen'
import { person } from '../person'
import { blue, brick, ochre } from '../washes'

/** The father lifts the hammer; the pig has seen worse, and the child keeps the accounts. */
export function piggyBank(pen: Pen): string {
  // Slot, eye, ears, snout, tail and patch are placed by their own numbers further down, so
  // reshaping this outline means shifting them as well.
  const pig: Point[] = [
    [430, 560],
    [440, 470],
    [520, 410],
    [640, 396],
    [740, 420],
    [790, 470],
    [836, 480],
    [846, 540],
    [800, 570],
    [770, 640],
    [660, 680],
    [520, 674],
    [450, 630],
  ]
  // The man's near hand is at x 240 + 0.24 × 640 ≈ 394 and y 866 − 0.98 × 640 ≈ 239, close to the
  // hammer's origin at (402, 224). The pig's legs come before its body, which hides their tops.
  // The child faces left, so its hand is at 950 − 0.2 × 430 = 864, within the pad that is painted
  // over it.
  return [
    pen.wash([120, 60, 1080, 50, 1090, 600, 110, 610], blue, 0.24),
    pen.corners([200, 690, 1000, 684, 1050, 740, 150, 748], 4.4, ochre),
    pen.band([230, 750, 226, 870], 16, ochre),
    pen.band([968, 746, 974, 870], 16, ochre),
    person(pen, 240, 866, 640, {
      hair: 'bald',
      moustache: true,
      belly: 0.12,
      wash: ochre,
      nod: 8,
      hands: [0.24, 0.98, 0.1, 0.42],
    }),
    moved(
      pen.band([0, 40, 0, -120], 10, ochre) +
        pen.corners([-70, -170, 70, -170, 70, -106, -70, -106], 5, '#8c8a90'),
      402,
      224,
      1,
      24,
    ),
    ...[490, 570, 690, 750].map((x) =>
      pen.shape([x - 22, 640, x + 22, 640, x + 18, 704, x - 18, 704], brick, 4),
    ),
    pen.shape(pig, '#eba994', 5),
    pen.hatch(520, 600, 190, 60, 14, 2.2),
    pen.shape([700, 424, 690, 360, 748, 400, 752, 440], brick, 4),
    pen.shape([806, 486, 850, 478, 862, 540, 818, 552], brick, 4),
    pen.dot(830, 506, 5),
    pen.dot(834, 528, 5),
    pen.dot(768, 476, 7),
    pen.line([750, 452, 770, 444, 790, 456], 3.6),
    pen.line([776, 566, 756, 570, 740, 556], 3.4),
    pen.straight(560, 424, 640, 414, 9),
    pen.line([432, 540, 396, 520, 404, 484, 430, 496, 414, 530], 4.4),
    pen.corners([520, 520, 596, 510, 602, 566, 528, 576], 3.4),
    pen.line([512, 530, 532, 528], 3),
    pen.line([588, 514, 608, 510], 3),
    pen.line([520, 566, 540, 564], 3),
    pen.line([592, 560, 612, 556], 3),
    person(pen, 950, 862, 430, {
      left: true,
      hair: 'dark',
      wash: brick,
      nod: -14,
      hands: [0.2, 0.62, 0.24, 0.56],
    }),
    pen.corners([826, 560, 876, 552, 884, 640, 832, 648], 3.6),
    ...[0, 1, 2, 3].map((i) => pen.straight(838, 578 + i * 16, 872, 573 + i * 16, 2.2)),
  ].join('')
}
