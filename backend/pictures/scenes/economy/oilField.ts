/*
 * Draws a sandy field with three pumping rigs and returns it as one string of SVG markup. A local
 * helper builds a rig around its own origin, then scales and places it, so one design serves two
 * small distant rigs and a large near one. Strings are joined in list order and later shapes paint
 * over earlier ones, so the list runs from sky to foreground.
 */
import { grass, ground, hills, sky, tree } from '../../kit/land'
import { darker, lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { circle, ellipse, group, moved, path, polygon, rect, round, stroke } from '../../kit/shapes'

export function oilField(s: Sketch): string {
  const pump = (x: number, base: number, size: number, color: string, distance: number) => {
    const tone = (shade: string) => s.tone(shade, distance)
    // One tilt drives the beam and both rods, so they stay in step. A positive angle lowers the
    // right end: at 9 degrees the crank rod's top sits near y = -250 + 28 = -222, while the left
    // rod's top rises to about -210 - 32 = -242.
    const tilt = s.between(-13, 9)
    return moved(
      rect(-190, -16, 420, 16, tone(paint.stone)) +
        stroke('M0 -250L-70 -16M0 -250L60 -16M-44 -110H34', tone(darker(color, 0.3)), 16) +
        rect(120, -80, 90, 66, tone(darker(color, 0.4))) +
        circle(138, -70, 44, tone(darker(color, 0.15))) +
        circle(138, -70, 12, tone(paint.night)) +
        stroke(
          `M150 -76L${round(186)} ${round(-250 + Math.sin((tilt * Math.PI) / 180) * 180)}`,
          tone(paint.charcoal),
          9,
        ) +
        group(
          polygon(
            [-200, -14, 200, -18, 200, 14, -200, 12],
            s.blend(tone(lighter(color, 0.25)), tone(darker(color, 0.2))),
          ) + path('M-196 -52Q-276 -20 -244 66L-214 58Q-214 10 -178 12Z', tone(color)),
          `translate(0 -256) rotate(${round(tilt)})`,
        ) +
        stroke(`M-242 ${round(-210 - tilt * 3.6)}V-10`, tone(paint.charcoal), 5) +
        rect(-262, -50, 40, 50, tone(paint.wine)),
      x,
      base,
      size,
    )
  }
  // Shared by the near rig and the worker: the base plate ends at x + 230 * 1.5 = x + 345, so a
  // figure at x + 430 stays beside it.
  const x = s.between(740, 840)
  return [
    sky(s, 640, s.between(900, 1250), 420),
    hills(s, { y: 560, height: 90, color: paint.moss, distance: 0.45 }),
    ...[0, 1, 2].map(
      (i) =>
        rect(
          180 + i * 130,
          520,
          112,
          110,
          s.blend(s.tone(paint.white, 0.25), s.tone(paint.stone, 0.3), [0, 0, 1, 0]),
        ) + ellipse(236 + i * 130, 520, 56, 13, s.tone(paint.paper, 0.2)),
    ),
    rect(1330, 300, 12, 330, s.tone(paint.slate, 0.2)),
    s.glow(1336, 260, 150, '#ff9f45', 0.9),
    path('M1336 306Q1290 250 1336 190Q1340 240 1372 252Q1376 290 1336 306Z', '#f7b04e'),
    ground(s, 625, paint.sand),
    pump(1180, 690, 0.5, paint.teal, 0.25),
    pump(420, 700, 0.46, paint.ochre, 0.28),
    stroke('M-40 770H1640M-40 790H1640', s.tone(paint.slate), 11),
    pump(x, 860, 1.5, paint.brick, 0),
    figure(s, x + 430, 880, 250, { pose: poses.lecture, left: true, top: paint.ochre, hat: 'helmet' }),
    tree(s, 90, 860, 260, paint.moss),
    grass(s, 240, 920, 70, paint.moss),
    grass(s, 1450, 920, 80, paint.ochre),
  ].join('')
}
