/*
 * Shows a bronze sculpture on a plinth in a square, with hills, houses and trees behind it and
 * three people looking on. Two sculptures are built on each call, and the sketch's variant decides
 * which one is placed. Both stand with their foot at 690 around the same middle, so either fits
 * the plinth.
 */
import { castShadow } from '../../kit/indoors'
import { clouds, ground, hills, sky, tree } from '../../kit/land'
import { darker, lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { path, rect, stroke } from '../../kit/shapes'
import { townHouse } from '../../kit/town'

export function sculpture(s: Sketch): string {
  // Light teal to near-black ink, running mostly sideways and slightly down by default, so the
  // metal seems lit from the upper left.
  const bronze = (from: readonly [number, number, number, number] = [0, 0, 1, 0.4]) =>
    s.gradient(
      [
        [0, s.tone(lighter(paint.teal, 0.4))],
        [0.35, s.tone(darker(paint.teal, 0.3))],
        [1, s.tone(darker(paint.ink, 0.5))],
      ],
      from,
    )
  const x = 800
  // The path holds two closed outlines, and the even-odd rule turns the inner one into a hole
  // through which the background shows.
  const rings = [
    path(
      `M${x - 190} 690Q${x - 250} 420 ${x - 60} 240Q${x + 150} 60 ${x + 190} 250Q${x + 210} 400 ${x + 60} 470Q${x - 60} 530 ${x + 40} 690ZM${x - 20} 420Q${x - 100} 500 ${x - 90} 590Q${x - 40} 470 ${x + 60} 380Q${x + 120} 320 ${x + 100} 260Q${x + 70} 220 ${x + 10} 290Q${x - 30} 350 ${x - 20} 420Z`,
      bronze(),
      'fill-rule="evenodd"',
    ),
    stroke(
      `M${x - 186} 640Q${x - 220} 430 ${x - 50} 262Q${x + 80} 140 ${x + 150} 180`,
      s.tone(paint.white),
      7,
      'opacity="0.4"',
    ),
  ].join('')
  // The shade retraces the right edge of the body backwards, from the foot to the wing tip at x +
  // 330, 120. Change a point on that edge in both paths, or the shadow will no longer meet the
  // outline.
  const bird = [
    path(
      `M${x - 60} 690Q${x - 120} 520 ${x - 20} 400Q${x - 150} 380 ${x - 330} 210Q${x - 150} 290 ${x - 10} 270Q${x + 60} 110 ${x + 110} 100Q${x + 90} 180 ${x + 70} 270Q${x + 220} 250 ${x + 330} 120Q${x + 260} 360 ${x + 90} 420Q${x + 150} 540 ${x + 70} 690Z`,
      bronze(),
    ),
    path(
      `M${x + 30} 300Q${x + 90} 420 ${x + 10} 690H${x + 70}Q${x + 150} 540 ${x + 90} 420Q${x + 260} 360 ${x + 330} 120Q${x + 200} 300 ${x + 30} 300Z`,
      paint.night,
      'opacity="0.28"',
    ),
    stroke(
      `M${x - 290} 236Q${x - 150} 340 ${x - 6} 350Q${x - 90} 480 ${x - 56} 640`,
      s.tone(paint.white),
      8,
      'opacity="0.35"',
    ),
  ].join('')
  // Painted back to front. The sculpture comes after the plinth because its foot at 690 lies on
  // the cap, which spans 676 to 702. The people stand at 880 and 890, below the plinth's foot, and
  // so appear in front of it.
  return [
    sky(s, 620, s.between(300, 620), 300),
    clouds(s, 90, 300, 2),
    hills(s, { y: 430, height: 160, color: paint.forest, distance: 0.52, rocky: true }),
    ...[-60, 220, 1080, 1360].map((at) => townHouse(s, at, 680, 280, s.between(230, 290), { distance: 0.3 })),
    tree(s, 560, 690, 250, paint.leaf, 0.2),
    tree(s, 1040, 690, 270, paint.leaf, 0.2),
    ground(s, 675, paint.stone),
    castShadow(x, 850, 460, 360, 50),
    rect(
      x - 230,
      690,
      460,
      160,
      s.gradient(
        [
          [0, s.tone(lighter(paint.cream, 0.4))],
          [0.6, s.tone(paint.cream)],
          [1, s.tone(darker(paint.stone, 0.4))],
        ],
        [0, 0, 1, 0],
      ),
    ),
    rect(x - 256, 676, 512, 26, s.tone(lighter(paint.cream, 0.5))),
    rect(x - 260, 842, 520, 24, s.tone(paint.stone)),
    rect(x - 70, 744, 140, 50, s.tone(paint.ochre)),
    s.variant % 2 ? bird : rings,
    figure(s, 470, 880, 290, { top: paint.brick, long: true, pose: { ...poses.stand, nod: -14 } }),
    figure(s, 380, 880, 180, { top: paint.ochre, pose: poses.raise }),
    figure(s, 1180, 890, 300, { left: true, top: paint.paper, pose: poses.wait }),
  ].join('')
}
