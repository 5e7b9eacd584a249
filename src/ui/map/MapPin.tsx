import { createElement, useContext, useLayoutEffect, useRef } from 'react'
import { SurfaceScope } from './browser/SurfaceScope'
import type { PinProps } from './MapProps'

/** Anything that stands on a point of the map and moves with it. */
export function MapPin({ at, children }: PinProps) {
  const surface = useContext(SurfaceScope)
  const element = useRef<HTMLDivElement>(null)
  useLayoutEffect(() => surface?.put({ element: element.current!, at }), [surface, at])
  return createElement('div', { ref: element, style: pinStyle }, children)
}

const pinStyle = { position: 'absolute', left: 0, top: 0, display: 'flex', willChange: 'transform' }
