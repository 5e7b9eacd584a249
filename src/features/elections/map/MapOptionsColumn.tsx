import { observer } from 'mobx-react-lite'
import type { RefObject } from 'react'
import { StyleSheet, View } from 'react-native'
import { clamp } from '@/core/numbers/clamp'
import { IconButton } from '@/ui/buttons/IconButton'
import type { IconName } from '@/ui/icons/IconName'
import { TouchPlace } from '@/ui/layout/touchPlaces'
import type { MapControls } from '@/ui/map/MapProps'
import { useShare } from '@/ui/overlays/useShare'
import { radius, space, useTheme } from '@/ui/theme'
import { useElections } from '../ElectionsScope'
import type { ElectionMap } from './ElectionMap'
import { useLiveFilm } from './useLiveFilm'

interface MapOptionsColumnProps {
  map: ElectionMap
  /** Side by side, where the map is low. */
  isRow: boolean
}

/** What can be done with the map, besides touching it. */
export const MapOptionsColumn = observer(function MapOptionsColumn({ map, isRow }: MapOptionsColumnProps) {
  const { settings, position } = useElections()
  const share = useShare()
  const live = useLiveFilm()
  const { isFilterOpen, ownCode, selectedCode } = map
  return (
    <View style={[styles.column, isRow && styles.row]}>
      <MapOptionButton
        icon="share"
        label="Compartir mapa"
        onPress={() => {
          map.log('elections_map_share')
          void share(settings.mapAddress)
        }}
      />
      {live && (
        <MapOptionButton
          icon={live.isOn ? 'pause' : 'video'}
          label={live.isOn ? 'Video en vivo activo' : 'Reproducir'}
          isActive={live.isOn}
          onPress={() => {
            if (!live.isOn) map.log('elections_map_video_view')
            map.closeNotice()
            live.toggle()
          }}
        />
      )}
      {position.position && (
        <MapOptionButton
          icon="location"
          label="Mi ubicacion"
          isActive={ownCode !== undefined && ownCode === selectedCode}
          onPress={map.findMe}
        />
      )}
      <MapOptionButton
        icon={isFilterOpen ? 'close' : 'filter'}
        label="Opciones del mapa"
        isActive={isFilterOpen}
        onPress={map.toggleFilter}
      />
    </View>
  )
})

/** Stands in the corner over Venezuela, where it covers nothing of the country. */
export function MapZoom({ controls }: { controls: RefObject<MapControls | null> }) {
  const { roles } = useTheme()
  const zoom = (step: number) => {
    const camera = controls.current?.camera()
    if (camera) controls.current!.moveTo({ ...camera, zoom: clamp(camera.zoom + step, 0, 20) }, 260)
  }
  return (
    <TouchPlace style={[styles.round, styles.zoom, { backgroundColor: sheer(roles.raised) }]}>
      <IconButton icon="plus" size={28} label="Acercar mapa" color={roles.accent} onPress={() => zoom(1)} />
      <IconButton icon="minus" size={28} label="Alejar mapa" color={roles.accent} onPress={() => zoom(-1)} />
    </TouchPlace>
  )
}

interface MapOptionButtonProps {
  icon: IconName
  label: string
  isActive?: boolean
  onPress: () => unknown
}

function MapOptionButton({ icon, label, isActive, onPress }: MapOptionButtonProps) {
  const { roles } = useTheme()
  return (
    <View style={[styles.round, { backgroundColor: sheer(isActive ? roles.accent : roles.raised) }]}>
      <IconButton
        icon={icon}
        label={label}
        selected={isActive}
        size={19}
        color={isActive ? roles.onAccent : roles.accent}
        onPress={onPress}
      />
    </View>
  )
}

/** The map shows through what lies on it. */
const sheer = (color: string) => `${color}CC`

const styles = StyleSheet.create({
  column: { alignItems: 'flex-end', gap: space.l },
  row: { flexDirection: 'row' },
  zoom: { alignSelf: 'flex-end', marginTop: space.xs, marginRight: space.l, paddingVertical: 3 },
  round: { borderRadius: radius.pill, boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)' },
})
