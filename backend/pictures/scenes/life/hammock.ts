/*
 * Draws a person resting in a hammock between two palms by the water, as SVG markup. The cloth is
 * painted after the figure, so it covers the part of the body that lies in it.
 */
import { clouds, hills, leaves, palm, sky, water } from '../../kit/land'
import { darker, lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import type { Sketch } from '../../kit/Sketch'
import { ellipse, path, rect, round, stroke } from '../../kit/shapes'

export function hammock(s: Sketch): string {
  // The ropes start near the palms at x = 360 and 1260, so those coordinates belong together. The
  // fringe follows the sagging cloth with a parabola: its middle thread, i = 10, starts at y =
  // 826, while the first and last start 90 higher at 736.
  return [
    sky(s, 560, s.between(560, 1000), 380),
    water(s, 555, 800, 720),
    hills(s, { y: 545, height: 50, color: paint.forest, distance: 0.5 }),
    rect(-40, 556, 1680, 20, s.light.sky[2], 'opacity="0.4"'),
    clouds(s, 100, 300, 2),
    path(
      'M-40 720Q600 660 1640 740V1080H-40Z',
      s.blend(s.tone(lighter(paint.sand, 0.3)), s.tone(darker(paint.sand, 0.25))),
    ),
    palm(s, 360, 880, 780),
    palm(s, 1260, 880, 740),
    ellipse(800, 850, 400, 32, paint.night, 'opacity="0.24"'),
    stroke('M372 420L540 560M1246 430L1070 560', s.tone(paint.cream), 7),
    figure(s, 800, 720, 440, {
      seated: true,
      top: s.pick([paint.paper, paint.ochre]),
      bottom: paint.ink,
      hat: 'straw',
      pose: {
        lean: -56,
        legs: [92, 108, 98, 122],
        arms: [20, 110, -120, 170],
        nod: 24,
      },
    }),
    path('M530 552Q620 830 800 828T1080 552Q1000 730 800 732T530 552Z', s.tone(paint.brick)),
    ...[0, 1, 2, 3].map((i) =>
      stroke(
        `M${546 + i * 9} ${586 + i * 13}Q640 ${796 - i * 14} 800 ${808 - i * 16}T${1066 - i * 9} ${586 + i * 13}`,
        s.tone([paint.amber, paint.paper, paint.teal, paint.amber][i] as string),
        9,
      ),
    ),
    stroke(
      Array.from(
        { length: 21 },
        (_, i) => `M${620 + i * 18} ${round(826 - ((i - 10) / 10) ** 2 * 90)}v26`,
      ).join(''),
      s.tone(paint.cream),
      4,
    ),
    leaves(s, 80, 980, 280),
    leaves(s, 1540, 980, 300, paint.leaf),
  ].join('')
}
