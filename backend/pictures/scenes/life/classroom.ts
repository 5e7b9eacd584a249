/*
 * Draws a classroom with a teacher at a chalkboard and two rows of seated pupils, as SVG markup. A
 * local helper combines pupil, desk, chair and paper into one unit. The teacher is painted first,
 * then the smaller back row, then the larger front row, so nearer units overlap what is behind
 * them.
 */
import { room, windowView } from '../../kit/indoors'
import { tree } from '../../kit/land'
import { lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { polygon, rect, round, stroke } from '../../kit/shapes'

export function classroom(s: Sketch): string {
  const chalk = s.tone(paint.white)
  // Offsets are multiples of size around (x, y), so a unit scales as a whole. Desk legs (-0.32 +
  // 1.3), chair back (-0.5 + 1.48) and chair leg (0.14 + 0.84) all end at y + 0.98 * size; for y =
  // 690 and size 130 that is 817.4. Change one length and the feet no longer line up.
  const desk = (x: number, y: number, size: number, color: string) =>
    figure(s, x, y, size * 2, {
      seated: true,
      top: color,
      long: s.chance(0.5),
      pose: { ...poses.sit, nod: s.between(-6, 14) },
    }) +
    polygon(
      [
        x + size * 0.1,
        y - size * 0.42,
        x + size * 0.9,
        y - size * 0.42,
        x + size * 0.98,
        y - size * 0.32,
        x + size * 0.06,
        y - size * 0.32,
      ],
      s.tone(lighter(paint.wood, 0.3)),
    ) +
    stroke(
      `M${round(x + size * 0.16)} ${round(y - size * 0.32)}v${round(size * 1.3)}M${round(x + size * 0.88)} ${round(y - size * 0.32)}v${round(size * 1.3)}M${round(x - size * 0.36)} ${round(y + size * 0.14)}h${round(size * 0.5)}v${round(size * 0.84)}M${round(x - size * 0.36)} ${round(y - size * 0.5)}v${round(size * 1.48)}`,
      s.tone(paint.charcoal),
      size * 0.05,
    ) +
    rect(x + size * 0.36, y - size * 0.46, size * 0.3, size * 0.05, s.tone(paint.white))
  // An odd variant chalks a triangle on the board, an even one a circle. The circle needs two half
  // arcs, because an SVG arc whose start and end coincide draws nothing.
  return [
    room(s, paint.sand, paint.wood, 600),
    rect(420, 70, 800, 380, s.tone(paint.wood)),
    rect(438, 88, 764, 344, s.blend(s.tone(lighter(paint.forest, 0.06)), s.tone(paint.forest))),
    s.variant % 2
      ? stroke(
          'M560 350L680 160L800 350ZM680 160V350M900 180h190M900 230h140M900 280h210',
          chalk,
          5,
          'opacity="0.85"',
        )
      : stroke(
          'M640 260m-90 0a90 90 0 1 0 180 0a90 90 0 1 0 -180 0M550 260h180M640 170q-60 90 0 180M640 170q60 90 0 180M860 180h210M860 230h160M860 280h230',
          chalk,
          5,
          'opacity="0.85"',
        ),
    windowView(s, 40, 70, 300, 320, tree(s, 190, 410, 280, paint.leaf, 0.2)),
    windowView(s, 1300, 70, 300, 320, tree(s, 1400, 410, 300, paint.leaf, 0.2)),
    figure(s, s.between(800, 860), 680, 430, {
      pose: { ...poses.raise, nod: -4 },
      left: true,
      top: paint.brick,
      long: true,
    }),
    ...[330, 640, 960, 1260].map((x) =>
      desk(x, 690, 130, s.pick([paint.teal, paint.ochre, paint.white, paint.moss])),
    ),
    ...[180, 560, 960, 1350].map((x) =>
      desk(x, 850, 190, s.pick([paint.ink, paint.white, paint.brick, paint.teal])),
    ),
  ].join('')
}
