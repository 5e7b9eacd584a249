import { createElement } from 'react'
import { lineWidth, thickness, viewBox } from './arcs'
import type { RingProps } from './RingProps'

/** A ring of colours, with a line from each piece to its words. Those stand over it. */
export function Ring({ arcs, labels, size }: RingProps) {
  return createElement(
    'svg',
    { width: size, height: size, viewBox, fill: 'none', 'aria-hidden': true },
    arcs.map(({ color, path }, index) => [
      createElement('path', { key: `arc ${index}`, d: path, stroke: color, strokeWidth: thickness }),
      createElement('path', {
        key: `line ${index}`,
        d: labels[index]!.line,
        stroke: color,
        strokeWidth: lineWidth,
      }),
    ]),
  )
}
