import { createElement } from 'react'
import { mapLogoBands } from './mapLogoBands'

/** The sign of the elections' map, in its own colours. */
export function MapLogo({ size }: { size: number }) {
  return createElement(
    'svg',
    { width: size, height: size, viewBox: '0 0 24 24', 'aria-hidden': true, style: { display: 'block' } },
    mapLogoBands.map(([color, path]) => createElement('path', { key: color, d: path, fill: color })),
  )
}
