import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useWhenHere } from '@/navigation/useWhenHere'
import { Icon } from '@/ui/icons/Icon'
import { Unheard } from '@/ui/layout/Unheard'
import { MapMarks } from '@/ui/map/MapMarks'
import type { MapControls } from '@/ui/map/MapProps'
import { MapView } from '@/ui/map/MapView'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { radius, space, useScreen, useTheme } from '@/ui/theme'
import { useClub } from '../ClubScope'
import { cityCentre } from './BenefitsMapProvider'
import { MapCredit } from './MapCredit'
import { mapLimits, marksFor, placePicture, placeSize, streetsIn } from './mapLook'
import { ReaderMark } from './ReaderMark'

const zoom = 15

/** A picture of the map, and the way to it. Whoever has let the app know where they are sees their own streets. */
export const NearbyPreview = observer(function NearbyPreview({ onOpen }: { onOpen: () => void }) {
  const { nearby } = useClub()
  const { isDark, roles } = useTheme()
  const { isTablet } = useScreen()
  const [map] = useState(nearby.openMap)
  const controls = useRef<MapControls>(null)
  const { reader, start } = map
  useEffect(() => map.close, [map])
  useWhenHere(() => map.glance(), [map])
  useEffect(() => {
    if (start) controls.current?.moveTo({ centre: start, zoom })
  }, [start])
  return (
    <Pressable
      role="button"
      aria-label={useTranslated('Cerca de ti. Ver Mapa')}
      onPress={onOpen}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <Unheard>
        <View style={styles.head}>
          <AppTranslatableText variant="title">Cerca de ti</AppTranslatableText>
          <View style={styles.more}>
            <AppTranslatableText variant="button">Ver Mapa</AppTranslatableText>
            <Icon name="chevronRight" size={14} color={roles.accent} />
          </View>
        </View>
        <View style={[styles.map, { height: isTablet ? 300 : 200, borderColor: roles.divider }]}>
          <MapView
            label="Mapa de los beneficios cerca de ti"
            still
            start={() => ({ centre: start ?? cityCentre, zoom })}
            limits={mapLimits}
            controls={controls}
            {...streetsIn(nearby.tiles, isDark)}
          >
            <MapMarks
              picture={placePicture}
              size={placeSize}
              marks={marksFor(map.found.value ?? [], zoom)}
              onPress={onOpen}
            />
            {reader && <ReaderMark at={reader} />}
          </MapView>
          <MapCredit style={styles.credit} />
        </View>
      </Unheard>
    </Pressable>
  )
})

const styles = StyleSheet.create({
  pressed: { opacity: 0.8 },
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: space.m,
    marginBottom: space.m,
  },
  more: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  // It is looked at: a finger on it means all of it.
  map: { borderWidth: 1, borderRadius: radius.m, overflow: 'hidden', pointerEvents: 'none' },
  credit: { right: space.s, bottom: space.s },
})
