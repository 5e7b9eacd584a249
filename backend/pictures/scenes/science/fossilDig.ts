/*
 * Draws an excavation with a long skeleton lying in an open pit, and returns it as one SVG string.
 * The bones are computed first, as a string of ribs and a list of vertebrae, and then placed
 * between the pit floor and the people. Skull, limbs, shadow and the kneeling digger are offset
 * from the same position as the bones, so the find moves as one piece while the pit stays where it
 * is.
 */
import { grass, ground, hills, shade, sky, tree } from '../../kit/land'
import { darker, lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { blob, circle, ellipse, moved, path, polygon, round, stroke } from '../../kit/shapes'

export function fossilDig(s: Sketch): string {
  const bone = s.tone(lighter(paint.cream, 0.35))
  const dark = s.tone(darker(paint.wood, 0.2))
  // At either end of this range the skeleton stays within the pit: it reaches from about 260 to
  // 1219, and the side walls are further out at that depth.
  const x = s.between(760, 820)
  // Dividing by 21 for 22 vertebrae makes the fraction reach exactly 1 at the last one. They run
  // from x - 330 to x + 390, rise in an arch near the middle and shrink from 21 to 9 in half width
  // towards the tail.
  const spine = Array.from({ length: 22 }, (_, i) => {
    const at = i / 21
    return ellipse(
      x - 330 + at * 720,
      690 - Math.sin(at * 3.4) * 70 + at * 20,
      21 - at * 12,
      17 - at * 9,
      bone,
    )
  })
  // The sine makes the middle ribs longest: the first drops 110, the fifth about 160, the ninth
  // about 113. They are joined into one path and drawn with a single stroke.
  const ribs = Array.from(
    { length: 9 },
    (_, i) =>
      `M${round(x - 200 + i * 38)} ${round(640 - Math.sin(0.6 + i * 0.2) * 14)}q${-16 - i} ${round(70 + Math.sin(i / 2.6) * 46)} 26 ${round(110 + Math.sin(i / 2.6) * 50)}`,
  ).join('')
  // Ribs go down before the spine and the skull after it, so the vertebrae lie over the ribs and
  // the skull covers the neck end. The soil lines widen by 44 on each side per step to follow the
  // slanting walls, and the white cord traces the back and side edges of the pit.
  return [
    sky(s, 420, s.between(300, 1300), 230),
    hills(s, { y: 330, height: 150, color: paint.clay, distance: 0.5, rocky: true }),
    hills(s, { y: 420, height: 70, color: paint.ochre, distance: 0.3 }),
    tree(s, 200, 470, 170, paint.moss, 0.2),
    polygon([1060, 330, 1200, 270, 1370, 330], s.tone(paint.paper, 0.1)),
    stroke('M1072 330V450M1358 330V450M1200 272V450', s.tone(paint.bark, 0.1), 6),
    ground(s, 450, paint.sand),
    path(
      'M250 540L1350 530L1560 1080H60Z',
      s.gradient([
        [0, s.tone(darker(paint.wood, 0.25))],
        [0.2, s.tone(paint.wood)],
        [1, s.tone(lighter(paint.clay, 0.05))],
      ]),
    ),
    ...[0, 1, 2, 3].map((i) =>
      stroke(
        `M${236 - i * 44} ${580 + i * 105}Q800 ${600 + i * 112} ${1368 + i * 44} ${572 + i * 108}`,
        s.tone(darker(paint.wood, 0.3)),
        4,
        'opacity="0.35"',
      ),
    ),
    ellipse(x + 20, 720, 470, 140, dark, 'opacity="0.35"'),
    stroke(ribs, bone, 13),
    ...spine,
    blob(
      [x - 480, 700, x - 440, 640, x - 370, 632, x - 320, 672, x - 350, 722, x - 440, 742, x - 500, 736],
      bone,
    ),
    circle(x - 396, 676, 16, dark),
    circle(x - 452, 690, 6, dark),
    stroke(
      `M${round(x - 494)} 722L${round(x - 370)} 712${[0, 1, 2, 3, 4, 5].map((i) => `M${round(x - 480 + i * 20)} 720l4 14`).join('')}`,
      dark,
      4,
    ),
    stroke(`M${round(x - 130)} 740q-50 70 -20 130l-30 24M${round(x + 120)} 720q60 60 30 130l34 20`, bone, 18),
    stroke('M250 540L60 1080M1350 530L1560 1080M250 540L1350 530', s.tone(paint.white), 4),
    figure(s, x + 390, 840, 470, {
      left: true,
      pose: {
        lean: 58,
        legs: [88, -78, 40, -84],
        arms: [22, 40, 34, 46],
        nod: -12,
      },
      top: paint.teal,
      bottom: paint.ink,
      hat: 'straw',
    }),
    figure(s, 420, 560, 240, { pose: poses.lecture, top: paint.ochre, hat: 'straw', distance: 0.06 }),
    figure(s, 530, 558, 235, { pose: poses.wait, left: true, top: paint.brick, distance: 0.06 }),
    moved(polygon([-40, -60, 40, -60, 32, 0, -32, 0], s.tone(paint.brick)), 1250, 900, 1.3),
    grass(s, 110, 930, 60, paint.moss),
    shade(1250, 904, 100),
  ].join('')
}
