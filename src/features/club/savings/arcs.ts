export interface Arc {
  color: string
  /** A stretch of the circle's middle line, as a path. */
  path: string
}

export const field = 200
export const thickness = 26
const radius = (field - thickness) / 2
const middle = field / 2
/** Between two pieces, in shares of the whole. */
const gap = 0.006

/** The pieces of a ring, from the top and clockwise. */
export function arcsOf(shares: readonly { percentage: number; color: string }[]): Arc[] {
  const sum = shares.reduce((total, { percentage }) => total + percentage, 0)
  let start = 0
  return shares.map(({ percentage, color }) => {
    const share = percentage / sum
    const end = start + share
    // A whole ring would begin where it ends, and nothing would be drawn.
    const path = arc(start + gap / 2, Math.max(start + gap, Math.min(end, start + 0.9999) - gap / 2))
    start = end
    return { color, path }
  })
}

function arc(from: number, to: number): string {
  const at = (turn: number) => {
    const angle = turn * 2 * Math.PI
    return `${(middle + radius * Math.sin(angle)).toFixed(2)} ${(middle - radius * Math.cos(angle)).toFixed(2)}`
  }
  return `M${at(from)}A${radius} ${radius} 0 ${to - from > 0.5 ? 1 : 0} 1 ${at(to)}`
}
