/*
 * Paints rain, a puddled street, a man under a striped parasol and another with a bare umbrella
 * frame. The rain is one path made beforehand, the parasol comes from a helper called once per
 * stripe, and the rest follows in array order, with the men over pole and canopy.
 */
import { type Point, round, stroke } from '../../kit/shapes'
import { ink, type Pen, paper } from '../Pen'
import { person } from '../person'
import { blue, brick, ochre } from '../washes'

/** It pours. One came with a beach parasol, sand pail and all. */
export function umbrella(pen: Pen): string {
  // From and to run from 0 at the canopy's left tip to 1 at its right. Neighbours compute their
  // common seam from the same share, so they meet exactly.
  const stripe = (from: number, to: number, fill: string) => {
    // The rim runs from x 190 to 850 and rises in the middle: a share of 0.5 gives (520, 384).
    const at = (t: number): Point => [190 + t * 660, 420 - Math.sin(t * Math.PI) * 36]
    const [a, b] = [at(from), at(to)]
    // Each seam bulges outwards at y 200, where it is 0.5 + 0.26 = 0.76 of the rim's distance from
    // the centre: for the left tip, 520 − 330 × 0.76 ≈ 269.
    return pen.shape(
      [
        [520, 110],
        [(520 + a[0]) / 2 + (a[0] - 520) * 0.26, 200],
        a,
        [(a[0] + b[0]) / 2, (a[1] + b[1]) / 2 - 16],
        b,
        [(520 + b[0]) / 2 + (b[0] - 520) * 0.26, 200],
      ],
      fill,
      4,
    )
  }
  // Up to 130 drops: one that would start in the sheltered box under the parasol becomes an empty
  // string. Only the start is tested, so a drop from just above the box may still reach into it by
  // up to 38.
  const drops = Array.from({ length: 130 }, () => {
    const [x, y] = [pen.between(20, 1200), pen.between(10, 800)]
    return x > 230 && x < 830 && y > 200 && y < 760 ? '' : `M${round(x)} ${round(y)}l-11 38`
  }).join('')
  return [
    pen.wash([40, 30, 1160, 30, 1160, 870, 40, 870], blue, 0.36),
    stroke(drops, ink, 2.4, 'opacity="0.65"'),
    pen.shape([40, 790, 300, 772, 620, 786, 900, 770, 1160, 790, 1164, 880, 36, 880], '#a9c4c8', 3.6),
    ...[0, 1, 2, 3, 4, 5].map((i) =>
      pen.line(
        [
          100 + i * 180,
          820 + (i % 2) * 26,
          140 + i * 180,
          812 + (i % 2) * 26,
          190 + i * 180,
          822 + (i % 2) * 26,
        ],
        2.4,
      ),
    ),
    pen.band([524, 120, 534, 480, 530, 800], 10, ochre),
    ...[0, 1, 2, 3, 4, 5].map((i) => stripe(i / 6, (i + 1) / 6, i % 2 ? paper : brick)),
    pen.dot(520, 104, 12),
    person(pen, 430, 812, 460, {
      hair: 'bald',
      moustache: true,
      belly: 0.13,
      wash: ochre,
      hands: [0.21, 0.56, 0.22, 0.46],
    }),
    pen.line([428, 436, 458, 432, 470, 446], 9),
    pen.shape([640, 720, 730, 716, 716, 800, 656, 802], ochre, 4),
    pen.line([640, 720, 686, 650, 730, 716], 3),
    pen.shape([756, 772, 806, 740, 850, 776, 808, 806], paper, 4),
    pen.line([756, 772, 804, 776, 850, 776], 3),
    person(pen, 1000, 812, 500, {
      left: true,
      hat: 'bowler',
      nod: -4,
      hands: [0.14, 0.66, 0.08, 0.4],
    }),
    pen.band([930, 490, 936, 366], 4, ink),
    pen.line([936, 366, 900, 330, 872, 350], 4),
    pen.line([936, 366, 936, 310, 960, 300], 4),
    pen.line([936, 366, 980, 336, 1004, 356], 4),
    pen.line([872, 350, 900, 326, 936, 306, 980, 326, 1004, 356], 3),
  ].join('')
}
