/** The smallest marks: every function gives a piece of SVG text. */

export type Point = readonly [number, number]

/** Corners of a shape: points, or their x and y in turn. */
export type Points = readonly Point[] | readonly number[]

export function toPoints(points: Points): readonly Point[] {
  if (typeof points[0] !== 'number') return points as readonly Point[]
  const flat = points as readonly number[]
  return Array.from({ length: flat.length / 2 }, (_, i) => [flat[i * 2] as number, flat[i * 2 + 1] as number])
}

/** One decimal is finer than a pixel in every size that we serve, and keeps the files small. */
export const round = (value: number): string => String(Math.round(value * 10) / 10)

/**
 * A single shape fades through its own paint: `opacity` would make the renderer draw it on a layer of its own, and
 * a picture with hundreds of them would take three times as long.
 */
const attributes = (extra: string | undefined, fill: string) =>
  extra
    ? ` ${extra.replace(/(^|\s)opacity=/, fill === 'none' ? '$1stroke-opacity=' : '$1fill-opacity=')}`
    : ''

export const path = (d: string, fill: string, extra?: string) =>
  `<path d="${d}" fill="${fill}"${attributes(extra, fill)}/>`

export const rect = (x: number, y: number, width: number, height: number, fill: string, extra?: string) =>
  `<rect x="${round(x)}" y="${round(y)}" width="${round(width)}" height="${round(height)}" fill="${fill}"${attributes(extra, fill)}/>`

export const ellipse = (x: number, y: number, rx: number, ry: number, fill: string, extra?: string) =>
  `<ellipse cx="${round(x)}" cy="${round(y)}" rx="${round(rx)}" ry="${round(ry)}" fill="${fill}"${attributes(extra, fill)}/>`

export const circle = (x: number, y: number, r: number, fill: string, extra?: string) =>
  ellipse(x, y, r, r, fill, extra)

const corner = ([x, y]: Point) => `${round(x)} ${round(y)}`

export const outline = (points: Points, closed = true) =>
  `M${toPoints(points).map(corner).join('L')}${closed ? 'Z' : ''}`

export const polygon = (points: Points, fill: string, extra?: string) => path(outline(points), fill, extra)

/** A soft line through all points. */
export function curve(through: Points, closed = false): string {
  const points = toPoints(through)
  const at = (index: number): Point => {
    const count = points.length
    return closed
      ? (points[(index + count) % count] as Point)
      : (points[Math.min(count - 1, Math.max(0, index))] as Point)
  }
  let d = `M${corner(at(0))}`
  const pieces = closed ? points.length : points.length - 1
  for (let i = 0; i < pieces; i++) {
    const [before, from, to, after] = [at(i - 1), at(i), at(i + 1), at(i + 2)]
    const first: Point = [from[0] + (to[0] - before[0]) / 6, from[1] + (to[1] - before[1]) / 6]
    const second: Point = [to[0] - (after[0] - from[0]) / 6, to[1] - (after[1] - from[1]) / 6]
    d += `C${corner(first)} ${corner(second)} ${corner(to)}`
  }
  return closed ? `${d}Z` : d
}

export const blob = (points: Points, fill: string, extra?: string) => path(curve(points, true), fill, extra)

/** A drawn line along `d`, with round ends. */
export const stroke = (d: string, color: string, width: number, extra?: string) =>
  path(
    d,
    'none',
    `stroke="${color}" stroke-width="${round(width)}" stroke-linecap="round" stroke-linejoin="round"${extra ? ` ${extra}` : ''}`,
  )

export const line = (
  x1: number,
  y1: number,
  x2: number,
  y2: number,
  color: string,
  width: number,
  extra?: string,
) => stroke(`M${round(x1)} ${round(y1)}L${round(x2)} ${round(y2)}`, color, width, extra)

export const group = (content: string, transform: string, extra?: string) =>
  `<g transform="${transform}"${extra ? ` ${extra}` : ''}>${content}</g>`

export const moved = (content: string, x: number, y: number, scale = 1, turn = 0) =>
  group(content, `translate(${round(x)} ${round(y)}) rotate(${round(turn)}) scale(${scale.toFixed(3)})`)
