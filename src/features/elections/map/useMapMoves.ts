import { type RefObject, useEffect, useRef } from 'react'
import { clamp } from '@/core/numbers/clamp'
import type { Insets, Size } from '@/ui/layout/geometry'
import type { Camera } from '@/ui/map/camera'
import type { MapControls } from '@/ui/map/MapProps'
import { useElections } from '../ElectionsScope'
import { cardCamera, countryCamera, detailCamera } from './cameras'
import type { ElectionMap } from './ElectionMap'

export interface MapMoves {
  map: Pick<ElectionMap, 'selected' | 'isDetail' | 'wishes'>
  size: Size
  /** What lies over its edges. */
  covered: Insets
  controls: RefObject<MapControls | null>
  /** 0 until the card of the chosen department has been laid out. */
  cardHeight: number
}

const isSame = (one: Camera, other: Camera) =>
  Math.abs(one.zoom - other.zoom) < 0.01 &&
  Math.abs(one.centre.latitude - other.centre.latitude) < 0.05 &&
  Math.abs(one.centre.longitude - other.centre.longitude) < 0.05

/** Farther ways take longer, but nobody waits for the map. */
function moveTime(from: Camera, to: Camera): number {
  const way =
    Math.abs(to.centre.latitude - from.centre.latitude) +
    Math.abs(to.centre.longitude - from.centre.longitude)
  return clamp(380 + 180 * Math.abs(to.zoom - from.zoom) + 36 * way, 420, 720)
}

/** Brings whatever the reader has chosen into sight. Wants to be told where the map comes to rest. */
export function useMapMoves({ map, size, covered, controls, cardHeight }: MapMoves) {
  const { settings } = useElections()
  const { selected, isDetail, wishes } = map
  const { width, height } = size
  const before = useRef<Camera>(undefined)
  const now = { code: selected?.code, isDetail, wishes, width, height }
  const shown = useRef(now)
  /** Where all of the country is to be seen, and whether the map is there or on its way. */
  const home = useRef({ camera: countryCamera(size, covered), isThere: true }).current
  /** The same for the department that is open. */
  const opened = useRef({ ...home }).current
  const { top, right, bottom, left } = covered

  // biome-ignore lint/correctness/useExhaustiveDependencies: the edges say when what covers them has changed
  useEffect(() => {
    const view = controls.current
    if (!view) return
    const last = shown.current
    const isResized = last.width !== width || last.height !== height
    const move = (camera: Camera) => view.moveTo(camera, isResized ? 0 : moveTime(view.camera(), camera))
    if (selected && !isDetail && cardHeight === 0) return
    shown.current = now
    // A banner above the map only changes its height: whoever has moved the map stays there.
    const isWished = wishes !== last.wishes || last.width !== width
    if (selected) {
      if (!last.code) before.current = settings.restoresMap && !home.isThere ? view.camera() : undefined
      const isNew = last.isDetail !== isDetail || isWished
      // A bulletin makes its card higher or lower: whoever has moved the map on meanwhile stays there.
      if (!isNew && !isDetail && !opened.isThere) return
      opened.camera = isDetail
        ? detailCamera(selected, size, covered)
        : cardCamera(selected, size, covered, cardHeight)
      opened.isThere = true
      return move(opened.camera)
    }
    const back = isWished ? undefined : before.current
    const whole = countryCamera(size, covered)
    if (last.code || isWished) {
      home.isThere = !back
      move(back ?? whole)
    }
    // What stands over the country has come or gone: it takes the room that is left, unless the reader has moved it.
    else if (home.isThere && !isSame(whole, home.camera)) move(whole)
    before.current = undefined
    home.camera = whole
  }, [selected, isDetail, cardHeight, wishes, width, height, top, right, bottom, left])

  return (camera: Camera) => {
    const place = shown.current.code ? opened : home
    place.isThere = isSame(camera, place.camera)
  }
}
