import { darker, lighter, paint } from './palette'
import type { Sketch } from './Sketch'
import { blob, circle, ellipse, group, path, round, stroke } from './shapes'

const placed = (content: string, x: number, y: number, size: number, left: boolean) =>
  group(
    content,
    `translate(${round(x)} ${round(y)}) scale(${(left ? -size : size).toFixed(3)} ${size.toFixed(3)})`,
  )

/** A humped cow of the plains, 200 long at size 1. */
export function cow(
  s: Sketch,
  x: number,
  y: number,
  size: number,
  options: { left?: boolean; grazing?: boolean; color?: string; distance?: number } = {},
): string {
  const { left = false, grazing = false, distance = 0 } = options
  const color = options.color ?? s.pick([paint.paper, paint.cream, paint.wood, paint.clay, paint.stone])
  const hide = s.tone(color, distance)
  const dark = s.tone(darker(color, 0.38), distance)
  const head = grazing
    ? blob(
        [56, -104, 80, -98, 98, -72, 112, -60, 124, -30, 122, -14, 108, -12, 94, -34, 82, -50, 58, -60],
        hide,
      ) +
      ellipse(115, -18, 9, 8, dark) +
      path('M92 -76l-24 6l14 12Z', dark) +
      stroke('M98 -76q16 -14 24 0M92 -80q8 -18 24 -12', s.tone(paint.cream, distance), 4)
    : blob(
        [50, -112, 84, -126, 104, -136, 122, -128, 146, -100, 140, -88, 120, -92, 104, -98, 92, -74, 66, -56],
        hide,
      ) +
      ellipse(139, -95, 9, 8, dark) +
      path('M106 -128l-20 -2l10 11Z', dark) +
      stroke('M106 -134q-4 -22 16 -30M112 -132q8 -14 26 -16', s.tone(paint.cream, distance), 5)
  return placed(
    stroke('M-72 -50l-4 50M52 -50l6 50', dark, 13) +
      blob(
        [-94, -92, -50, -104, 10, -100, 40, -134, 64, -114, 86, -74, 58, -44, 0, -38, -60, -42, -92, -56],
        s.blend(s.tone(lighter(color, 0.2), distance), dark),
      ) +
      stroke('M-86 -56l-2 56M68 -56l0 56', hide, 13) +
      head +
      stroke('M-94 -88q-14 20 -8 52', dark, 5),
    x,
    y,
    size,
    left,
  )
}

/** A saddled horse at a walk, 200 long at size 1; its saddle is 122 above the ground. */
export function horse(
  s: Sketch,
  x: number,
  y: number,
  size: number,
  options: { left?: boolean; color?: string; distance?: number } = {},
): string {
  const { left = false, color = paint.wood, distance = 0 } = options
  const hide = s.tone(color, distance)
  const dark = s.tone(darker(color, 0.45), distance)
  return placed(
    stroke('M-66 -66l10 34l-14 32M54 -64l-12 34l6 30', dark, 11) +
      stroke('M-92 -104q-26 30 -14 74', dark, 11) +
      blob(
        [-92, -112, -40, -114, 20, -112, 64, -126, 82, -92, 56, -62, 0, -58, -60, -60, -94, -80],
        s.blend(s.tone(lighter(color, 0.16), distance), dark),
      ) +
      stroke('M-80 -74l-6 38l6 36M66 -78l14 36l-4 42', hide, 12) +
      blob(
        [44, -118, 78, -166, 98, -186, 112, -178, 146, -144, 138, -132, 112, -144, 100, -132, 84, -84],
        hide,
      ) +
      stroke('M94 -184q-24 22 -42 62', dark, 13) +
      path('M-22 -116q22 10 46 0l4 26q-26 10 -52 0Z', s.tone(paint.wine, distance)),
    x,
    y,
    size,
    left,
  )
}

/** A gull or another far bird. */
export const bird = (x: number, y: number, span: number, color: string) =>
  stroke(
    `M${round(x - span)} ${round(y - span * 0.2)}q${round(span * 0.6)} ${round(-span * 0.5)} ${round(span)} ${round(span * 0.2)}q${round(span * 0.4)} ${round(-span * 0.7)} ${round(span)} ${round(-span * 0.2)}`,
    color,
    span * 0.16,
  )

/** A macaw on a branch, tail hanging; 260 tall at size 1. */
export function macaw(s: Sketch, x: number, y: number, size: number, left = false): string {
  return placed(
    blob([-14, 30, 10, 20, 8, 120, -6, 190, -22, 120], s.tone(paint.teal)) +
      blob([-26, -40, 0, -74, 26, -50, 30, 0, 8, 60, -18, 50, -34, 0], s.tone(paint.brick)) +
      blob([-30, -20, -8, -24, 0, 20, -8, 90, -26, 60], s.tone(paint.amber)) +
      blob([-30, 0, -12, 4, -8, 50, -18, 110, -32, 60], s.tone(paint.teal)) +
      circle(4, -66, 25, s.tone(paint.brick)) +
      blob([12, -78, 28, -74, 26, -56, 12, -56], s.tone(paint.paper)) +
      blob([24, -76, 44, -62, 38, -38, 26, -54], s.tone(paint.charcoal)) +
      circle(16, -69, 3.4, s.tone(paint.night)),
    x,
    y,
    size,
    left,
  )
}
