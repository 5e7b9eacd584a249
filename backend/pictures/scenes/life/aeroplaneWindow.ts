/*
 * Draws the view through a cabin window, with a seated passenger in front, as SVG markup. The
 * landscape is painted across a wide area first, then covered by a wall with a hole in it, so no
 * clip path is needed.
 */
import { hills, sky } from '../../kit/land'
import { darker, lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import type { Sketch } from '../../kit/Sketch'
import { blob, path, polygon, rect } from '../../kit/shapes'

export function aeroplaneWindow(s: Sketch): string {
  // Used three times: to cut the wall and to stroke a wide and a narrow rim, which keeps the rims
  // on the edge of the opening.
  const hole = 'M800 70C1000 70 1060 190 1060 430S1000 800 800 800S540 670 540 430S600 70 800 70Z'
  // The four cloud layers step down the view while their distance value falls from 0.4 to about
  // 0.1. The wing's root lies at x = 1090, past the opening's right edge at 1060, so the wall
  // hides where it ends.
  const view = [
    sky(s, 760, s.between(620, 980), 260),
    hills(s, { y: 660, height: 90, color: paint.slate, distance: 0.6, rocky: true }),
    ...[0, 1, 2, 3].map((i) =>
      blob(
        [
          420,
          700 + i * 50,
          560,
          640 + i * 50,
          690,
          668 + i * 54,
          800,
          622 + i * 56,
          930,
          660 + i * 52,
          1060,
          634 + i * 50,
          1200,
          700 + i * 50,
          1200,
          1000,
          420,
          1000,
        ],
        s.tone(i % 2 ? paint.white : paint.paper, 0.4 - i * 0.1),
      ),
    ),
    polygon(
      [1090, 560, 1090, 640, 620, 520, 590, 470, 626, 500],
      s.blend(s.tone(paint.white), s.tone(paint.slate)),
    ),
    polygon([590, 474, 600, 404, 622, 414, 640, 510], s.tone(paint.brick)),
  ].join('')
  const wall = s.blend(s.tone(lighter(paint.cream, 0.5)), s.tone(darker(paint.stone, 0.3)), [0.3, 0, 0.8, 1])
  // Both outlines in the wall path run clockwise, so the default nonzero rule would fill the
  // window; evenodd leaves it open.
  return [
    view,
    path(`M-40 -180H1640V1080H-40Z${hole}`, wall, 'fill-rule="evenodd"'),
    `<path d="${hole}" fill="none" stroke="${s.tone(paint.white)}" stroke-width="34"/><path d="${hole}" fill="none" stroke="${s.tone(darker(paint.stone, 0.3))}" stroke-width="7"/>`,
    path('M548 300Q560 90 800 86T1052 300Q1000 246 800 246T548 300Z', s.tone(paint.paper)),
    rect(740, 214, 120, 16, s.tone(paint.stone), 'rx="8"'),
    path(
      'M1270 -180Q1210 400 1240 1080H1640V-180Z',
      s.blend(s.tone(lighter(paint.ink, 0.16)), s.tone(darker(paint.ink, 0.4)), [0, 0, 1, 0]),
    ),
    path('M1262 60Q1420 20 1640 40V260Q1420 240 1250 270Z', s.tone(paint.paper)),
    figure(s, 430, 1090, 1180, {
      seated: true,
      top: s.pick([paint.ochre, paint.brick, paint.teal]),
      long: s.variant % 2 === 0,
      pose: {
        lean: -3,
        legs: [84, 0, 84, 0],
        arms: [10, 60, 10, 40],
      },
    }),
  ].join('')
}
