import { createElement } from 'react'
import { type Arc, field, thickness } from './arcs'

/** A ring of colours. What it says stands beside it in words. */
export function Ring({ arcs, size }: { arcs: readonly Arc[]; size: number }) {
  return createElement(
    'svg',
    { width: size, height: size, viewBox: `0 0 ${field} ${field}`, fill: 'none', 'aria-hidden': true },
    arcs.map(({ color, path }) =>
      createElement('path', { key: path, d: path, stroke: color, strokeWidth: thickness }),
    ),
  )
}
