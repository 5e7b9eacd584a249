import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View, type ViewInstance, type ViewStyle } from 'react-native'
import { useBackButton } from '@/navigation/stack/useBackButton'
import { usePageTitle } from '@/navigation/usePageTitle'
import { history } from '@/platform/history/history'
import { IconButton } from '@/ui/buttons/IconButton'
import type { Insets, Size } from '@/ui/layout/geometry'
import { besideBox } from '@/ui/layout/restingPlace'
import { Transition } from '@/ui/layout/Transition'
import { TouchPlace } from '@/ui/layout/touchPlaces'
import { FailureMessage } from '@/ui/loading/FailureMessage'
import { MessageView } from '@/ui/loading/MessageView'
import type { MapControls } from '@/ui/map/MapProps'
import { LocationSettingsHelp } from '@/ui/position/LocationSettingsHelp'
import { radius, space, tabletWidth, useTheme } from '@/ui/theme'
import { BulletinNotice } from './BulletinNotice'
import { ColombiaDepartmentsMap } from './ColombiaDepartmentsMap'
import { chooserHeight, markHeight } from './cameras'
import { DepartmentResultsPanel } from './DepartmentResultsPanel'
import { ElectionBulletinHeader } from './ElectionBulletinHeader'
import { LocationExplainerDialog } from './LocationExplainerDialog'
import { useMapColors } from './look'
import { MapInstruments } from './MapInstruments'
import { useElectionMap } from './useElectionMap'
import { useFilmOver } from './useFilmOver'

/** The results on the map of the country: of all of it, of a department, or where one candidate leads. */
export const ColombiaDepartmentsFullscreenMap = observer(function ColombiaDepartmentsFullscreenMap() {
  const map = useElectionMap()
  const { roles } = useTheme()
  const colors = useMapColors()
  const [size, setSize] = useState<Size>()
  const [card, setCard] = useState({ code: '', height: 0 })
  const [footHeight, setFootHeight] = useState<number>()
  const controls = useRef<MapControls>(null)
  const room = useRef<ViewInstance>(null)
  const film = useFilmOver(room, size)
  usePageTitle('Mapa interactivo')
  const { selected, selectedResults, isDetail, departments, failure } = map
  const detail = isDetail ? selected : undefined
  // Closed, they are drawn until they have faded.
  const [drawn, setDrawn] = useState(detail)
  if (detail && detail !== drawn) setDrawn(detail)
  useWayBack(detail !== undefined, map.closeDetail)

  const cardHeight = card.code === selected?.code ? card.height : 0
  const panel = size && panelOf(size)
  // However large the letters below the country are, it stays to be seen.
  const bottom = selected || !size ? 0 : Math.min((footHeight ?? 0) + markHeight - space.l, size.height / 2)
  const edges = detail ? panel!.covered : { ...free, top: chooserHeight, bottom }
  const covered = size ? besideBox(size, edges, film) : edges
  return (
    <View style={styles.page}>
      <TouchPlace>
        <ElectionBulletinHeader department={detail?.name} results={detail ? selectedResults : map.results} />
      </TouchPlace>
      <View
        ref={room}
        style={[styles.room, { backgroundColor: colors.ground }]}
        onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
      >
        {failure !== undefined && (
          <FailureMessage failure={failure} title="No se pudo cargar el mapa." onRetry={map.load} />
        )}
        {!departments && failure === undefined && <MessageView icon="map" title="Cargando mapa..." />}
        {departments && size && (
          <>
            {footHeight !== undefined && (
              <ColombiaDepartmentsMap
                map={map}
                size={size}
                covered={covered}
                controls={controls}
                cardHeight={cardHeight}
                onCardHeight={(code, height) => setCard({ code, height })}
              />
            )}
            {!detail && (
              <MapInstruments
                map={map}
                size={size}
                cardHeight={cardHeight}
                controls={controls}
                onFootHeight={setFootHeight}
              />
            )}
            {drawn && (
              <Transition
                to={detail ? there : away}
                duration={180}
                curve={easeOut}
                onEnd={detail ? undefined : () => setDrawn(undefined)}
                style={[styles.results, !detail && styles.going]}
              >
                <TouchPlace aria-hidden={!detail} style={[styles.panel, panel!.place]}>
                  <DepartmentResultsPanel map={map} department={drawn} />
                </TouchPlace>
                <TouchPlace
                  aria-hidden={!detail}
                  style={[styles.back, { backgroundColor: `${roles.raised}F0` }]}
                >
                  <IconButton
                    icon="back"
                    label="Volver al mapa"
                    color={roles.accent}
                    onPress={map.closeDetail}
                    style={styles.backButton}
                  />
                </TouchPlace>
              </Transition>
            )}
          </>
        )}
        {/* Always there: nothing else moves when a bulletin comes. */}
        <TouchPlace style={styles.foot}>
          {map.hasNewBulletin && (
            <BulletinNotice
              key={map.results?.bulletinNumber}
              text="Último boletín actualizado"
              isBrief
              onClose={map.closeBulletinNotice}
            />
          )}
        </TouchPlace>
      </View>
      <LocationExplainerDialog isOpen={map.question.question === 'softPrompt'} onAnswer={map.answer} />
      <LocationSettingsHelp question={map.question} />
    </View>
  )
})

const free: Insets = { left: 0, top: 0, right: 0, bottom: 0 }

const there = {}
const away = { opacity: 0, translateY: 64 }
const easeOut = [0.215, 0.61, 0.355, 1] as const

/** All results of a department lie below it; beside it where the map is wider than high, and rows would be too long to follow. */
function panelOf({ width, height }: Size): { place: ViewStyle; covered: Insets } {
  if (width > height && width >= 560) {
    const taken = Math.min(440, width * 0.5)
    return { place: { top: 0, right: 0, bottom: 0, width: taken }, covered: { ...free, right: taken } }
  }
  const share = width < tabletWidth ? 0.28 : 0.34
  const taken = height - Math.min(Math.max(150, height * share), height * 0.4)
  return { place: { left: 0, right: 0, bottom: 0, height: taken }, covered: { ...free, bottom: taken } }
}

/** The way back leads from a department to the map before it leaves the page. */
function useWayBack(isDetail: boolean, close: () => void) {
  useEffect(() => (isDetail ? history.cover(close) : undefined), [isDetail, close])
  useBackButton(() => {
    if (isDetail) close()
    return isDetail
  })
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  room: { flex: 1, overflow: 'hidden' },
  results: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  going: { pointerEvents: 'none' },
  panel: { position: 'absolute' },
  back: {
    position: 'absolute',
    left: 14,
    top: 10,
    width: 40,
    height: 40,
    borderRadius: radius.pill,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
  /** Larger than it is drawn. */
  backButton: { margin: -2 },
  foot: {
    position: 'absolute',
    left: space.m,
    right: space.m,
    bottom: space.m,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
  },
})
