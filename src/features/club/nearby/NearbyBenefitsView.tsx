import { observer } from 'mobx-react-lite'
import { type ReactNode, useEffect, useMemo, useRef, useState } from 'react'
import { Image, ScrollView, StyleSheet, View } from 'react-native'
import { usePage, useRouter } from '@/navigation/RouterScope'
import { usePageTitle } from '@/navigation/usePageTitle'
import { Button } from '@/ui/buttons/Button'
import { IconButton } from '@/ui/buttons/IconButton'
import { Chip } from '@/ui/chips/Chip'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { FailureMessage } from '@/ui/loading/FailureMessage'
import { Spinner } from '@/ui/loading/Spinner'
import { type Camera, pointAt, type Size } from '@/ui/map/camera'
import { MapMarks } from '@/ui/map/MapMarks'
import { MapPin } from '@/ui/map/MapPin'
import type { MapControls } from '@/ui/map/MapProps'
import { MapView } from '@/ui/map/MapView'
import { Pager } from '@/ui/pager/Pager'
import { LocationSettingsHelp } from '@/ui/position/LocationSettingsHelp'
import { LocationSoftPrompt } from '@/ui/position/LocationSoftPrompt'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useGrowth } from '@/ui/text/useGrowth'
import { radius, space, useTheme } from '@/ui/theme'
import { type BenefitCategory, benefitCategories } from '../benefits/BenefitFiltersProvider'
import { useClub } from '../ClubScope'
import { useClubDoor } from '../member/useClubDoor'
import { type BenefitsMapProvider, cityCentre } from './BenefitsMapProvider'
import { MapCredit } from './MapCredit'
import { mapLimits, marksFor, placePicture, placeSize, streetsIn } from './mapLook'
import { distanceBetween } from './NearbyBenefit'
import { NearbyBenefitCard } from './NearbyBenefitCard'
import { ReaderMark } from './ReaderMark'
import { useDirections } from './useDirections'

const chosenSize = { width: 42, height: 56 }
/** Of the panel where it stands beside the map. */
const besideWidth = 390
const moveTime = 400

