import { observer } from 'mobx-react-lite'
import { type RefObject, useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Logo } from '@/ui/brand/Logo'
import type { Insets, Size } from '@/ui/layout/geometry'
import type { Camera } from '@/ui/map/camera'
import type { MapControls } from '@/ui/map/MapProps'
import { MapView } from '@/ui/map/MapView'
import { space } from '@/ui/theme'
import { useElections } from '../ElectionsScope'
import { areasOf } from './areas'
import { broadMap, cardCamera, countryCamera, detailCamera, limitsOf, lowMap } from './cameras'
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
  cardHeight,
  onCardHeight,
}: ColombiaDepartmentsMapProps) {
  const colors = useMapColors()
  const { departments = [], selected, isDetail } = map
  const freeHeight = size.height - covered.top - covered.bottom
  const isLow = size.height < lowMap
  const whole = countryCamera(size, covered)
  // Phones move at once to where new limits allow: the old ones hold until the map has come to rest by itself.
  const [rest, setRest] = useState({ isAway: false, zoom: whole.zoom })
  if (selected && !rest.isAway) setRest({ ...rest, isAway: true })

  const cameToRest = useMapMoves({ map, size, covered, controls, cardHeight })

  return (
    <>
      <MapView
        label="Mapa de Colombia. Cada departamento tiene el color del candidato con más votos."
        start={(first) => countryCamera(first, covered)}
        limits={limitsOf({ ...whole, zoom: Math.min(whole.zoom, rest.zoom) }, rest.isAway)}
        background={colors.ground}
        areas={areasOf(map, colors)}
        still={isDetail}
        controls={controls}
        onRest={(camera) => {
          cameToRest(camera)
          setRest({ isAway: selected !== undefined, zoom: camera.zoom })
        }}
        onPress={(at) => {
          const department = findDepartmentUnder(at, controls.current!.camera().zoom, departments)
          if (department) map.select(department.code, 'Mapa')
        }}
        card={
          selected && !isDetail
            ? {
                at: selected.anchor,
                children: (
                  <View
                    key={selected.code}
                    onLayout={({ nativeEvent }) => onCardHeight(selected.code, nativeEvent.layout.height)}
                  >
                    <DepartmentResultCard
                      map={map}
                      department={selected}
                      width={cardWidth(size.width - covered.left - covered.right, isLow)}
                      maxHeight={Math.max(freeHeight - 24, lowestCard)}
                      isLow={isLow}
                    />
                  </View>
                ),
              }
            : undefined
        }
      />
      {/* Pictures of the screen say whose map it is. */}
      <View
        style={[
          styles.mark,
          isDetail
            ? { right: covered.right + space.l, bottom: covered.bottom + space.l }
            : isLow && !(selected && size.width < broadMap) && styles.overButtons,
        ]}
      >
        <Logo width={92} color={colors.selectedBorder} />
      </View>
    </>
  )
})

const styles = StyleSheet.create({
  /** Below the buttons, where nothing else stands. */
  mark: { position: 'absolute', right: space.l, bottom: 4, opacity: 0.8, pointerEvents: 'none' },
  overButtons: { bottom: 60 },
})

/** Lower, nobody could read in it. All but its head scrolls. */
const lowestCard = 100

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

/** Brings whatever the reader has chosen into sight. Wants to be told where the map comes to rest. */
function useMapMoves({ map, size, covered, controls, cardHeight }: MapMoves) {
  const { settings } = useElections()
  const { selected, isDetail, countryWishes } = map
  const before = useRef<Camera>(undefined)
  const shown = useRef({ code: selected?.code, countryWishes, width: size.width, height: size.height })
  /** Where all of the country is to be seen, and whether the map is there or on its way. */
  const home = useRef({ camera: countryCamera(size, covered), isThere: true }).current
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
      if (!last.code) before.current = settings.restoresMap && !home.isThere ? view.camera() : undefined
      return move(
        isDetail ? detailCamera(selected, size, covered) : cardCamera(selected, size, covered, cardHeight),
      )
    }
    const isWished = countryWishes !== last.countryWishes || isResized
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
  }, [selected, isDetail, cardHeight, countryWishes, size.width, size.height, top, right, bottom, left])

  return (camera: Camera) => {
    if (!shown.current.code) home.isThere = isSame(camera, home.camera)
  }
}
