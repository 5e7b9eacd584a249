/*
 * Builds two boats as SVG markup, one with a crew and one under sail. `canoe` gets its people from
 * `figure` and layers them between a shadow on the water and the hull, so the order of the joined
 * strings decides what hides what. `sail` is three flat shapes. Both pass `distance` to `s.tone`
 * for their wood and cloth.
 */
import { darker, lighter, paint } from './palette'
import { figure } from './people'
import { poses } from './poses'
import type { Sketch } from './Sketch'
import { path, round, stroke } from './shapes'

/** A long wooden canoe with people in it; (x, y) is the middle of its waterline. */
export function canoe(
  s: Sketch,
  x: number,
  y: number,
  length: number,
  options: { people?: number; color?: string; distance?: number } = {},
): string {
  const { people = 2, color = paint.brick, distance = 0 } = options
  const half = length / 2
  const rise = length * 0.075
  // The outline begins with the upper edge, which the amber rim below traces again with the same
  // numbers, so the two must change together.
  const hull = `M${round(x - half)} ${round(y - rise * 1.5)}Q${round(x - half * 0.5)} ${round(y - rise * 0.7)} ${round(x)} ${round(y - rise * 0.7)}T${round(x + half)} ${round(y - rise * 1.7)}Q${round(x + half * 0.8)} ${round(y + rise * 0.3)} ${round(x + half * 0.5)} ${round(y + rise * 0.4)}H${round(x - half * 0.6)}Q${round(x - half * 0.85)} ${round(y + rise * 0.2)} ${round(x - half)} ${round(y - rise * 1.5)}Z`
  const seated = Array.from({ length: people }, (_, i) => {
    // Everyone sits in the middle of an equal share of the hull. With `length` 200, `x` 0 and two
    // people the seats fall at -26.25 and 31.25; with no people the callback never runs, so
    // nothing is divided by zero.
    const place = x - half * 0.55 + (half * 1.15 * (i + 0.5)) / people
    return figure(s, place, y - rise * 0.5, length * 0.34, {
      seated: true,
      pose: i ? poses.row : poses.paddle,
      distance,
      ...(i === 0 ? { hat: 'straw' as const } : {}),
    })
  }).join('')
  const paddle = stroke(
    `M${round(x - half * 0.36)} ${round(y - length * 0.13)}l${round(length * 0.09)} ${round(length * 0.18)}`,
    s.tone(paint.cream, distance),
    length * 0.012,
  )
  // People come before the hull so that its side covers whatever hangs below the rim, while the
  // paddle comes last and crosses it.
  return (
    path(
      `M${round(x - half * 0.8)} ${round(y + rise * 0.3)}h${round(half * 1.5)}l${round(half * 0.2)} ${round(rise * 1.4)}h${round(-half * 1.9)}Z`,
      paint.night,
      'opacity="0.28"',
    ) +
    seated +
    path(hull, s.blend(s.tone(lighter(color, 0.16), distance), s.tone(darker(color, 0.45), distance))) +
    stroke(
      `M${round(x - half)} ${round(y - rise * 1.5)}Q${round(x - half * 0.5)} ${round(y - rise * 0.7)} ${round(x)} ${round(y - rise * 0.7)}T${round(x + half)} ${round(y - rise * 1.7)}`,
      s.tone(paint.amber, distance),
      rise * 0.22,
    ) +
    paddle
  )
}

/** A small boat under sail. */
export const sail = (s: Sketch, x: number, y: number, size: number, distance = 0.2) =>
  path(
    `M${round(x)} ${round(y - size)}Q${round(x + size * 0.5)} ${round(y - size * 0.5)} ${round(x + size * 0.44)} ${round(y - size * 0.14)}H${round(x)}Z`,
    s.tone(paint.white, distance),
  ) +
  path(
    `M${round(x - size * 0.05)} ${round(y - size * 0.86)}V${round(y - size * 0.14)}H${round(x - size * 0.32)}Z`,
    s.tone(paint.amber, distance),
  ) +
  path(
    `M${round(x - size * 0.42)} ${round(y - size * 0.1)}H${round(x + size * 0.5)}L${round(x + size * 0.34)} ${round(y + size * 0.04)}H${round(x - size * 0.3)}Z`,
    s.tone(paint.brick, distance),
  )
