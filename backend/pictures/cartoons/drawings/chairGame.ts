import { ellipse } from '../../kit/shapes'
import type { Pen } from '../Pen'
import { person } from '../person'
import { blue, brick, ochre } from '../washes'
import { ground } from './ground'

/** The music plays, five gentlemen circle one armchair, and a citizen brings the next one. */
export function chairGame(pen: Pen): string {
  const runner = (
    x: number,
    y: number,
    height: number,
    left: boolean,
    wash: string | undefined,
    hat: boolean,
  ) =>
    person(pen, x, y, height, {
      left,
      wash,
      tie: true,
      belly: 0.15,
      stride: 0.15,
      hair: hat ? 'white' : 'bald',
      hat: hat ? 'bowler' : undefined,
      hands: [0.3, 0.6, -0.12, 0.5],
    })
  return [
    ground(pen, 800, 60, 1140),
    ellipse(600, 700, 430, 96, blue, 'opacity="0.4"'),
    runner(430, 600, 330, false, undefined, true),
    runner(760, 600, 330, false, ochre, false),
    pen.shape([500, 560, 496, 370, 540, 320, 660, 318, 704, 368, 700, 560], brick, 4.6),
    pen.shape(
      [470, 560, 470, 500, 510, 490, 520, 570, 680, 570, 690, 490, 730, 500, 730, 660, 470, 662],
      brick,
      4.6,
    ),
    pen.line([520, 570, 600, 584, 680, 570], 3),
    pen.dot(560, 400, 5),
    pen.dot(640, 400, 5),
    pen.dot(600, 450, 5),
    pen.band([490, 664, 484, 710], 8, ochre),
    pen.band([712, 664, 718, 710], 8, ochre),
    runner(300, 770, 420, false, blue, false),
    runner(860, 780, 430, true, undefined, true),
    ...[
      [110, 200],
      [180, 130],
      [260, 190],
    ].map(
      ([x, y]) =>
        pen.dot(x as number, y as number, 13) +
        pen.straight((x as number) + 12, y as number, (x as number) + 14, (y as number) - 66, 4) +
        pen.line(
          [
            (x as number) + 14,
            (y as number) - 66,
            (x as number) + 36,
            (y as number) - 50,
            (x as number) + 34,
            (y as number) - 30,
          ],
          4,
        ),
    ),
    pen.shape([70, 420, 190, 330, 214, 344, 206, 446, 180, 450], ochre, 4),
    pen.shape([60, 410, 86, 404, 92, 432, 68, 440], ochre, 4),
    person(pen, 80, 770, 380, {
      hair: 'dark',
      wash: undefined,
      hands: [0.1, 0.84, 0.16, 0.76],
    }),
    person(pen, 1060, 800, 400, {
      left: true,
      hair: 'white',
      nod: 14,
      hands: [0.1, 0.56, 0.14, 0.5],
      belly: 0.02,
    }),
    pen.band([960, 500, 970, 690], 8, ochre),
    pen.band([1046, 590, 1050, 690], 8, ochre),
    pen.corners([956, 582, 1056, 578, 1058, 604, 958, 608], 4, ochre),
    pen.band([964, 520, 1000, 516], 5, ochre),
  ].join('')
}
