/*
 * Draws a list of numbers as a line chart or a bar chart, with a small person standing on the last
 * value. Both charts take their numbers from the same helper, turn them into heights with a shared
 * scale and lie on the same ruled background. Heights are SVG coordinates, so a greater value has
 * a smaller y.
 */
import { darker, lighter, paint } from '../../kit/palette'
import { figure } from '../../kit/people'
import { poses } from '../../kit/poses'
import type { Sketch } from '../../kit/Sketch'
import { circle, line, outline, type Point, path, polygon, rect, round, stroke } from '../../kit/shapes'

/** A series of our own for a chart that came without one. */
function series(s: Sketch): readonly number[] {
  const given = s.values.filter(Number.isFinite)
  // One number is not enough: the line chart divides by the length less one and reads the last two
  // points.
  if (given.length > 1) return given
  let level = s.between(3, 6)
  return Array.from({ length: 8 }, () => {
    // The steps average +0.2, so an invented series tends to climb, and the floor of 1 keeps it
    // positive.
    level = Math.max(1, level + s.between(-1.2, 1.6))
    return level
  })
}

/** The plot lies in the middle columns, so that a square or upright cut shows all of it. */
const plot = { left: 400, right: 1200, top: 250, base: 760 }

/** Height on the stage of a value; the scale always holds zero for bars, and stays honest for lines. */
function scale(values: readonly number[], fromZero: boolean) {
  const [low, high] = [Math.min(...values), Math.max(...values)]
  // Equal values have no spread, so their size stands in, or 1 if they are zero. Three fives give
  // a spread of 5, and a line then runs from 3.25 to 5 instead of dividing by zero.
  const spread = high - low || Math.abs(high) || 1
  // A line gets 35% of its spread as room below. For 2 to 10 the bottom is -0.8, and the lowest
  // point lies about 132 above the base.
  const bottom = fromZero ? Math.min(0, low) : low - spread * 0.35
  const top = fromZero ? Math.max(0, high) : high
  // With bars from 0 to 10, a value of 2 lands at 760 - 0.2 * 510 = 658. The fallback to 1 covers
  // bars that are all zero, which then lie on the base.
  return (value: number) => plot.base - ((value - bottom) / (top - bottom || 1)) * (plot.base - plot.top)
}

function paper(s: Sketch, color: string): string {
  // Six rules 102 apart fill the plot exactly, 760 up to 250; they would need a new step if the
  // plot changed height.
  const lines = Array.from({ length: 6 }, (_, i) =>
    line(-40, plot.base - i * 102, 1640, plot.base - i * 102, s.tone(paint.white), 2.4, 'opacity="0.3"'),
  )
  return (
    rect(
      -40,
      -180,
      1680,
      1260,
      s.blend(s.tone(lighter(color, 0.14)), s.tone(darker(color, 0.22)), [0, 0, 0.5, 1]),
    ) +
    s.glow(1050, 200, 760, s.light.glow, 0.34) +
    lines.join('')
  )
}

