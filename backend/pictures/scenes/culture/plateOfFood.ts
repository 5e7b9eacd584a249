/*
 * Lays a table seen from above: a checked cloth, a round plate with beans, rice, avocado, plantain
 * and egg, two round breads beside it, a dark drink and cutlery. Each food is first built as a
 * string of SVG, then the returned array puts the strings in painting order, where a later one
 * covers an earlier one. The sketch supplies the random draws, tones and gradients, so two
 * sketches give different plates from the same code.
 */
import { darker, lighter, paint } from '../../kit/palette'
import type { Sketch } from '../../kit/Sketch'
import { blob, circle, ellipse, moved, path, rect, round, stroke } from '../../kit/shapes'

export function plateOfFood(s: Sketch): string {
  const cloth = s.pick([paint.teal, paint.brick, paint.ink])
  // Centre of the plate. The food on it is placed by offsets from here, but the breads, drink and
  // cutlery have fixed coordinates: the plate spans 465 to 1135 across, and a shift of x alone
  // would push it towards the knife or fork.
  const [x, y] = [800, 460]
  // Strips of 70 every 150, both ways. They are translucent, so a crossing looks denser than one
  // strip: 0.45 + 0.55 * 0.45 is about 0.7, which gives the woven look.
  const checks = Array.from(
    { length: 12 },
    (_, i) =>
      rect(-40 + i * 150, -180, 70, 1260, s.tone(lighter(cloth, 0.18)), 'opacity="0.45"') +
      rect(-40, -180 + i * 150, 1680, 70, s.tone(lighter(cloth, 0.18)), 'opacity="0.45"'),
  ).join('')
  // The spots stay inside the disc: with r = 100 the farthest corner of their box lies 60 left and
  // 60 down, about 85 from the centre.
  const arepa = (ax: number, ay: number, r: number) =>
    circle(ax + 5, ay + 8, r, paint.night, 'opacity="0.25"') +
    circle(ax, ay, r, s.blend(s.tone(lighter(paint.amber, 0.4)), s.tone(paint.ochre))) +
    s.stipple(
      20,
      (random) => [ax - r * 0.6 + random() * r * 1.1, ay - r * 0.6 + random() * r * 1.2],
      s.tone(paint.wood),
      0.7,
      8,
    )
  const beans = Array.from({ length: 46 }, () => {
    // The square root spreads the beans evenly over the area. A draw of 0.25 gives a reach of 46,
    // half the radius, and that inner circle holds a quarter of the area; without the root they
    // would crowd the middle.
    const [angle, reach] = [s.between(0, 6.3), Math.sqrt(s.between(0, 1)) * 92]
    const [bx, by] = [x - 118 + Math.cos(angle) * reach, y + 62 + Math.sin(angle) * reach * 0.9]
    // The turn names the bean's own centre, since a plain SVG rotate would swing it around the
    // origin of the picture. With 15 as the longer half-axis, the beans stay within the 112 by 100
    // dark bed drawn under them.
    return ellipse(
      bx,
      by,
      15,
      9,
      s.tone(s.pick([paint.wine, paint.brick, darker(paint.wine, 0.2)])),
      `transform="rotate(${s.whole(0, 180)} ${round(bx)} ${round(by)})"`,
    )
  })
  const rice =
    blob(
      [x - 150, y - 150, x - 40, y - 190, x + 40, y - 120, x + 10, y - 30, x - 100, y - 20, x - 176, y - 70],
      s.tone(paint.white),
    ) +
    s.stipple(
      240,
      (random) => {
        const [a, r] = [random() * 6.3, Math.sqrt(random()) * 86]
        return [x - 78 + Math.cos(a) * r, y - 104 + Math.sin(a) * r * 0.84]
      },
      s.tone(paint.sand),
      0.8,
      6,
    )
  const avocado = [0, 1, 2]
    .map((i) =>
      moved(
        path('M0 -70Q52 0 0 76Q-22 0 0 -70Z', s.tone(paint.leaf)) +
          path('M-2 -58Q36 0 -2 62Q-16 0 -2 -58Z', s.tone(lighter(paint.moss, 0.45))),
        x + 96 + i * 34,
        y - 110 + i * 16,
        1,
        20 + i * 9,
      ),
    )
    .join('')
  // Each slice sits 40 higher than the one before and is 50 tall, so it overlaps that one and
  // drops its shadow on it.
  const plantain = [0, 1, 2]
    .map((i) =>
      moved(
        ellipse(4, 7, 66, 25, paint.night, 'opacity="0.22"') +
          ellipse(0, 0, 66, 25, s.blend(s.tone(paint.amber), s.tone(darker(paint.ochre, 0.2)))) +
          stroke('M-36 0Q0 10 36 -2', s.tone(paint.wood), 5, 'opacity="0.6"'),
        x + 100 + i * 14,
        y + 130 - i * 40,
        1,
        -16 - i * 6,
      ),
    )
    .join('')
  const egg =
    blob(
      [x - 30, y - 10, x + 30, y - 36, x + 84, y - 6, x + 76, y + 50, x + 20, y + 72, x - 36, y + 44],
      s.tone(paint.white),
    ) +
    circle(x + 24, y + 16, 27, s.tone(paint.amber)) +
    circle(x + 16, y + 8, 7, s.tone(paint.white), 'opacity="0.8"')
  // The checks and the food on the plate are finished strings by now, so this call can affect just
  // what is asked of the sketch afterwards: cloth, glow, plate, breads, drink and cutlery.
  s.goIndoors()
  return [
    rect(
      -40,
      -180,
      1680,
      1260,
      s.blend(s.tone(lighter(cloth, 0.06)), s.tone(darker(cloth, 0.3)), [0, 0, 1, 1]),
    ),
    checks,
    s.glow(520, 140, 900, s.light.glow, 0.3),
    ellipse(x + 40, y + 50, 350, 340, paint.night, 'opacity="0.3"'),
    circle(x, y, 335, s.blend(s.tone(paint.white), s.tone(darker(paint.cream, 0.12)), [0, 0, 1, 1])),
    `<circle cx="${x}" cy="${y}" r="312" fill="none" stroke="${s.tone(paint.ink)}" stroke-width="7"/>`,
    circle(x, y, 250, s.tone(darker(paint.cream, 0.06))),
    circle(x, y, 242, s.tone(lighter(paint.cream, 0.45))),
    ellipse(x - 118, y + 62, 112, 100, s.tone(darker(paint.wine, 0.25))),
    ...beans,
    rice,
    avocado,
    plantain,
    egg,
    arepa(1270, 230, 100),
    arepa(1370, 330, 100),
    circle(304, 254, 106, paint.night, 'opacity="0.28"'),
    circle(290, 240, 104, s.tone(paint.paper)),
    circle(290, 240, 86, s.tone(darker(paint.bark, 0.3))),
    ellipse(268, 214, 34, 16, s.tone(paint.wood), 'opacity="0.7"'),
    stroke('M330 430V800M304 430v90q0 30 26 30t26 -30v-90', s.tone(paint.stone), 13),
    stroke('M1250 520V800', s.tone(paint.stone), 15),
    path('M1243 430q44 50 32 200h-32Z', s.tone(lighter(paint.stone, 0.3))),
    ellipse(1400, 690, 80, 74, s.tone(paint.leaf)),
    ellipse(1400, 690, 66, 60, s.tone(lighter(paint.moss, 0.4))),
    stroke(
      'M1400 690L1400 634M1400 690L1454 668M1400 690L1440 734M1400 690L1360 734M1400 690L1346 668',
      s.tone(paint.moss),
      5,
    ),
  ].join('')
}
