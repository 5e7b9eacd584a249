/*
 * Composes one cartoon as SVG fragments on the 1200 by 900 sheet that drawCartoon sets up. The
 * fragments are joined in array order and SVG paints later ones over earlier ones, so the list
 * runs from wash and lamp through the bill to the figures. Coordinates are absolute, and only
 * matching numbers tie a prop to the hand that holds it.
 */
import { type Point, path } from '../../kit/shapes'
import { type Pen, paper } from '../Pen'
import { person } from '../person'
import { brick, ochre } from '../washes'
import { ground } from './ground'

/** The electricity bill comes down the stairs and doesn't end; the bulb is off, a candle does its work. */
export function giantBill(pen: Pen): string {
  const bill: Point[] = [
    [470, 90],
    [760, 84],
    [770, 420],
    [742, 620],
    [800, 700],
    [980, 730],
    [1090, 800],
    [1040, 850],
    [860, 826],
    [620, 780],
    [480, 690],
    [476, 420],
  ]
  // Twelve rows from y 204 to 600, ending above the framed box that starts near 630. The left
  // strokes vary in length from 70 to 130, while the right column stays at 676 to 730.
  const rows = Array.from(
    { length: 12 },
    (_, i) =>
      pen.straight(512, 204 + i * 36, 512 + pen.between(70, 130), 203 + i * 36, 3) +
      pen.straight(676, 204 + i * 36, 730, 203 + i * 36, 3),
  )
  // The first man's near hand lands at x 250 + 0.26 × 500 = 380 and y 800 − 0.66 × 500 = 470,
  // inside the candle drawn after him; move or resize him and candle and flame must follow.
  return [
    pen.wash([60, 40, 1140, 30, 1150, 860, 50, 870], '#9fb0b8', 0.34),
    path('M150 560Q300 330 520 330Q640 420 560 640Q380 760 200 700Z', '#f6d58c', 'opacity="0.6"'),
    ground(pen, 800, 60, 520),
    pen.straight(960, 20, 960, 130, 3.4),
    pen.shape([942, 130, 978, 130, 982, 164, 1008, 204, 990, 250, 930, 250, 912, 204, 938, 164], paper, 4),
    pen.line([944, 230, 950, 196, 960, 212, 970, 196, 976, 230], 2.4),
    pen.shape(bill, paper, 4.4),
    pen.hatch(760, 740, 200, 44, 15, 2),
    pen.shape([1050, 782, 1100, 790, 1110, 832, 1070, 860, 1030, 846, 1034, 806], paper, 4),
    pen.line([1058, 806, 1084, 812, 1080, 836, 1060, 832], 2.6),
    pen.shape([600, 112, 640, 112, 622, 140, 646, 140, 596, 186, 610, 152, 586, 152], ochre, 3.4),
    ...rows,
    pen.corners([500, 636, 740, 630, 744, 682, 520, 690], 5, brick),
    pen.straight(540, 660, 716, 656, 7),
    person(pen, 250, 800, 500, {
      hair: 'white',
      moustache: true,
      nod: -10,
      hands: [0.26, 0.66, 0.14, 0.4],
      wash: undefined,
      belly: 0.08,
    }),
    pen.corners([372, 440, 394, 440, 394, 476, 372, 476], 3.4, paper),
    pen.shape([383, 384, 396, 414, 390, 434, 376, 434, 370, 414], ochre, 3),
    person(pen, 890, 716, 440, {
      left: true,
      hair: 'bun',
      skirt: true,
      nod: -8,
      wash: brick,
      hands: [0.2, 0.7, 0.12, 0.46],
    }),
  ].join('')
}
