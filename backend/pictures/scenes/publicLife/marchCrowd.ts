/*
 * Paints a protest march in a city street as one SVG string, working from the sky down to the
 * banner in front. Five crowd rows grow larger and lower towards the viewer, each with its own
 * signs and flags behind it. Six full figures follow, and the long banner is painted last so that
 * it covers part of them.
 */
import { ground, hills, sky } from '../../kit/land'
import { clothes, paint } from '../../kit/palette'
import { crowd, figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { group, path, rect, round, stroke } from '../../kit/shapes'
import { flag, pole } from '../../kit/things'
import { skyline } from '../../kit/town'

export function marchCrowd(s: Sketch): string {
  const colours = [
    [paint.paper, paint.paper],
    [paint.amber, paint.brick],
    [paint.teal, paint.paper],
    [paint.amber, paint.amber, paint.ink, paint.brick],
  ]
  // The post is painted before the board, which is centred on its top and hides the end. Board and
  // scribbled lines share one group, so they tilt together by up to 7 degrees while the post stays
  // upright.
  const sign = (x: number, y: number, size: number) =>
    rect(x - 3, y, 7, size * 1.5, s.tone(paint.wood)) +
    group(
      rect(
        -size * 0.7,
        -size * 0.5,
        size * 1.4,
        size,
        s.tone(s.pick([paint.white, paint.amber, paint.cream])),
      ) +
        stroke(
          `M${round(-size * 0.5)} ${round(-size * 0.2)}h${round(size)}M${round(-size * 0.5)} ${round(size * 0.1)}h${round(size * 0.7)}`,
          s.tone(s.pick([paint.brick, paint.ink])),
          size * 0.12,
        ),
      `translate(${round(x)} ${round(y)}) rotate(${round(s.between(-7, 7))})`,
    )
  // The skyline calls stop at 480 and start again at 1100, which leaves the hills in view down the
  // middle of the street.
  return [
    sky(s, 560, s.between(500, 1100), 250),
    hills(s, { y: 360, height: 170, color: paint.forest, distance: 0.55, rocky: true }),
    skyline(s, 620, 200, 400, { to: 480, distance: 0.25, bay: 20 }),
    skyline(s, 620, 200, 400, { from: 1100, distance: 0.25, bay: 20 }),
    ground(s, 600, paint.stone),
    ...[0, 1, 2, 3, 4].map((row) => {
      // Size runs from 22 to 66 and the baseline below from 575 to 799 over the five rows.
      const size = 22 + row * 11
      const y = 575 + row * 56
      // The count falls 5, 5, 4, 4, 3 from back to front, as the nearer signs are much larger.
      const above = Array.from({ length: 5 - Math.floor(row / 2) }, () => {
        const x = s.between(60, 1500)
        // The post is three row sizes long here and ends one size above the baseline, where the
        // crowd is painted over it.
        if (s.chance(0.5)) return sign(x, y - size * 4, size * 2)
        return (
          pole(s, x, y - size * 6, y + size, 5) + flag(s, x + 2, y - size * 5.9, size * 3.4, s.pick(colours))
        )
      })
      // Signs come before their own crowd so that heads hide the posts. Distance drops from 0.3 to
      // 0.02; a sixth row would push it below zero.
      return above.join('') + crowd(s, y, size, { distance: 0.3 - row * 0.07 })
    }),
    ...[300, 500, 700, 900, 1100, 1300].map((x, i) =>
      figure(s, x, 1010 + (i % 2) * 14, 430, {
        pose: i % 3 === 1 ? poses.raise : poses.walk,
        top: clothes[(i * 2 + s.variant) % clothes.length] as string,
        long: i % 2 === 0,
      }),
    ),
    path(
      'M250 800Q800 830 1360 796L1366 930Q800 966 244 934Z',
      s.blend(s.tone(paint.white), s.tone(paint.cream)),
    ),
    stroke(
      'M330 856Q560 874 760 872M330 898Q500 910 640 912M860 870Q1100 868 1270 850M760 914Q1000 918 1200 902',
      s.tone(paint.brick),
      16,
    ),
  ].join('')
}