export function chartLine(s: Sketch): string {
  const values = series(s)
  const height = scale(values, false)
  const step = (plot.right - plot.left) / (values.length - 1)
  const points: Point[] = values.map((value, i) => [plot.left + i * step, height(value)])
  const last = points[points.length - 1] as Point
  const before = points[points.length - 2] as Point
  // A larger y is lower on the picture. Two equal last values count as not falling.
  const falling = last[1] > before[1]
  const color = falling ? paint.brick : paint.amber
  const area: Point[] = [[plot.left, 1080], ...points, [plot.right, 1080]]
  return [
    paper(s, s.variant % 2 ? paint.teal : paint.ink),
    polygon(
      area,
      s.gradient([
        [0, s.tone(color), 0.85],
        [0.6, s.tone(darker(color, 0.25)), 0.5],
        [1, s.tone(paint.ink), 0.25],
      ]),
    ),
    s.stipple(
      420,
      (random) => {
        // A random place along the line: with four values, 1.5 means halfway between the second
        // and third points. The whole part picks the segment and the remainder blends its two
        // heights, so the dots start just under the line.
        const at = random() * (values.length - 1)
        const from = points[Math.floor(at)] as Point
        const to = points[Math.min(points.length - 1, Math.floor(at) + 1)] as Point
        const top = from[1] + (to[1] - from[1]) * (at % 1)
        // Multiplying two draws gathers the dots near the line: two halves give 105 of the 420,
        // not 210.
        return [plot.left + at * step, top + 14 + random() * random() * 420]
      },
      s.tone(paint.white),
      0.35,
      3.4,
    ),
    points.map(([x, y]) => line(x, y + 16, x, 1080, s.tone(paint.white), 2, 'opacity="0.22"')).join(''),
    stroke(outline(points, false), s.tone(paint.white), 12),
    points.map(([x, y]) => circle(x, y, 13, s.tone(paint.white)) + circle(x, y, 6, s.tone(color))).join(''),
    circle(last[0], last[1], 24, s.tone(paint.white)),
    circle(last[0], last[1], 15, s.tone(paint.brick)),
    figure(s, last[0], last[1] - 20, 190, {
      pose: falling ? { ...poses.stand, nod: 18 } : poses.raise,
      top: paint.paper,
      bottom: paint.charcoal,
      left: falling,
    }),
  ].join('')
}

export function chartBars(s: Sketch): string {
  const values = series(s)
  const height = scale(values, true)
  const zero = height(0)
  const bay = (plot.right - plot.left) / values.length
  const width = bay * 0.64
  // Depth of the bar's side face. Eight bars have bays of 100, a width of 64 and a depth of about
  // 22; the cap of 26 holds for fewer, wider bars.
  const depth = Math.min(26, width * 0.34)
  const bars = values.map((value, i) => {
    const x = plot.left + bay * i + (bay - width) / 2
    // A negative bar starts at the zero line and hangs down from it.
    const top = Math.min(height(value), zero)
    // At least 3 tall, so that a zero still shows as a sliver.
    const tall = Math.max(3, Math.abs(height(value) - zero))
    const color = i === values.length - 1 ? paint.brick : i % 2 ? paint.sand : paint.cream
    // Shadow, side, top and front, in that order. The shadow falls on the ground below zero, so a
    // negative bar gets an opacity of 0 there.
    return [
      polygon(
        [x + width, zero, x + width + depth * 3.4, zero + 26, x + depth * 3, zero + 26, x, zero],
        paint.night,
        `opacity="${value < 0 ? 0 : 0.24}"`,
      ),
      polygon(
        [
          x + width,
          top,
          x + width + depth,
          top - depth * 0.6,
          x + width + depth,
          top + tall - depth * 0.6,
          x + width,
          top + tall,
        ],
        s.tone(darker(color, 0.45)),
      ),
      polygon(
        [x, top, x + depth, top - depth * 0.6, x + width + depth, top - depth * 0.6, x + width, top],
        s.tone(lighter(color, 0.45)),
      ),
      rect(x, top, width, tall, s.blend(s.tone(lighter(color, 0.12)), s.tone(darker(color, 0.2)))),
    ].join('')
  })
  // Middle of the last bar, where the person stands: 1150 for eight bars. If that bar is negative,
  // the feet are at the zero line.
  const lastX = plot.left + bay * (values.length - 0.5)
  const lastTop = Math.min(height(values[values.length - 1] as number), zero)
  return [
    paper(s, s.variant % 2 ? paint.forest : paint.teal),
    path(`M-40 ${round(zero)}H1640V1080H-40Z`, paint.night, 'opacity="0.16"'),
    bars.join(''),
    line(-40, zero, 1640, zero, s.tone(paint.white), 5),
    figure(s, lastX, lastTop - 4, 180, { pose: poses.wait, top: paint.amber, bottom: paint.ink, left: true }),
  ].join('')
}