/** The benefits around the reader, on the map and one by one. */
export const NearbyBenefitsView = observer(function NearbyBenefitsView() {
  const { analytics, filters, nearby } = useClub()
  const { isActive } = usePage()
  const router = useRouter()
  const { roles, isDark } = useTheme()
  const { top } = useSafeInsets()
  const door = useClubDoor({ opensByItself: true })
  const [map] = useState(nearby.openMap)
  const [size, setSize] = useState<Size>()
  const [panel, setPanel] = useState<Size>({ width: 0, height: 0 })
  const controls = useRef<MapControls>(null)
  /** Where the map stays, until the reader moves it. */
  const held = useRef<Camera>(undefined)
  const isSignedIn = door.access !== 'signIn'
  const { reader, selected, benefits } = map
  const [zoom, setZoom] = useState(15)
  const marks = useMemo(() => marksFor(benefits ?? [], zoom), [benefits, zoom])
  usePageTitle('Beneficios cerca de ti')

  useEffect(() => map.close, [map])
  // Around the corner everything may be of interest.
  useEffect(() => filters.selectCategory(undefined), [filters])
  useEffect(() => {
    if (!isActive || !isSignedIn) return
    analytics.logScreenView('Club_Map', 'NearbyBenefitsView')
    void map.locate()
    return nearby.lifecycle.subscribe((isInForeground) => {
      if (isInForeground) void map.locate()
    })
  }, [isActive, isSignedIn, analytics, nearby, map])

  // Beside the map where there is little room below it.
  const isLow = size !== undefined && size.height < 500 && size.width > 640
  const covered = isLow ? { x: besideWidth, y: 0 } : { x: 0, y: panel.height }
  /** The middle of what the panel leaves free. */
  const cameraOn = (point: Camera['centre'], zoom: number): Camera => {
    if (!size) return { centre: point, zoom }
    const middle = { x: (size.width + covered.x) / 2, y: (size.height + covered.y) / 2 }
    return { centre: pointAt(middle, { centre: point, zoom }, size), zoom }
  }
  const show = (point: Camera['centre'], zoom: number) => {
    held.current = { centre: point, zoom }
    controls.current?.moveTo(cameraOn(point, zoom), moveTime)
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: the map goes where the reader is, once they are found
  useEffect(() => {
    if (reader) show(reader, 15)
  }, [reader])
  // biome-ignore lint/correctness/useExhaustiveDependencies: the panel grows with what it has to say
  useEffect(() => {
    if (held.current) show(held.current.centre, held.current.zoom)
  }, [covered.x, covered.y, size])
  const choose = (index: number) => {
    map.select(index)
    if (map.selected) show(map.selected, 16)
  }
  return (
    <View
      style={[styles.page, { backgroundColor: roles.background }]}
      onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
    >
      {size && (
        <MapView
          label="Mapa de los beneficios cerca de ti"
          start={() => cameraOn(reader ?? cityCentre, 15)}
          limits={mapLimits}
          {...streetsIn(nearby.tiles, isDark)}
          controls={controls}
          onRest={(camera, isByHand) => {
            setZoom(Math.round(camera.zoom))
            if (!isByHand) return
            held.current = undefined
            const free = { x: (size.width - covered.x) / 2, y: (size.height - covered.y) / 2 }
            if (isSignedIn) map.lookAround(pointAt(free, camera, size))
          }}
        >
          <MapMarks
            picture={placePicture}
            size={placeSize}
            marks={marks}
            onPress={(id) => choose(Number(id))}
          />
          {reader && <ReaderMark at={reader} />}
          {selected && (
            <MapPin at={selected}>
              <View aria-hidden style={styles.chosen}>
                <View style={[styles.name, { backgroundColor: roles.accent }]}>
                  <AppText variant="caption" numberOfLines={1} style={{ color: roles.onAccent }}>
                    {selected.name}
                  </AppText>
                </View>
                <Image source={placePicture} style={chosenSize} />
              </View>
            </MapPin>
          )}
        </MapView>
      )}
      <View style={[styles.back, { top: top + space.m, backgroundColor: roles.raised }]}>
        <IconButton icon="back" label="Volver" color={roles.accent} onPress={router.back} />
      </View>
      <View
        style={[styles.panel, isLow && styles.beside, { backgroundColor: roles.raised }]}
        onLayout={({ nativeEvent: { layout } }) => setPanel({ width: layout.width, height: layout.height })}
      >
        <View style={styles.credit}>
          <MapCredit text={nearby.credit} />
        </View>
        {isSignedIn ? (
          <MapBenefitPanel map={map} onChoose={choose} />
        ) : (
          <Trouble text="Ingresa para ver los beneficios que tienes cerca.">
            <Button label="Ingresar al club" shape="pill" onPress={door.open} />
          </Trouble>
        )}
      </View>
      <LocationSoftPrompt
        isOpen={map.question.question === 'softPrompt'}
        config={nearby.config}
        onAnswer={map.question.answer}
      />
      <LocationSettingsHelp
        isOpen={map.question.question === 'settingsHelp'}
        onClose={() => map.question.answer(false)}
      />
      {door.sheets}
    </View>
  )
})

const troubles = {
  refused: { text: 'Activa tu ubicación para ver primero lo que tienes cerca.', action: 'Activar ubicación' },
  off: { text: 'La ubicación de tu celular está apagada. Enciéndela en sus ajustes.', action: 'Reintentar' },
  lost: { text: 'No pudimos saber dónde estás.', action: 'Reintentar' },
}

interface MapBenefitPanelProps {
  map: BenefitsMapProvider
  onChoose: (index: number) => void
}

/** The same benefits one by one: also those that stand too close together for a finger. */
const MapBenefitPanel = observer(function MapBenefitPanel({ map, onChoose }: MapBenefitPanelProps) {
  const { analytics, filters } = useClub()
  const router = useRouter()
  const { bottom } = useSafeInsets()
  const growth = useGrowth()
  const { lead, dialog } = useDirections()
  const { benefits, failure, index, isLoading, isLocating, reader, trouble } = map
  const count = benefits?.length ?? 0
  const selectCategory = (category: BenefitCategory | undefined) => {
    if (category)
      analytics.logEvent('club_category_selected', {
        category_id: String(category.id),
        category_name: category.name,
        source: 'club_map',
      })
    filters.selectCategory(category)
    void map.load()
  }
  return (
    <View style={{ paddingBottom: bottom + space.s }}>
      {trouble && !isLocating && (
        <Trouble text={troubles[trouble].text}>
          <Button
            label={troubles[trouble].action}
            kind="link"
            onPress={() => void map.locate({ isWished: true })}
          />
        </Trouble>
      )}
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        role="group"
        aria-label={useTranslated('Categorías')}
        contentContainerStyle={styles.categories}
      >
        <Chip
          label="Todos"
          icon="gift"
          selected={!filters.selectedCategory}
          onPress={() => selectCategory(undefined)}
        />
        {benefitCategories.map((category) => (
          <Chip
            key={category.id}
            label={category.name}
            icon={category.icon}
            selected={category.id === filters.selectedCategory?.id}
            onPress={() => selectCategory(category)}
          />
        ))}
      </ScrollView>
      {failure !== undefined && count === 0 ? (
        <FailureMessage
          failure={failure}
          title="No pudimos cargar los beneficios"
          onRetry={() => map.load()}
          fillsPage={false}
        />
      ) : count === 0 ? (
        <View style={styles.empty}>
          {isLoading || isLocating || !benefits ? (
            <Spinner />
          ) : (
            <AppTranslatableText variant="summary">
              {filters.selectedCategory
                ? 'No hay beneficios de esta categoría por aquí. Mueve el mapa o elige otra.'
                : 'No hay beneficios por aquí. Mueve el mapa hacia una ciudad.'}
            </AppTranslatableText>
          )}
        </View>
      ) : (
        <>
          <View style={styles.head}>
            <AppTranslatableText variant="kicker" role="heading" style={styles.title}>
              RECOMENDACIONES CERCANAS
            </AppTranslatableText>
            <View style={styles.steps}>
              <IconButton
                icon="chevronLeft"
                label="Beneficio anterior"
                size={20}
                disabled={index === 0}
                onPress={() => onChoose(index - 1)}
              />
              <AppTranslatableText variant="caption">{`${index + 1} de ${count}`}</AppTranslatableText>
              <IconButton
                icon="chevronRight"
                label="Beneficio siguiente"
                size={20}
                disabled={index === count - 1}
                onPress={() => onChoose(index + 1)}
              />
            </View>
          </View>
          <View style={{ height: 124 * growth }}>
            <Pager
              count={count}
              index={index}
              onIndexChange={onChoose}
              label="Recomendaciones cercanas"
              hint="Deslice horizontalmente para ver más contenido"
              renderPage={(page) => {
                const benefit = benefits![page]!
                return (
                  <NearbyBenefitCard
                    benefit={benefit}
                    distance={reader && distanceBetween(reader, benefit)}
                    onOpen={() =>
                      router.pushNamed('detail-benefit-view', { idBenefit: String(benefit.benefitId) })
                    }
                    onLead={(app) => lead(benefit, app)}
                  />
                )
              }}
            />
          </View>
        </>
      )}
      {dialog}
    </View>
  )
})

function Trouble({ text, children }: { text: string; children: ReactNode }) {
  return (
    <View style={styles.trouble}>
      <AppTranslatableText variant="summary" style={styles.troubleText}>
        {text}
      </AppTranslatableText>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  back: {
    position: 'absolute',
    left: space.m,
    borderRadius: radius.pill,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
  panel: {
    position: 'absolute',
    bottom: 0,
    alignSelf: 'center',
    width: '100%',
    maxWidth: 640,
    borderTopLeftRadius: radius.l,
    borderTopRightRadius: radius.l,
    boxShadow: '0 0 12px rgba(0, 0, 0, 0.14)',
  },
  beside: { right: 0, alignSelf: 'auto', width: besideWidth },
  credit: { position: 'absolute', right: space.s, top: -22 },
  trouble: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    paddingHorizontal: space.l,
    paddingTop: space.m,
  },
  troubleText: { flexGrow: 1, flexShrink: 1, flexBasis: 200 },
  categories: { gap: space.s, paddingHorizontal: space.l, paddingTop: space.m, paddingBottom: space.xs },
  empty: { minHeight: 96, justifyContent: 'center', padding: space.l },
  // Large letters make two lines of it.
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    paddingLeft: space.l,
    paddingRight: space.s,
  },
  title: { flexGrow: 1 },
  steps: { flexDirection: 'row', alignItems: 'center', marginLeft: 'auto' },
  chosen: { alignItems: 'center', gap: 3, pointerEvents: 'none' },
  name: { maxWidth: 200, paddingHorizontal: 10, paddingVertical: 4, borderRadius: radius.pill },
})
