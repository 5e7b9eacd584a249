/*
 * Draws an aisle between two walls of server racks, with a technician holding a laptop. One
 * projection function turns a depth and a height fraction into screen points, and racks, units and
 * lamps all go through it, so they share a vanishing effect. The aisle end, the ceiling and the
 * floor are separate shapes whose corners match that projection at depth 0. Colours are passed on
 * without s.tone throughout.
 */
import { darker, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { circle, ellipse, moved, polygon, rect, stroke } from '../../kit/shapes'

export function serverRoom(s: Sketch): string {
  // Side is -1 for the left wall and 1 for the right; it mirrors x around 800 and picks how dark
  // the rack's shading gets.
  const wall = (side: number) => {
    // Depth 0 is the far end and 1 the nearest; v runs from the top of a rack to its foot. At
    // depth 0 the right wall spans y 300 to 570 at x 910, exactly the edge of the back panel. At
    // depth 1 it spans -120 to 1090 at x 1670, beyond the picture's foot.
    const at = (depth: number, v: number): [number, number] => [
      800 + side * (110 + depth ** 1.6 * 760),
      300 - depth ** 1.6 * 420 + v * (270 + depth ** 1.6 * 940),
    ]
    let drawn = ''
    for (let rack = 0; rack < 7; rack++) {
      // Each rack fills 93 percent of its seventh of the depth, leaving a dark slit before the
      // next.
      const [far, near] = [rack / 7, (rack + 0.93) / 7]
      drawn += polygon(
        [at(far, 0), at(near, 0), at(near, 1), at(far, 1)],
        s.blend(darker(paint.slate, 0.55), darker(paint.ink, side > 0 ? 0.6 : 0.3), [0, 0, 1, 0]),
      )
      for (let unit = 0; unit < 17; unit++) {
        // Units are 0.038 high at steps of 0.054, so gaps remain. The last of the 17 ends at about
        // 0.952, still inside the rack.
        const v = 0.05 + unit * 0.054
        const start = far + (near - far) * 0.12
        const end = far + (near - far) * 0.88
        drawn += polygon(
          [at(start, v), at(end, v), at(end, v + 0.038), at(start, v + 0.038)],
          darker(paint.slate, 0.35),
        )
        for (let lamp = 0; lamp < 3; lamp++) {
          // Adding 0.019, half the unit's height, centres the lamp vertically.
          const [x, y] = at(start + (end - start) * (0.14 + lamp * 0.12), v + 0.019)
          drawn += circle(
            x,
            y,
            1.4 + rack * 0.7,
            s.pick(['#8fd6c2', '#8fd6c2', paint.amber, '#e8765a', darker(paint.slate, 0.2)]),
          )
        }
      }
    }
    return drawn
  }
  const x = s.between(740, 860)
  return [
    rect(-40, -180, 1680, 1260, darker(paint.ink, 0.5)),
    polygon([690, 300, 910, 300, 1640, -180, -40, -180], darker(paint.ink, 0.25)),
    polygon(
      [690, 570, 910, 570, 1700, 1080, -100, 1080],
      s.blend(darker(paint.teal, 0.25), darker(paint.ink, 0.45)),
    ),
    ...[0, 1, 2, 3, 4].map((i) => {
      // Ceiling lights gather towards the far end, just as the racks do, and each grows with d.
      const d = (i / 5) ** 1.5
      return polygon(
        [
          800 - 40 - d * 190,
          292 - d * 400,
          800 + 40 + d * 190,
          292 - d * 400,
          800 + 46 + d * 210,
          280 - d * 430,
          800 - 46 - d * 210,
          280 - d * 430,
        ],
        '#d9f0e6',
      )
    }),
    rect(690, 300, 220, 270, s.blend('#b6dccf', paint.teal)),
    s.glow(800, 430, 560, '#a9dccd', 0.65),
    stroke(
      Array.from({ length: 9 }, (_, i) => `M${800 + (i - 4) * 27} 570L${800 + (i - 4) * 230} 1080`).join('') +
        [590, 630, 700, 810].map((y) => `M0 ${y}H1600`).join(''),
      '#a9dccd',
      2.5,
      'opacity="0.22"',
    ),
    wall(-1),
    wall(1),
    ellipse(x + 10, 846, 130, 18, paint.night, 'opacity="0.5"'),
    figure(s, x, 850, 500, {
      top: s.pick([paint.ochre, paint.brick, paint.paper]),
      bottom: paint.slate,
      long: s.variant % 2 === 0,
      pose: {
        ...poses.stand,
        nod: 12,
        arms: [24, 88, 32, 94],
      },
    }),
    moved(
      polygon([-56, 0, 40, 0, 52, 12, -60, 12], paint.stone) +
        polygon([40, 0, 70, -66, 78, -64, 52, 12], paint.slate) +
        s.glow(10, -30, 90, '#cdeee3', 0.8),
      x + 108,
      590,
      1,
    ),
  ].join('')
}
