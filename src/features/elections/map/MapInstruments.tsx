import { observer } from 'mobx-react-lite'
import type { RefObject } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Size } from '@/ui/layout/geometry'
import { TouchPlace } from '@/ui/layout/touchPlaces'
import type { MapControls } from '@/ui/map/MapProps'
import { useGrowth } from '@/ui/text/useGrowth'
import { space } from '@/ui/theme'
import { BulletinNotice } from './BulletinNotice'
import { CandidateFilterStrip } from './CandidateFilterStrip'
import { ColorKey } from './ColorKey'
import { broadMap, chooserHeight, columnSize, lowMap, markHeight } from './cameras'
import { DepartmentChooser } from './DepartmentChooser'
import { silences } from './DepartmentSilence'
import type { ElectionMap } from './ElectionMap'
import { ListenersList } from './ListenersList'
import { MapOptionsColumn, MapZoom } from './MapOptionsColumn'

interface MapInstrumentsProps {
  map: ElectionMap
  size: Size
  /** Of the open card. */
  cardHeight: number
  controls: RefObject<MapControls | null>
  /** How much lies below the country, beside the buttons. */
  onFootHeight: (height: number) => void
}

/** With large letters it would cover the country otherwise. */
const widestNotice = 340
const usualNotice = 258
/** In a lower map the words would cover all of it. */
const roomForNotice = 220
/** For the colours of a low map, each with a name. */
const roomForKey = 100
/** Width by height. */
const countryShape = 0.7

const notices = {
  legend: 'El color en el mapa indica el candidato con mayor votación en esa región',
  notLeading: 'Actualmente, el candidato seleccionado no lidera ningún departamento',
}

/** What lies over the map of the whole country. */
export const MapInstruments = observer(function MapInstruments(props: MapInstrumentsProps) {
  const { map, size, cardHeight, controls, onFootHeight } = props
  const { selectedCode, notice } = map
  const isLow = size.height < lowMap
  const growth = useGrowth()
  const noticeWidth = Math.min(usualNotice * growth, widestNotice)
  // On a low map it stands beside the country.
  const besideCountry = isLow ? (size.width - countryShape * size.height) / 2 : size.width
  const hasRoomForKey = besideCountry >= roomForKey * growth
  const isCrowded =
    cardHeight > 0 &&
    size.width < broadMap &&
    (isLow || chooserHeight + cardHeight > size.height - columnSize.height)
  // Whoever tries one candidate after the other is told of each for the whole time.
  const about = notice === 'notLeading' ? map.filter?.number : notice
  const explanation = map.isWithoutResults ? (
    <BulletinNotice key="none" text={silences.failed} />
  ) : (
    notice &&
    about !== undefined &&
    size.height >= roomForNotice * growth && (
      <BulletinNotice key={about} text={notices[notice]} onClose={map.closeNotice} />
    )
  )
  return (
    <>
      <ListenersList map={map} />
      <View style={styles.top}>
        <TouchPlace>
          <DepartmentChooser map={map} />
        </TouchPlace>
        {isLow && (
          <View style={[styles.atStart, { maxWidth: noticeWidth + 2 * space.m }]}>{explanation}</View>
        )}
        {/* On a low map it would reach down to the other buttons: there two fingers or the wheel have to do. */}
        {selectedCode === undefined && !isLow && <MapZoom controls={controls} />}
      </View>
      {/* A card that needs the room gets it. */}
      <View style={[styles.foot, isLow && styles.low, isCrowded && styles.away]}>
        <TouchPlace
          style={[styles.filter, isLow && styles.besideRow]}
          // A low map has the country between what stands at both ends; only the candidates reach below it.
          onLayout={({ nativeEvent }) =>
            onFootHeight(isLow && !map.isFilterOpen ? 0 : nativeEvent.layout.height)
          }
        >
          {!isLow && explanation && (
            <View style={[styles.explanation, { maxWidth: noticeWidth }]}>{explanation}</View>
          )}
          {hasRoomForKey && selectedCode === undefined && !map.isFilterOpen && !(isLow && explanation) && (
            <View style={[styles.key, { maxWidth: besideCountry }]}>
              <ColorKey map={map} />
            </View>
          )}
          {map.isFilterOpen && <CandidateFilterStrip map={map} isLow={isLow} />}
        </TouchPlace>
        <TouchPlace>
          <MapOptionsColumn map={map} isRow={isLow} />
        </TouchPlace>
      </View>
    </>
  )
})

const styles = StyleSheet.create({
  top: { position: 'absolute', left: 0, right: 0, top: 0, pointerEvents: 'box-none' },
  // Beside the country, which is narrow there.
  atStart: { alignItems: 'flex-start', paddingHorizontal: space.m, pointerEvents: 'box-none' },
  foot: {
    position: 'absolute',
    left: space.l,
    right: space.l,
    bottom: markHeight,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: space.m,
    pointerEvents: 'box-none',
  },
  low: { bottom: space.s, flexWrap: 'wrap', justifyContent: 'flex-end' },
  /** Where less is left beside the buttons, they stand below. */
  besideRow: { minWidth: 120 },
  away: { display: 'none' },
  // Below the country: over the map it would hide the coast.
  explanation: {
    alignSelf: 'stretch',
    alignItems: 'flex-start',
    pointerEvents: 'box-none',
  },
  key: { pointerEvents: 'none' },
  // Below the country there is most room.
  filter: { flex: 1, minWidth: 0, gap: space.s, alignItems: 'flex-start', pointerEvents: 'box-none' },
})
