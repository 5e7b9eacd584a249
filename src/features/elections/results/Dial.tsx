import { createElement } from 'react'
import { type DialProps, dialLine } from './dialLine'

/** A ring that fills clockwise from the top. */
export function Dial({ share, size, width, color, track }: DialProps) {
  const { radius, length } = dialLine(size, width)
  const ring = (stroke: string, more = {}) =>
    createElement('circle', {
      cx: size / 2,
      cy: size / 2,
      r: radius,
      fill: 'none',
      stroke,
      strokeWidth: width,
      ...more,
    })
  return createElement(
    'svg',
    { width: size, height: size, 'aria-hidden': true, style: { display: 'block', rotate: '-90deg' } },
    ring(track),
    ring(color, {
      strokeDasharray: length,
      style: { strokeDashoffset: length * (1 - share), transition: 'stroke-dashoffset 700ms ease-out' },
    }),
  )
}
