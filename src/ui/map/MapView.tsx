import { createElement, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react'
import { useConnection } from '@/ui/loading/useReloadOnReturn'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { MapSurface } from './browser/MapSurface'
import { SurfaceScope } from './browser/SurfaceScope'
import { useFingers } from './browser/useFingers'
import { useKeys } from './browser/useKeys'
import { MapPin } from './MapPin'
import type { MapProps } from './MapProps'

export function MapView(props: MapProps) {
  const {
    label,
    start,
    limits,
    background,
    areas,
    tiles,
    still = false,
    onPress,
    onRest,
    controls,
    card,
    children,
  } = props
  const room = useRef<HTMLDivElement>(null)
  const ground = useRef<HTMLDivElement>(null)
  const sheet = useRef<HTMLDivElement>(null)
  const [surface, setSurface] = useState<MapSurface>()
  /** The same, already there for those who move the map as soon as it stands. */
  const laid = useRef<MapSurface>(undefined)
  const press = useRef(onPress)
  press.current = onPress
  useFingers(room, surface, still, press)
  useKeys(room, surface, still)

  // biome-ignore lint/correctness/useExhaustiveDependencies: the map begins once
  useLayoutEffect(() => {
    const element = room.current!
    const sizeOf = () => ({ width: element.clientWidth, height: element.clientHeight })
    const made = new MapSurface(ground.current!, sheet.current!, start(sizeOf()))
    setSurface(made)
    laid.current = made
    // A frame before the watcher tells of it, in which the map would lie around the corner.
    made.resize(sizeOf())
    const watcher = new ResizeObserver(() => made.resize(sizeOf()))
    watcher.observe(element)
    return () => {
      watcher.disconnect()
      made.close()
    }
  }, [])

  useEffect(() => {
    if (!surface) return
    surface.limits = limits
    surface.onRest = (byHand) => onRest?.(surface.camera, byHand)
  })
  useEffect(() => surface?.showAreas(areas ?? []), [surface, areas])
  const connection = useConnection()
  useEffect(() => {
    if (!surface) return
    let stopWaiting = () => {}
    surface.onStreetsMissing = () => {
      stopWaiting()
      stopWaiting = connection.whenBack(() => surface.fetchMissingStreets(), surface)
    }
    return () => stopWaiting()
  }, [surface, connection])
  useEffect(() => surface?.showStreets(tiles), [surface, tiles])
  useImperativeHandle(
    controls,
    () => ({
      camera: () => laid.current!.camera,
      moveTo: (camera, duration) => laid.current!.moveTo(camera, duration),
    }),
    [],
  )

  return createElement(
    'div',
    {
      ref: room,
      role: 'region',
      'aria-label': useTranslated(label),
      tabIndex: still ? undefined : 0,
      className: 'map',
      style: { ...roomStyle, backgroundColor: background, touchAction: still ? 'auto' : 'none' },
    },
    createElement('div', { ref: ground, 'aria-hidden': true, style: groundStyle }),
    createElement(
      'div',
      // The picture of a map is one control, not one for each pin.
      { ref: sheet, inert: still, style: sheetStyle },
      surface &&
        createElement(SurfaceScope, { value: surface }, children, card && createElement(MapPin, card)),
    ),
  )
}

const roomStyle = {
  position: 'relative',
  flex: 1,
  minHeight: 0,
  // What is only hidden would still be scrolled to a button on a pin that stands half outside.
  overflow: globalThis.CSS?.supports('overflow', 'clip') ? 'clip' : 'hidden',
  userSelect: 'none',
  // What stands on the map stays below what stands over it.
  isolation: 'isolate',
}
const groundStyle = { position: 'absolute', pointerEvents: 'none' }
const sheetStyle = { position: 'absolute', willChange: 'transform' }
