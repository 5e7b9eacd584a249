import { observer } from 'mobx-react-lite'
import { type RefObject, useEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import type { Camera, Insets, Size } from '@/ui/map/camera'
import { MapPin } from '@/ui/map/MapPin'
import type { MapControls } from '@/ui/map/MapProps'
import { MapView } from '@/ui/map/MapView'
import { areasOf } from './areas'
import { cardCamera, countryCamera, detailCamera, limitsOf, lowMap } from './cameras'
import { DepartmentResultCard } from './DepartmentResultCard'
import type { ElectionMap } from './ElectionMap'
import { useMapColors } from './look'
import { findDepartmentUnder } from './shapes/findDepartmentUnder'

interface ColombiaDepartmentsMapProps {
  map: ElectionMap
  size: Size
  /** What lies over its edges. */
  covered: Insets
  controls: RefObject<MapControls | null>
  /** Whoever closes a card finds the map as it was before. */
  restoresCamera: boolean
  /** 0 until the card of the chosen department has been laid out. */
  cardHeight: number
  onCardHeight: (code: string, height: number) => void
}

/** The country in the colours of whoever leads, and the card of the department that the reader has touched. */
export const ColombiaDepartmentsMap = observer(function ColombiaDepartmentsMap({
  map,
  size,
  covered,
  controls,
  restoresCamera,
  cardHeight,
  onCardHeight,
}: ColombiaDepartmentsMapProps) {
  const colors = useMapColors()
  const { departments = [], selected, selectedResults, isDetail } = map
  const freeHeight = size.height - covered.top - covered.bottom
  const isLow = size.height < lowMap
  // Phones move at once to where new limits allow: the old ones hold until the map has come back by itself.
  const [isAway, setAway] = useState(false)
  if (selected && !isAway) setAway(true)

  useMapMoves({ map, size, covered, controls, cardHeight, restoresCamera })

  return (
    <MapView
      label="Mapa de Colombia. Cada departamento tiene el color del candidato con más votos."
      start={(first) => countryCamera(first, covered)}
      limits={limitsOf(size, covered, isAway)}
      background={colors.ground}
      areas={areasOf(map, colors)}
      still={isDetail}
      controls={controls}
      onRest={() => setAway(selected !== undefined)}
      onPress={(at) => {
        const department = findDepartmentUnder(at, controls.current!.camera().zoom, departments)
        if (department) map.select(department.code, 'Mapa')
      }}
    >
      {selected && !isDetail && (
        <MapPin key={selected.code} at={selected.anchor}>
          <View onLayout={({ nativeEvent }) => onCardHeight(selected.code, nativeEvent.layout.height)}>
            <DepartmentResultCard
              name={selected.name}
              results={selectedResults}
              silence={map.silenceIn(selected.code)}
              width={cardWidth(size.width, isLow)}
              maxHeight={freeHeight - 24}
              isLow={isLow}
              onClose={() => map.select(undefined)}
              onSeeAll={map.openDetail}
            />
          </View>
        </MapPin>
      )}
    </MapView>
  )
})

function cardWidth(width: number, isLow: boolean): number {
  if (isLow) return Math.min(560, width - 24)
  return width < 600 ? Math.min(340, width - 24) : 360
}

const isSame = (one: Camera, other: Camera) =>
  Math.abs(one.zoom - other.zoom) < 0.01 &&
  Math.abs(one.centre.latitude - other.centre.latitude) < 0.05 &&
  Math.abs(one.centre.longitude - other.centre.longitude) < 0.05

type MapMoves = Omit<ColombiaDepartmentsMapProps, 'onCardHeight'>

const moveTime = 520

/** Brings whatever the reader has chosen into sight. */
function useMapMoves({ map, size, covered, controls, cardHeight, restoresCamera }: MapMoves) {
  const { selected, isDetail, countryWishes } = map
  const before = useRef<Camera>(undefined)
  const shown = useRef({ code: selected?.code, countryWishes, width: size.width, height: size.height })
  /** Where all of the country was last to be seen. */
  const home = useRef(countryCamera(size, covered))
  const { top, right, bottom, left } = covered

  // biome-ignore lint/correctness/useExhaustiveDependencies: the edges say when what covers them has changed
  useEffect(() => {
    const view = controls.current
    if (!view) return
    const last = shown.current
    const isResized = last.width !== size.width || last.height !== size.height
    const move = (camera: Camera) => view.moveTo(camera, isResized ? 0 : moveTime)
    if (selected && !isDetail && cardHeight === 0) return
    shown.current = { code: selected?.code, countryWishes, width: size.width, height: size.height }
    if (selected) {
      if (!last.code && restoresCamera) before.current = view.camera()
      return move(
        isDetail ? detailCamera(selected, size, covered) : cardCamera(selected, size, covered, cardHeight),
      )
    }
    const isWished = countryWishes !== last.countryWishes
    const whole = countryCamera(size, covered)
    if (last.code || isWished || isResized) move((!isWished && !isResized && before.current) || whole)
    // What stood below the country has gone: it takes the room, unless the reader has moved it.
    else if (!isSame(whole, home.current) && isSame(home.current, view.camera())) move(whole)
    before.current = undefined
    home.current = whole
  }, [selected, isDetail, cardHeight, countryWishes, size.width, size.height, top, right, bottom, left])
}
