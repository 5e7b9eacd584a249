/*
 * Draws an indoor pool looking down its length, with spectators behind the far edge and three
 * swimmers in the water. Everything on the water is spread between a narrow far edge near y 330
 * and a wide near edge near y 1080, which gives the perspective. Local helpers produce the float
 * ropes and the swimmers, and the returned array fixes the paint order: hall, water, floor
 * stripes, ripples, ropes, swimmers, then the light beam over it all.
 */
import { beam, room } from '../../kit/indoors'
import { darker, lighter, paint } from '../../kit/palette'
import { crowd } from '../../kit/people'
import type { Sketch } from '../../kit/Sketch'
import { ellipse, moved, path, polygon, rect, round, stroke } from '../../kit/shapes'

export function swimmingPool(s: Sketch): string {
  const pool = (share: number) => lighter(paint.teal, share)
  // Lays 22 floats from x1 at the far edge towards x2 at the near edge. Colours alternate in
  // pairs, two brick and then two white.
  const rope = (x1: number, x2: number) =>
    Array.from({ length: 22 }, (_, i) => {
      // The power above 1 crowds floats together far away and spreads them nearby. At i = 11, t is
      // about 0.35, so the float sits near y 592 with a horizontal radius of about 9.
      const t = (i / 22) ** 1.5
      return ellipse(
        x1 + (x2 - x1) * t,
        330 + t * 740,
        4 + t * 15,
        3 + t * 9,
        s.tone(i % 4 < 2 ? paint.brick : paint.white),
      )
    }).join('')
  // Drawn around a local origin at the shoulders and then placed by moved, so one set of
  // coordinates serves all three sizes. The foam ellipse comes first to lie under the body, while
  // the splash strokes and specks come last to lie over it.
  const swimmer = (x: number, y: number, size: number, cap: string) =>
    moved(
      [
        ellipse(0, 60, 150, 110, s.tone(paint.white), 'opacity="0.3"'),
        path('M-64 30Q-60 -30 0 -34T64 30Q40 150 26 210H-26Q-40 150 -64 30Z', s.tone('#a87050')),
        path('M-48 60Q0 80 48 60L30 170H-30Z', s.tone(paint.ink)),
        stroke('M52 6Q130 -50 118 -176', s.tone('#a87050'), 32),
        stroke('M-52 10Q-120 60 -126 130', s.tone('#8a5a3f'), 28, 'opacity="0.7"'),
        ellipse(0, -52, 38, 46, s.tone(cap)),
        stroke('M-28 -76Q0 -92 28 -76', s.tone(paint.night), 8),
        stroke(
          'M-100 20Q-60 70 -84 120M92 30Q66 90 90 130M-30 216Q-70 250 -50 310M30 216Q74 250 52 316',
          s.tone(paint.white),
          12,
          'opacity="0.8"',
        ),
        s.stipple(
          70,
          (random) => [-140 + random() * 290, -170 + random() * 210],
          s.tone(paint.white),
          0.85,
          9,
        ),
      ].join(''),
      x,
      y,
      size,
    )
  // Stripes and ropes share the spacing of 150 far and 470 near. Ropes use half steps, so each
  // runs midway between two stripes; changing the spacing in one place only would pull them apart.
  return [
    room(s, paint.sand, paint.teal, 330),
    ...[0, 1, 2, 3, 4, 5].map((i) =>
      polygon(
        [60 + i * 260, -60, 270 + i * 260, -60, 270 + i * 260, 190, 60 + i * 260, 190],
        s.blend(s.light.sky[1], s.light.sky[3]),
      ),
    ),
    rect(-40, 250, 1680, 84, s.tone(paint.paper)),
    crowd(s, 214, 26, { distance: 0.1 }),
    rect(-40, 254, 1680, 80, s.tone(paint.ink)),
    ...Array.from({ length: 6 }, (_, i) => rect(110 + i * 260, 274, 70, 56, s.tone(paint.paper))),
    rect(
      -40,
      330,
      1680,
      750,
      s.gradient([
        [0, s.tone(pool(0.45))],
        [0.5, s.tone(pool(0.12))],
        [1, s.tone(darker(paint.teal, 0.3))],
      ]),
    ),
    ...[-2, -1, 0, 1, 2].map((lane) =>
      polygon(
        [
          800 + lane * 150 - 8,
          330,
          800 + lane * 150 + 8,
          330,
          800 + lane * 470 + 36,
          1080,
          800 + lane * 470 - 36,
          1080,
        ],
        s.tone(paint.ink),
        'opacity="0.4"',
      ),
    ),
    stroke(
      Array.from({ length: 80 }, () => {
        // The exponent gathers ripples towards the far edge, and the same depth also sets their
        // size. A draw of 0.5 becomes about 0.38, which gives a ripple near y 605 that is about 61
        // units wide.
        const depth = s.between(0, 1) ** 1.4
        return `M${round(s.between(-40, 1600))} ${round(340 + depth * 700)}q${round(14 + depth * 44)} ${round(-8 - depth * 10)} ${round(28 + depth * 88)} 0`
      }).join(''),
      s.tone(paint.white),
      4,
      'opacity="0.4"',
    ),
    ...[-2, -1, 0, 1].map((lane) => rope(800 + (lane + 0.5) * 150, 800 + (lane + 0.5) * 470)),
    swimmer(620, 480, 0.5, paint.ochre),
    swimmer(1030, 520, 0.58, paint.paper),
    swimmer(s.between(780, 820), 640, 1.06, s.pick([paint.brick, paint.amber])),
    beam(s, 300, -180, 900, 420, 320, 0.14),
  ].join('')
}
