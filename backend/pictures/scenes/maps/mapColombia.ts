/*
 * Builds the markup of a map of Colombia with its neighbours, departments, rivers, mountains and
 * cities, and a pin on one city. The outline data holds longitudes and latitudes, and everything
 * geographic goes through one projection, so the layers line up. The country's outline serves as
 * shadow, fill, clip and border. Details are clipped to it, whereas the border, city dots and pin
 * come afterwards and stay whole.
 */
import { darker, lighter, paint } from '../../kit/palette'
import type { Sketch } from '../../kit/Sketch'
import {
  circle,
  curve,
  group,
  outline,
  type Point,
  path,
  polygon,
  rect,
  round,
  stroke,
} from '../../kit/shapes'
import { cities, colombia, departments, neighbours, pairs, ranges, rivers } from './outlines'
import { pin } from './pin'

export function mapColombia(s: Sketch): string {
  // Both axes use 45 units per degree, a fair fit this near the equator, with (-73.1, 4.15) at the
  // centre (800, 450). Latitude is subtracted because y grows downwards: (-74.1, 4.65) lands on
  // (755, 427.5).
  const place = ([longitude, latitude]: readonly [number, number]): Point => [
    800 + (longitude + 73.1) * 45,
    450 - (latitude - 4.15) * 45,
  ]
  const trace = (list: readonly number[]) => pairs(list).map(place)
  const country = outline(trace(colombia))
  const sea = s.tone(lighter(paint.teal, 0.2))
  const mountains = ranges.flatMap((range) => {
    const points = trace(range)
    // Dropping the first point makes `points[i]` the start of the segment that ends at `to`.
    return points.slice(1).flatMap((to, i) => {
      const from = points[i] as Point
      // About one peak for every 25 units; a segment of 110 gets 4. The minimum of 1 also keeps
      // very short segments from vanishing.
      const count = Math.max(1, Math.round(Math.hypot(to[0] - from[0], to[1] - from[1]) / 25))
      return Array.from({ length: count }, (_, step) => {
        const [x, y] = [
          from[0] + ((to[0] - from[0]) * step) / count + s.between(-3, 3),
          from[1] + ((to[1] - from[1]) * step) / count,
        ]
        // The y is returned beside the markup so that peaks of all ranges can be sorted together
        // later, letting lower ones overlap those behind.
        const size = s.between(11, 18)
        return {
          y,
          drawn:
            polygon(
              [x - size, y + size * 0.5, x, y - size, x + size, y + size * 0.5],
              s.tone(lighter(paint.sand, 0.45)),
            ) +
            polygon(
              [x, y - size, x + size, y + size * 0.5, x + size * 0.1, y + size * 0.5],
              s.tone(darker(paint.wood, 0.25)),
            ),
        }
      })
    })
  })
  // The variant wraps around the list, which must therefore hold at least one city.
  const chosen = place(cities[s.variant % cities.length] as readonly [number, number])
  // The coastal glow stacks strokes from wide and faint to narrow and stronger, 34 at 0.1 down to
  // 9 at 0.2. The land fills have to follow, as they cover the inner half of each stroke.
  return [
    rect(-40, -180, 1680, 1260, s.blend(s.tone(lighter(paint.teal, 0.34)), s.tone(paint.teal))),
    stroke(
      Array.from({ length: 11 }, (_, i) => `M${80 + i * 180 - 200} -180V1080M-40 ${-90 + i * 180}H1640`).join(
        '',
      ),
      s.tone(paint.white),
      1.6,
      'opacity="0.3"',
    ),
    ...[34, 20, 9].map((width, i) =>
      [...neighbours.map(trace), trace(colombia)]
        .map((line) => stroke(outline(line), s.tone(paint.white), width, `opacity="${0.1 + i * 0.05}"`))
        .join(''),
    ),
    ...neighbours.map((land) => polygon(trace(land), s.tone(lighter(paint.stone, 0.38)))),
    path(country, paint.night, 'opacity="0.26" transform="translate(12 15)"'),
    path(
      country,
      s.gradient(
        [
          [0, s.tone(lighter(paint.amber, 0.15))],
          [0.5, s.tone(lighter(paint.moss, 0.28))],
          [1, s.tone(paint.leaf)],
        ],
        [0.1, 0, 0.9, 1],
      ),
    ),
    s.clip(
      country,
      [
        s.stipple(900, (random) => [520 + random() * 560, 60 + random() * 780], s.tone(paint.forest), 0.3, 3),
        ...departments.map((border) =>
          stroke(curve(trace(border)), s.tone(paint.white), 2.6, 'opacity="0.62" stroke-dasharray="9 6"'),
        ),
        ...rivers.map((river) => stroke(curve(trace(river)), sea, 4)),
        ...mountains.sort((a, b) => a.y - b.y).map(({ drawn }) => drawn),
      ].join(''),
    ),
    stroke(country, s.tone(paint.white), 4.5),
    ...cities.map((city) => {
      const [x, y] = place(city)
      return circle(x, y, 7, s.tone(paint.white)) + circle(x, y, 4, s.tone(paint.ink))
    }),
    `<circle cx="${round(chosen[0])}" cy="${round(chosen[1])}" r="27" fill="none" stroke="${s.tone(paint.brick)}" stroke-width="5" stroke-opacity="0.7"/>`,
    pin(s, chosen[0], chosen[1], 82),
    group(
      circle(0, 0, 58, s.tone(paint.paper), 'opacity="0.5"') +
        polygon([0, -74, 15, 0, 0, 74, -15, 0], s.tone(paint.ink)) +
        polygon([0, -74, 15, 0, -15, 0], s.tone(paint.brick)) +
        polygon([-50, 0, 0, -10, 50, 0, 0, 10], s.tone(paint.ink)),
      'translate(180 730)',
    ),
  ].join('')
}
