export interface Arc {
  color: string
  /** A stretch of the circle's middle line, as a path. */
  path: string
}

const field = 200
/** Around the ring, for the lines to its words. */
const edge = 10
export const wholeField = field + 2 * edge
export const viewBox = `${-edge} ${-edge} ${wholeField} ${wholeField}`
export const thickness = 17
export const lineWidth = 1.5
const radius = (field - thickness) / 2
const middle = field / 2
/** How far from the middle words may begin. */
const reach = middle + edge - 1
/** Between two pieces, in shares of the whole. */
const gap = 0.006

/** The pieces of a ring, from the top and clockwise. `extent` is how much of it is there, from 0 to 1. */
export function arcsOf(shares: readonly { percentage: number; color: string }[], extent = 1): Arc[] {
  const sum = shares.reduce((total, { percentage }) => total + percentage, 0)
  let start = 0
  return shares.map(({ percentage, color }) => {
    const end = start + (percentage / sum) * extent
    // A whole ring would begin where it ends, and nothing would be drawn.
    const path = arc(start + gap / 2, Math.max(start + gap, Math.min(end, start + 0.9999) - gap / 2))
    start = end
    return { color, path }
  })
}

/** A share written beside its piece: where its words begin or end, from the field's corner, and the line to them. */
export interface ArcLabel {
  x: number
  y: number
  isLeft: boolean
  line: string
}

/** Each beside its piece, and at least as far below the one above it as a line of words is high. */
export function labelsOf(shares: readonly { percentage: number }[], lineHeight: number): ArcLabel[] {
  const sum = shares.reduce((total, { percentage }) => total + percentage, 0)
  let start = 0
  const labels = shares.map(({ percentage }, index) => {
    const turn = (start + percentage / 2 / sum) * 2 * Math.PI
    start += percentage / sum
    const [x, y] = [Math.sin(turn), -Math.cos(turn)]
    return {
      index,
      x,
      y: middle + reach * y,
      isLeft: x < 0,
      from: [middle + x * middle, middle + y * middle],
    }
  })
  for (const isLeft of [true, false]) {
    const side = labels.filter((label) => label.isLeft === isLeft).sort((one, other) => one.y - other.y)
    for (const [index, label] of side.entries())
      if (index > 0) label.y = Math.max(label.y, side[index - 1]!.y + lineHeight)
    // Those that no longer fit push the others up again.
    let lowest = middle + reach
    for (const label of side.reverse()) {
      label.y = Math.min(label.y, lowest)
      lowest = label.y - lineHeight
    }
  }
  return labels.map(({ y, isLeft, from }) => {
    const height = Math.max(0, Math.abs(y - middle) - lineHeight / 2)
    const away = Math.max(4, Math.sqrt(Math.max(0, reach ** 2 - height ** 2)))
    const x = middle + (isLeft ? -away : away)
    const line = `M${from.map((each) => each.toFixed(2)).join(' ')}L${x.toFixed(2)} ${y.toFixed(2)}`
    return { x: x + edge, y: y + edge, isLeft, line }
  })
}

function arc(from: number, to: number): string {
  const at = (turn: number) => {
    const angle = turn * 2 * Math.PI
    return `${(middle + radius * Math.sin(angle)).toFixed(2)} ${(middle - radius * Math.cos(angle)).toFixed(2)}`
  }
  return `M${at(from)}A${radius} ${radius} 0 ${to - from > 0.5 ? 1 : 0} 1 ${at(to)}`
}
