/*
 * Shows two walkers below a snow-covered peak, with the mountain built from three overlapping
 * outlines. Rock, snow and shadow are measured from the same summit position, so the peak shifts
 * sideways as a whole. Dots clipped to the rock add texture, and clouds, hills and water then
 * cover its foot.
 */
import { clouds, hills, sky, water } from '../../kit/land'
import { paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { outline, type Point, polygon } from '../../kit/shapes'
import { frailejon } from './frailejon'

export function snowPeak(s: Sketch): string {
  // Also picks the side for the sky and water below: 850 gives them 380 and 760 gives 1240, so
  // their position stays more than 400 units from the summit.
  const x = s.between(720, 880)
  const top = 120
  const rock: Point[] = [
    [x - 700, 660],
    [x - 520, 520],
    [x - 400, 470],
    [x - 250, 300],
    [x - 150, 250],
    [x, top],
    [x + 90, 190],
    [x + 190, 230],
    [x + 330, 390],
    [x + 470, 450],
    [x + 720, 660],
  ]
  // The first six points repeat the right ridge of the rock, and the last four zigzag back up
  // inside it. A change to that ridge must be made here too, or the shadow will stick out or fall
  // short.
  const shadow: Point[] = [
    [x, top],
    [x + 90, 190],
    [x + 190, 230],
    [x + 330, 390],
    [x + 470, 450],
    [x + 720, 660],
    [x + 90, 660],
    [x + 150, 520],
    [x + 40, 420],
    [x + 70, 300],
  ]
  // Follows the rock's ridge across the summit, then returns along a jagged lower edge. Its ridge
  // points from x - 250 to x + 190 are copies of those in rock and must stay equal.
  const snow: Point[] = [
    [x - 290, 345],
    [x - 250, 300],
    [x - 150, 250],
    [x, top],
    [x + 90, 190],
    [x + 190, 230],
    [x + 300, 350],
    [x + 236, 330],
    [x + 205, 392],
    [x + 130, 322],
    [x + 92, 430],
    [x + 30, 330],
    [x - 40, 452],
    [x - 90, 338],
    [x - 150, 412],
    [x - 200, 322],
  ]
  // The translucent shadow follows the snow so that it darkens snow and rock alike. Dots are
  // scattered over a plain box, which is wider than the rock near its top, hence the clip to the
  // rock's outline.
  return [
    sky(s, 640, x > 800 ? 380 : 1240, 330),
    hills(s, { y: 460, height: 190, color: paint.slate, distance: 0.6, rocky: true }),
    polygon(rock, s.blend(s.tone(paint.slate, 0.15), s.tone(paint.slate, 0.45))),
    polygon(snow, s.tone(paint.white, 0.03)),
    polygon(shadow, paint.ink, 'opacity="0.36"'),
    s.clip(
      outline(rock),
      s.stipple(
        420,
        (random) => [x - 650 + random() * 1300, 400 + random() * 260],
        s.tone(paint.ink, 0.2),
        0.3,
        4,
      ),
    ),
    clouds(s, 420, 520, 4),
    hills(s, { y: 620, height: 90, color: paint.moss, distance: 0.26 }),
    water(s, 690, x > 800 ? 380 : 1240, 820),
    hills(s, { y: 810, height: 50, color: paint.leaf }),
    figure(s, 740, 850, 190, { pose: poses.walk, top: paint.brick, bag: true, hat: 'cap' }),
    figure(s, 850, 846, 180, { pose: poses.walk, top: paint.ochre, bag: true }),
    frailejon(s, 330, 910, 260),
    frailejon(s, 1260, 915, 290),
    frailejon(s, 1420, 900, 210),
  ].join('')
}
