import { seededRandom } from '../kit/Sketch'
import { ellipse, type Point, type Points, path, polygon, round, stroke, toPoints } from '../kit/shapes'

export const ink = '#1d1c22'
export const paper = '#f8f1e2'

/** The cartoonist's hand: a steel pen that trembles a little, and a brush for one or two thin washes. */
export class Pen {
  private readonly random: () => number

  constructor(seed: number) {
    this.random = seededRandom(seed + 17)
  }

  between(low: number, high: number): number {
    return low + (high - low) * this.random()
  }

  pick<T>(list: readonly T[]): T {
    return list[Math.floor(this.random() * list.length)] as T
  }

  /** A soft line through the points, drawn twice as a quick hand does, the second time thinner. */
  line(points: Points, width = 4.2, closed = false): string {
    const d = this.trembling(points, closed, 1.3)
    return (
      stroke(d, ink, width) + stroke(this.trembling(points, closed, 2.2), ink, width * 0.32, 'opacity="0.55"')
    )
  }

  /** A straight line, as straight as a hand can. */
  straight(x1: number, y1: number, x2: number, y2: number, width = 4): string {
    return this.line(
      [x1, y1, (x1 + x2) / 2 + this.between(-2, 2), (y1 + y2) / 2 + this.between(-2, 2), x2, y2],
      width,
    )
  }

  corners(list: Points, width = 4, fill: string = paper): string {
    const points = toPoints(list)
    const sides = points.map(([x, y], i) => {
      const [toX, toY] = points[(i + 1) % points.length] as Point
      return this.straight(x, y, toX, toY, width)
    })
    return polygon(points, fill) + sides.join('')
  }

  /** An outlined shape on the paper's own white, so that it hides what lies behind. */
  shape(points: Points, fill: string = paper, width = 4.2): string {
    return path(this.trembling(points, true, 0), fill) + this.line(points, width, true)
  }

  /** Thin colour that doesn't quite meet the line. */
  wash(points: Points, color: string, opacity = 0.55): string {
    const [x, y] = [this.between(3, 8), this.between(-3, 7)]
    return path(
      this.trembling(points, true, 3),
      color,
      `opacity="${opacity}" transform="translate(${round(x)} ${round(y)})"`,
    )
  }

  /** Parallel strokes for a shadow, from the upper left corner of a box. */
  hatch(x: number, y: number, width: number, height: number, gap = 11, weight = 2): string {
    let d = ''
    for (let at = 0; at < width; at += gap) {
      const reach = height * this.between(0.75, 1.05)
      d += `M${round(x + at + this.between(-2, 2))} ${round(y + this.between(-4, 4))}q${round(-reach * 0.12)} ${round(reach * 0.5)} ${round(-reach * 0.3)} ${round(reach)}`
    }
    return stroke(d, ink, weight, 'opacity="0.8"')
  }

  dot(x: number, y: number, r: number): string {
    return ellipse(x, y, r * this.between(0.9, 1.1), r * this.between(0.9, 1.15), ink)
  }

  /** A sleeve, trouser leg or cable: a band with ink on both sides. */
  band(points: Points, width: number, fill: string = paper): string {
    const d = this.trembling(points, false, 1)
    return stroke(d, ink, width + 8) + stroke(d, fill, width)
  }

  private trembling(list: Points, closed: boolean, shake: number): string {
    const points = toPoints(list)
    const count = points.length
    const at = (i: number): Point =>
      closed ? (points[(i + count) % count] as Point) : (points[Math.min(count - 1, Math.max(0, i))] as Point)
    let d = ''
    for (let i = 0; i < (closed ? count : count - 1); i++) {
      const [a, b, c, e] = [at(i - 1), at(i), at(i + 1), at(i + 2)]
      const steps = Math.max(2, Math.min(26, Math.round(Math.hypot(c[0] - b[0], c[1] - b[1]) / 15)))
      for (let step = 0; step < steps; step++) {
        const t = step / steps
        const place = (axis: 0 | 1) =>
          0.5 *
          (2 * b[axis] +
            (c[axis] - a[axis]) * t +
            (2 * a[axis] - 5 * b[axis] + 4 * c[axis] - e[axis]) * t * t +
            (3 * b[axis] - a[axis] - 3 * c[axis] + e[axis]) * t * t * t)
        d += `${d ? 'L' : 'M'}${round(place(0) + this.between(-shake, shake))} ${round(place(1) + this.between(-shake, shake))}`
      }
    }
    if (closed) return `${d}Z`
    const last = points[count - 1] as Point
    return `${d}L${round(last[0])} ${round(last[1])}`
  }
}
