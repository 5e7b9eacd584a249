import { observer } from 'mobx-react-lite'
import { useEffect, useMemo, useRef, useState } from 'react'
import { Image, ScrollView, StyleSheet, View } from 'react-native'
import { useRouter } from '@/navigation/RouterScope'
import { usePageTitle } from '@/navigation/usePageTitle'
import { useWhenHere } from '@/navigation/useWhenHere'
import { Button } from '@/ui/buttons/Button'
import { IconButton } from '@/ui/buttons/IconButton'
import type { Size } from '@/ui/layout/geometry'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { TouchPlace } from '@/ui/layout/touchPlaces'
import { Spinner } from '@/ui/loading/Spinner'
import { type Camera, pointAt } from '@/ui/map/camera'
import { MapMarks } from '@/ui/map/MapMarks'
import { MapPin } from '@/ui/map/MapPin'
import type { MapControls } from '@/ui/map/MapProps'
import { MapView } from '@/ui/map/MapView'
import { LocationSettingsHelp } from '@/ui/position/LocationSettingsHelp'
import { LocationSoftPrompt } from '@/ui/position/LocationSoftPrompt'
import { AppText } from '@/ui/text/AppText'
import { radius, space, useTheme } from '@/ui/theme'
import { useClub } from '../ClubScope'
import { useClubDoor } from '../member/useClubDoor'
import { cityCentre } from './BenefitsMapProvider'
import { MapBenefitPanel, Trouble } from './MapBenefitPanel'
import { MapCredit } from './MapCredit'
import { mapLimits, marksFor, placePicture, placeSize, streetsIn } from './mapLook'
import { ReaderMark } from './ReaderMark'

const chosenSize = { width: 42, height: 56 }
/** Of the panel where it stands beside the map. */
const besideWidth = 390
const moveTime = 400

