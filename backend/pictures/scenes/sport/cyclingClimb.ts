/*
 * Paints a mountain stage: hills from far to near, a row of fans, the road over their lower edge,
 * and three racers on top. Racers are drawn around the origin and then turned and moved by a
 * group, so each one tilts about the spot where it meets the road. They ride to the right, uphill,
 * and come in order from the farthest to the nearest.
 */
import { hills, shade, sky, tree } from '../../kit/land'
import { darker, lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { group, path, round, stroke } from '../../kit/shapes'

/**
 * The point x, y lies on the ground between the wheels, and all measures are shares of size, so a
 * racer scales as a whole. The distance goes into the tones of bicycle and rider but not into the
 * shadow.
 */
function racer(s: Sketch, x: number, y: number, size: number, top: string, distance = 0): string {
  // The radius equals the height of the centre, 0.21 of size, so the wheel touches the ground at
  // y. At size 400 that is 84.
  const wheel = (at: number) =>
    `<circle cx="${round(x + at * size)}" cy="${round(y - size * 0.21)}" r="${round(size * 0.21)}" fill="none" stroke="${s.tone(paint.night, distance)}" stroke-width="${round(size * 0.028)}"/>` +
    stroke(
      `M${round(x + at * size)} ${round(y - size * 0.4)}v${round(size * 0.38)}M${round(x + at * size - size * 0.19)} ${round(y - size * 0.21)}h${round(size * 0.38)}`,
      s.tone(paint.stone, distance),
      1.5,
      'opacity="0.6"',
    )
  // The frame's joints are named once because several strokes meet in them. The hub must match the
  // rear wheel at -0.3, just as the fork ends at the front wheel's 0.33.
  const [hub, crank, seat, bar] = [
    `${round(x - 0.3 * size)} ${round(y - 0.21 * size)}`,
    `${round(x - 0.02 * size)} ${round(y - 0.19 * size)}`,
    `${round(x - 0.12 * size)} ${round(y - 0.52 * size)}`,
    `${round(x + 0.24 * size)} ${round(y - 0.52 * size)}`,
  ]
  return [
    shade(x, y, size * 1.1, size * 0.08),
    wheel(-0.3),
    wheel(0.33),
    stroke(
      `M${hub}L${seat}L${bar}L${crank}ZM${crank}L${seat}M${bar}L${round(x + 0.33 * size)} ${round(y - 0.21 * size)}`,
      s.tone(paint.brick, distance),
      size * 0.026,
    ),
    stroke(
      `M${bar}l${round(size * 0.09)} ${round(-size * 0.02)}q${round(size * 0.04)} ${round(size * 0.08)} ${round(-size * 0.02)} ${round(size * 0.09)}`,
      s.tone(paint.charcoal, distance),
      size * 0.022,
    ),
    figure(s, x - size * 0.14, y - size * 0.58, size * 1.02, {
      seated: true,
      top,
      bottom: paint.ink,
      hat: 'cap',
      distance,
      pose: {
        lean: 56,
        legs: [74, -2, 30, -26],
        arms: [18, 40, 24, 44],
        nod: -30,
      },
    }),
  ].join('')
}

export function cyclingClimb(s: Sketch): string {
  // The white edge line below repeats the upper curve of this outline, so change both together.
  const road = 'M-40 850Q500 800 900 730T1640 560V1080H-40Z'
  // Fans stand just above the road's edge and climb with it. After the eighth they rise 10 more
  // per step, as the road gets steeper there: 659 for the eighth, 628 for the ninth.
  const fans = Array.from({ length: 13 }, (_, i) =>
    figure(s, 40 + i * 128, 806 - i * 21 - (i > 7 ? (i - 7) * 10 : 0), s.between(170, 200), {
      pose: s.pick([poses.raise, poses.cheer, poses.cheer]),
      distance: 0.14,
      left: s.chance(0.5),
    }),
  )
  // Each set needs three colours: the first goes to the large racer in the middle, the second to
  // the one at the left, the third to the small one far ahead.
  const jerseys = s.pick([
    [paint.amber, paint.paper, paint.brick],
    [paint.brick, paint.amber, paint.teal],
    [paint.paper, paint.amber, paint.ochre],
  ])
  return [
    sky(s, 560, s.between(300, 760), 250),
    hills(s, { y: 300, height: 230, color: paint.slate, distance: 0.62, rocky: true }),
    hills(s, { y: 430, height: 180, color: paint.forest, distance: 0.42, rocky: true }),
    stroke('M1640 330Q1300 380 1380 430T1100 520T1330 590', s.tone(paint.paper, 0.34), 11),
    hills(s, { y: 610, height: 110, color: paint.leaf, distance: 0.16 }),
    tree(s, 130, 760, 330, paint.forest, 0.08),
    tree(s, 1500, 590, 280, paint.leaf, 0.1),
    ...fans,
    path(road, s.blend(s.tone(lighter(paint.slate, 0.1)), s.tone(darker(paint.slate, 0.4)))),
    stroke('M-40 850Q500 800 900 730T1640 560', s.tone(paint.white), 8),
    stroke(
      'M-40 1000Q560 950 1000 860T1640 700',
      s.tone(paint.white),
      7,
      'stroke-dasharray="70 46" opacity="0.7"',
    ),
    group(racer(s, 0, 0, 300, jerseys[2] as string, 0.05), 'translate(1180 742) rotate(-13)'),
    group(
      racer(s, 0, 0, 420, jerseys[0] as string),
      `translate(${round(s.between(760, 820))} 870) rotate(-9)`,
    ),
    group(racer(s, 0, 0, 400, jerseys[1] as string), 'translate(330 915) rotate(-6)'),
  ].join('')
}
