/*
 * Stacks a street from back to front: houses, road, hole, ladder, the worker inside, then the
 * people at the edge. Most of it is plain absolute coordinates in array order; the worker is the
 * exception, drawn at the origin, moved into the hole and cut off by a clip path.
 */
import { group, type Point, path, stroke } from '../../kit/shapes'
import { ink, type Pen, paper } from '../Pen'
import { person } from '../person'
import { blue, brick, ochre } from '../washes'

/** An official explains the hole in the road; from its depths somebody already waves. */
export function pothole(pen: Pen): string {
  // Used twice below: as an exact straight-sided polygon in ink, and over it as the pen's own
  // shape with a thick outline. The ladder, the inner lines and the worker's clip are fitted to it
  // by hand.
  const rim: Point[] = [
    [270, 650],
    [420, 590],
    [640, 578],
    [840, 610],
    [930, 676],
    [860, 760],
    [650, 806],
    [420, 790],
    [290, 730],
  ]
  // Houses start 290 apart but each is 10 narrower than the last, from 220 down to 190. In the
  // fourth, the last window ends at 1128 and the wall at 1130, so there is no room for wider
  // windows. The worker's feet stand at y 950, below the hole; the clip is measured from those
  // feet, so its lower edge at −158 to −190 falls at 792 to 760 on the sheet. His raised hand, at
  // 950 − 1.08 × 360 ≈ 561, clears the rim. The clip's id must match the url in the group.
  return [
    ...[0, 1, 2, 3].map(
      (i) =>
        pen.corners(
          [
            70 + i * 290,
            330 - (i % 2) * 70,
            290 + i * 280,
            330 - (i % 2) * 70,
            290 + i * 280,
            520,
            70 + i * 290,
            520,
          ],
          2.6,
          paper,
        ) +
        [0, 1, 2]
          .map((k) =>
            pen.corners(
              [
                100 + i * 290 + k * 62,
                370 - (i % 2) * 60,
                134 + i * 290 + k * 62,
                370 - (i % 2) * 60,
                134 + i * 290 + k * 62,
                424 - (i % 2) * 60,
                100 + i * 290 + k * 62,
                424 - (i % 2) * 60,
              ],
              2,
              paper,
            ),
          )
          .join(''),
    ),
    pen.wash([40, 528, 1160, 520, 1170, 880, 30, 880], '#a8a8a2', 0.5),
    pen.straight(40, 524, 1160, 520, 3.6),
    ...[100, 960].map((x) => pen.corners([x, 820, x + 130, 816, x + 110, 838, x - 22, 842], 2.6, paper)),
    path(`M${rim.map(([x, y]) => `${x} ${y}`).join('L')}Z`, ink),
    pen.shape(rim, '#3a3740', 6),
    ...[0, 1, 2].map((i) =>
      pen.line(
        [330 + i * 10, 700 + i * 18, 500, 760 + i * 8, 720, 768 + i * 6, 880 - i * 20, 706 + i * 14],
        2.4,
      ),
    ),
    stroke('M300 680q120 70 300 74T900 690', '#7b7680', 4),
    pen.band([520, 800, 500, 520], 7, ochre),
    pen.band([610, 806, 586, 520], 7, ochre),
    ...[0, 1, 2, 3, 4, 5, 6].map((i) =>
      pen.band([504 + i * 3, 556 + i * 34, 590 + i * 3, 554 + i * 34], 5, ochre),
    ),
    group(
      person(pen, 0, 0, 360, {
        hat: 'helmet',
        hands: [0.16, 1.08, 0.2, 0.5],
        wash: ochre,
      }),
      'translate(730 950)',
      'clip-path="url(#hole)"',
    ),
    `<clipPath id="hole"><path d="M-400 -900H400V-190Q200 -170 0 -158T-400 -170Z"/></clipPath>`,
    person(pen, 190, 742, 520, {
      hat: 'helmet',
      moustache: true,
      belly: 0.13,
      tie: true,
      wash: blue,
      hands: [0.33, 0.56, 0.16, 0.46],
    }),
    pen.corners([290, 470, 410, 448, 420, 528, 300, 552], 3.6),
    pen.line([306, 500, 340, 486, 360, 518, 406, 490], 2.6),
    person(pen, 1010, 750, 480, {
      left: true,
      hair: 'bun',
      skirt: true,
      wash: brick,
      nod: 14,
      hands: [0.1, 0.42, 0.12, 0.66],
    }),
    pen.shape([946, 560, 1000, 556, 1010, 640, 936, 642], ochre, 4),
    pen.line([952, 560, 970, 520, 992, 556], 3),
    pen.shape([330, 850, 360, 750, 374, 750, 408, 846], brick, 4),
    pen.straight(344, 810, 392, 808, 8),
  ].join('')
}
