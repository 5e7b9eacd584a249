/*
 * Builds a crowd from three rows of generated figures, then adds the building, the sign and two
 * larger figures in front. The rows run from the farthest and smallest to the nearest and tallest,
 * and this is also the painting order, so nearer people overlap those behind.
 */
import { type Pen, paper } from '../Pen'
import { person } from '../person'
import { blue, brick, green, ochre } from '../washes'

/** A queue that fills the square, and round the corner the one for complaints about it. */
export function longQueue(pen: Pen): string {
  // Half the entries are undefined, which leaves those coats unpainted. Stepping by 3 through 8
  // entries visits all of them before repeating.
  const washes = [blue, undefined, brick, undefined, ochre, undefined, undefined, green]
  const rows = [
    { y: 330, from: 300, to: 1010, count: 13, height: 122 },
    { y: 470, from: 190, to: 1060, count: 13, height: 150 },
    { y: 630, from: 110, to: 1110, count: 12, height: 186 },
  ]
  const people = rows.flatMap(({ y, from, to, count, height }, row) =>
    Array.from({ length: count }, (_, i) => {
      // In the back row 122 becomes anything from about 107 to 132.
      const size = height * pen.between(0.88, 1.08)
      // Spreads the row evenly with both ends occupied: the back row starts at 300, steps by 710 /
      // 12, about 59, and ends at 1010. A count of 1 would divide by zero.
      const place = from + ((to - from) * i) / (count - 1)
      // Adding the row number shifts the cycle, so equal hair doesn't line up from row to row.
      const hair = (['bald', 'dark', 'bun', 'white'] as const)[(i + row) % 4]
      return person(pen, place, y, size, {
        left: row % 2 === 0,
        hair,
        skirt: hair === 'bun',
        wash: washes[(i * 3 + row) % washes.length],
        hat: i % 5 === 3 ? 'bowler' : undefined,
        nod: pen.between(-8, 12),
      })
    }),
  )
  return [
    pen.wash([40, 250, 1160, 230, 1170, 700, 30, 710], '#b9b5a6', 0.34),
    pen.corners([90, 130, 240, 126, 244, 334, 92, 338], 4, paper),
    pen.shape([76, 134, 164, 78, 256, 130], brick, 4),
    pen.corners([116, 176, 216, 174, 218, 248, 118, 250], 3, '#6d6a70'),
    pen.corners([106, 250, 228, 248, 228, 266, 106, 268], 3.4, ochre),
    pen.line([186, 210, 176, 196, 160, 200, 164, 216, 150, 224], 3.4),
    ...people,
    pen.band([1096, 330, 1100, 120], 7, ochre),
    pen.shape([1000, 96, 1110, 92, 1160, 128, 1112, 164, 1002, 166], paper, 4),
    pen.line([1030, 118, 1092, 116], 3.4),
    pen.line([1030, 140, 1076, 139], 3.4),
    person(pen, 470, 886, 330, {
      hat: 'bowler',
      moustache: true,
      wash: blue,
      hands: [0.24, 0.62, 0.1, 0.4],
    }),
    person(pen, 730, 886, 320, {
      left: true,
      hair: 'bun',
      skirt: true,
      wash: brick,
      hands: [-0.24, 0.76, 0.12, 0.42],
    }),
  ].join('')
}