/** The benefits around the reader, on the map and one by one. */
export const NearbyBenefitsView = observer(function NearbyBenefitsView() {
  const { analytics, isOpenToGuests, nearby } = useClub()
  const router = useRouter()
  const { roles, isDark } = useTheme()
  const { top, bottom, left, right } = useSafeInsets()
  const door = useClubDoor()
  const [map] = useState(nearby.openMap)
  const [size, setSize] = useState<Size>()
  const [panel, setPanel] = useState<Size>({ width: 0, height: 0 })
  const controls = useRef<MapControls>(null)
  /** Where the map stays, until the reader moves it. */
  const held = useRef<Camera>(undefined)
  const mayLook = isOpenToGuests || door.access !== 'signIn'
  const { reader, selected, start } = map
  const benefits = map.found.value
  const [zoom, setZoom] = useState(15)
  const marks = useMemo(() => marksFor(benefits ?? [], zoom), [benefits, zoom])
  usePageTitle('Beneficios cerca de ti')

  useEffect(() => map.close, [map])
  // Once: whoever comes back from a benefit goes on with the same map.
  useEffect(() => analytics.logScreenView('Club_Map', 'NearbyBenefitsView'), [analytics])
  // They may come from the settings.
  useWhenHere(() => mayLook && map.locate(), [mayLook, map])

  // Beside the map where there is little room below it.
  const isLow = size !== undefined && size.height < 500 && size.width > 640
  const covered = isLow ? { x: besideWidth, y: 0 } : { x: 0, y: panel.height }
  /** The middle of what the panel leaves free. */
  const cameraOn = (point: Camera['centre'], zoom: number): Camera => {
    if (!size) return { centre: point, zoom }
    const middle = { x: (size.width + covered.x) / 2, y: (size.height + covered.y) / 2 }
    // A phone's map has no camera before it is laid out.
    const bearing = controls.current?.camera()?.bearing
    return { centre: pointAt(middle, { centre: point, zoom, bearing }, size), zoom }
  }
  const show = (point: Camera['centre'], zoom: number) => {
    held.current = { centre: point, zoom }
    controls.current?.moveTo(cameraOn(point, zoom), moveTime)
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: the map goes where the reader is, once they are found
  useEffect(() => {
    if (start) show(start, 15)
  }, [start])
  // biome-ignore lint/correctness/useExhaustiveDependencies: the panel grows with what it has to say
  useEffect(() => {
    if (held.current) show(held.current.centre, held.current.zoom)
  }, [covered.x, covered.y, size])
  const choose = (index: number, zoom = 16) => {
    map.select(index)
    if (map.selected) show(map.selected, zoom)
  }
  return (
    <View
      style={[styles.page, { backgroundColor: roles.background }]}
      onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
    >
      {size && (
        <MapView
          label="Mapa de los beneficios cerca de ti"
          start={() => cameraOn(start ?? cityCentre, 15)}
          limits={mapLimits}
          turns
          {...streetsIn(nearby.tiles, isDark)}
          controls={controls}
          onRest={(camera, isByHand) => {
            setZoom(Math.round(camera.zoom))
            if (!isByHand) return
            held.current = undefined
            const free = { x: (size.width - covered.x) / 2, y: (size.height - covered.y) / 2 }
            if (mayLook) map.lookAround(pointAt(free, camera, size))
          }}
        >
          <MapMarks
            picture={placePicture}
            size={placeSize}
            marks={marks}
            // Whoever has come closer to tell the marks apart stays there.
            onPress={(id) => choose(Number(id), Math.max(16, zoom))}
          />
          {reader && <ReaderMark at={reader} />}
          {selected && (
            <MapPin at={selected}>
              <View aria-hidden style={styles.chosen}>
                <View style={[styles.name, { backgroundColor: roles.accent }]}>
                  <AppText variant="caption" tone="onAccent" numberOfLines={1}>
                    {selected.name}
                  </AppText>
                </View>
                <Image source={placePicture} style={chosenSize} />
              </View>
            </MapPin>
          )}
        </MapView>
      )}
      {/* While there is nothing yet, the panel says so. */}
      {benefits && benefits.length > 0 && (map.isLocating || map.found.isLoading) && (
        <Spinner style={[styles.searching, { top: top + space.l, right: covered.x }]} />
      )}
      <TouchPlace
        style={[styles.back, { top: top + space.m, left: left + space.m, backgroundColor: roles.raised }]}
      >
        <IconButton icon="back" label="Volver" color={roles.accent} onPress={router.back} />
      </TouchPlace>
      <TouchPlace
        style={[
          styles.panel,
          // Held sideways, a phone may have its camera there.
          isLow && [styles.beside, { paddingRight: right }],
          { backgroundColor: roles.raised },
        ]}
        onLayout={({ nativeEvent: { layout } }) => setPanel({ width: layout.width, height: layout.height })}
      >
        <MapCredit style={styles.credit} />
        {/* However large the letters are, there is a map above it. */}
        <ScrollView style={{ maxHeight: size && size.height * (isLow ? 0.9 : 0.6) }}>
          {mayLook ? (
            <MapBenefitPanel map={map} onChoose={choose} />
          ) : (
            <View style={{ paddingBottom: bottom + space.m }}>
              <Trouble text="Ingresa para ver los beneficios que tienes cerca." role="heading">
                <Button label="Ingresar al club" shape="pill" onPress={door.open} />
              </Trouble>
            </View>
          )}
        </ScrollView>
      </TouchPlace>
      <LocationSoftPrompt question={map.question} config={nearby.config} />
      <LocationSettingsHelp question={map.question} />
      {door.sheets}
    </View>
  )
})

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  // At the head: in the middle is what the reader looks at.
  searching: { position: 'absolute', left: 0, pointerEvents: 'none' },
  back: {
    position: 'absolute',
    borderRadius: radius.pill,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
  panel: {
    position: 'absolute',
    bottom: 0,
    alignSelf: 'center',
    width: '100%',
    maxWidth: 640,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    boxShadow: '0 0 10px 2px rgba(0, 0, 0, 0.12)',
  },
  beside: { right: 0, alignSelf: 'auto', width: besideWidth },
  credit: { right: space.s, top: -22 },
  chosen: { alignItems: 'center', gap: 3, pointerEvents: 'none' },
  name: { maxWidth: 200, paddingHorizontal: 10, paddingVertical: 4, borderRadius: radius.pill },
})
