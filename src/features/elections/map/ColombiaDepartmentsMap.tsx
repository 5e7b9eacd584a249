import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Logo } from '@/ui/brand/Logo'
import { MapView } from '@/ui/map/MapView'
import { useGrowth } from '@/ui/text/useGrowth'
import { space, tabletWidth } from '@/ui/theme'
import { areasOf } from './areas'
import { broadMap, countryCamera, limitsOf, lowMap } from './cameras'
import { DepartmentResultCard } from './DepartmentResultCard'
import type { ElectionMap } from './ElectionMap'
import { useMapColors } from './look'
import { findDepartmentUnder } from './shapes/findDepartmentUnder'
import { type MapMoves, useMapMoves } from './useMapMoves'

interface ColombiaDepartmentsMapProps extends MapMoves {
  map: ElectionMap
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
  const growth = useGrowth()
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
                      width={cardWidth(size.width - covered.left - covered.right, isLow, growth)}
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
  mark: { position: 'absolute', right: space.l, bottom: space.l, opacity: 0.8, pointerEvents: 'none' },
  overButtons: { bottom: 60 },
})

/** Lower, nobody could read in it. All but its head scrolls. */
const lowestCard = 100

function cardWidth(width: number, isLow: boolean, growth: number): number {
  const most = width - 24
  if (isLow) return Math.min(560, most)
  const usual = width < tabletWidth ? most * 0.9 : Math.min(width * 0.36, 636)
  return Math.min(Math.max(usual, 304) * growth, most)
}
