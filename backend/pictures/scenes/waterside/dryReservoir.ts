/*
 * Draws a dried-out reservoir with cracked mud, a last strip of water, a stranded boat and an
 * onlooker. The crack network is computed first as one path string from a jittered grid, then
 * stroked over the ground in a single element. The dam, the banks and the ground are painted
 * before it, the boat and the figure after it. Everything about the boat hangs on one x value.
 */
import { ground, hills, shade, sky } from '../../kit/land'
import { darker, lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { type Point, path, polygon, round, stroke } from '../../kit/shapes'

export function dryReservoir(s: Sketch): string {
  let cracks = ''
  // Returns the grid corner for a row and column. Its jitter comes from sine and cosine of the
  // indices, so asking for the same corner twice gives the same point. Random draws here would
  // leave the cracks disconnected, since neighbours look up shared corners separately.
  const cell = (row: number, column: number): Point => {
    // Rows spread out towards the viewer. Row 4 gives about 0.35, so columns lie about 134 apart
    // and the row sits near y 768.
    const depth = (row / 8) ** 1.5
    // Stays within 0.3 of a column either way, so corners in the same row keep their order and
    // never cross.
    const shake = Math.sin(row * 12.9 + column * 78.2 + s.variant) * 0.3
    return [
      800 + (column - 9 + (row % 2) * 0.5 + shake) * (60 + depth * 210),
      620 + depth * 420 + Math.cos(row * 5 + column * 31) * (6 + depth * 22),
    ]
  }
  for (let row = 0; row < 9; row++) {
    for (let column = 0; column < 19; column++) {
      // Odd rows are shifted by half a column. Adding row % 2 to the lower column makes the
      // downward crack lean half a column to the right from every row, before jitter. The last row
      // looks up row 9, which falls below the picture's foot.
      const [from, next, below] = [
        cell(row, column),
        cell(row, column + 1),
        cell(row + 1, column + (row % 2)),
      ]
      cracks += `M${round(from[0])} ${round(from[1])}L${round(next[0])} ${round(next[1])}M${round(from[0])} ${round(from[1])}L${round(below[0])} ${round(below[1])}`
    }
  }
  // Hull, inner side, stripe, shadow and onlooker are all offset from this, so they move as one.
  const boat = s.between(700, 800)
  // The inner side reuses the hull's rim points and goes over it, which makes the boat look open
  // from above.
  return [
    sky(s, 470, s.between(300, 1200), 240),
    hills(s, { y: 360, height: 170, color: paint.moss, distance: 0.5 }),
    polygon(
      [980, 330, 1640, 300, 1640, 560, 1010, 520],
      s.blend(s.tone(lighter(paint.stone, 0.3), 0.15), s.tone(paint.stone, 0.1)),
    ),
    ...Array.from({ length: 6 }, (_, i) =>
      polygon(
        [1050 + i * 100, 345 - i * 4, 1072 + i * 100, 344 - i * 4, 1080 + i * 100, 540, 1056 + i * 100, 538],
        s.tone(darker(paint.stone, 0.3), 0.1),
      ),
    ),
    ...[0, 1, 2, 3, 4].map((i) =>
      path(
        `M-40 ${400 + i * 32}Q420 ${430 + i * 30} ${1000 + i * 30} ${540 + i * 10}V700H-40Z`,
        s.tone(i % 2 ? paint.sand : lighter(paint.clay, 0.2), 0.34 - i * 0.06),
      ),
    ),
    ground(s, 575, paint.sand),
    path('M420 592Q800 566 1300 596Q1080 640 760 634T420 592Z', s.blend(s.light.sky[3], s.tone(paint.teal))),
    stroke(cracks, s.tone(darker(paint.bark, 0.2)), 4.5, 'opacity="0.62"'),
    shade(boat + 30, 820, 560, 70),
    path(
      `M${round(boat - 270)} 690Q${round(boat)} 760 ${round(boat + 280)} 640Q${round(boat + 240)} 800 ${round(boat + 130)} 826H${round(boat - 160)}Q${round(boat - 240)} 790 ${round(boat - 270)} 690Z`,
      s.blend(s.tone(paint.teal), s.tone(darker(paint.teal, 0.55))),
    ),
    path(
      `M${round(boat - 270)} 690Q${round(boat)} 760 ${round(boat + 280)} 640Q${round(boat)} 800 ${round(boat - 270)} 690Z`,
      s.tone(paint.bark),
    ),
    stroke(`M${round(boat - 250)} 742Q${round(boat)} 812 ${round(boat + 262)} 706`, s.tone(paint.paper), 7),
    figure(s, boat + 420, 850, 300, {
      hat: 'straw',
      top: paint.paper,
      left: true,
      pose: { ...poses.stand, nod: 14 },
    }),
  ].join('')
}
