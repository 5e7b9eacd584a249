/*
 * Paints a walker on a forest path, layering trunks, leaf canopies and hills from pale and distant
 * to dark and near. Local helpers build the trunks and canopies, and one horizontal anchor places
 * the glow, the light shafts, the middle trunks and the walker. The result is a single SVG string
 * in which later pieces hide earlier ones.
 */
import { macaw } from '../../kit/animals'
import { hills, leaves } from '../../kit/land'
import { darker, lighter, mix, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { blob, group, path, polygon, rect, round, stroke } from '../../kit/shapes'

export function rainforest(s: Sketch): string {
  // Keeps straight sides above y 500 and flares below it, further to the right than to the left.
  // With x 90 and width 90 the stem runs from about 52 to 128, while the foot at y 980 runs from 0
  // to 198.
  const trunk = (x: number, width: number, distance: number) =>
    path(
      `M${round(x - width)} 980Q${round(x - width * 0.4)} 760 ${round(x - width * 0.42)} 500V-200h${round(width * 0.84)}V500Q${round(x + width * 0.5)} 780 ${round(x + width * 1.2)} 980Z`,
      s.blend(
        s.tone(lighter(paint.wood, 0.1), distance),
        s.tone(darker(paint.bark, 0.4), distance),
        [0, 0, 1, 0],
      ),
    )
  const light = s.dark ? '#bcd2c0' : s.light.glow
  // Thirteen clumps spaced 140 apart cover -40 to 1640. Each is twice size wide, so at size 150
  // neighbours overlap by 160 and leave no gap; a size below 70 would open gaps. The lower points
  // vary at random to keep the edge uneven.
  const canopy = (y: number, size: number, distance: number, color: string) =>
    Array.from({ length: 13 }, (_, i) => {
      const x = i * 140 - 40
      return blob(
        [
          x - size,
          y,
          x - size * 0.5,
          y - size,
          x + size * 0.5,
          y - size,
          x + size,
          y,
          x + size * 0.3,
          y + size * s.between(0.3, 0.7),
          x - size * 0.4,
          y + size * s.between(0.3, 0.8),
        ],
        s.tone(color, distance),
      )
    }).join('')
  // The nearer trunks stand at 380 to the left and 330 to the right of this value, which keeps a
  // clearing around the walker wherever it falls.
  const path1 = s.between(720, 880)
  // Shafts are 90 wide at the top and 180 at y 860, leaning left as they fall; drawn before the
  // walker, they do not tint the figure. The front leaves skip the stretch between 520 and 1000
  // for the same clearing. The last leaves are drawn at 0, 0 because the rotation turns about that
  // origin before the translation moves them.
  return [
    rect(
      -40,
      -180,
      1680,
      1260,
      s.gradient([
        [0, mix(s.light.sky[2], s.tone(paint.moss), 0.45)],
        [0.6, s.tone(paint.moss, 0.3)],
        [1, s.tone(paint.forest, 0.15)],
      ]),
    ),
    s.glow(path1, 260, 520, s.light.sun, s.dark ? 0.4 : 0.8),
    ...Array.from({ length: 9 }, (_, i) => trunk(i * 200 + s.between(-60, 60), s.between(12, 24), 0.4)),
    canopy(60, 150, 0.3, paint.leaf),
    hills(s, { y: 690, height: 60, color: paint.leaf, distance: 0.4 }),
    trunk(path1 - 380, 46, 0.25),
    trunk(path1 + 330, 54, 0.22),
    trunk(path1 + 620, 36, 0.3),
    canopy(-30, 170, 0.22, paint.forest),
    hills(s, { y: 790, height: 50, color: paint.forest, distance: 0.14 }),
    ...[-160, 0, 190].map((shift) =>
      polygon(
        [
          path1 + shift + 130,
          -180,
          path1 + shift + 220,
          -180,
          path1 + shift - 120,
          860,
          path1 + shift - 300,
          860,
        ],
        light,
        'opacity="0.13"',
      ),
    ),
    figure(s, path1 - 40, 850, 200, {
      pose: poses.walk,
      top: paint.ochre,
      bag: true,
      hat: 'cap',
      distance: 0.05,
    }),
    trunk(90, 90, 0),
    trunk(1530, 100, 0),
    ...[40, 260, 520, 1000, 1260, 1500].map((x, i) =>
      leaves(s, x, 1000, s.between(210, 330), i % 2 ? paint.forest : darker(paint.leaf, 0.2), 8),
    ),
    stroke('M1640 330Q1360 350 1040 300', s.tone(paint.bark), 18),
    macaw(s, 1130, 250, 1.15, true),
    group(leaves(s, 0, 0, 240, paint.forest, 6), 'translate(1560 330) rotate(200)'),
  ].join('')
}
