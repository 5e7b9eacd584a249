import { StyleSheet, View } from 'react-native'
import { IconButton } from '@/ui/buttons/IconButton'
import type { IconName } from '@/ui/icons/IconName'
import { TouchPlace } from '@/ui/layout/touchPlaces'
import { radius, space, useTheme } from '@/ui/theme'

interface MapOptionsColumnProps {
  /** Side by side, where the map is low. */
  isRow: boolean
  onShareMap: () => void
  /** Left out when the newsroom is not on air. */
  onLiveVideo?: () => void
  isLive: boolean
  /** Left out where the device finds no positions. */
  onMyLocation?: () => void
  /** The department on the map is the reader's own. */
  isLocationSelected: boolean
  onToggleOptions: () => void
  isFilterOpen: boolean
}

/** What can be done with the map, besides touching it. */
export function MapOptionsColumn(props: MapOptionsColumnProps) {
  const { onLiveVideo, onMyLocation, isLive, isLocationSelected, isFilterOpen } = props
  return (
    <View style={[styles.column, props.isRow && styles.row]}>
      <MapOptionButton icon="share" label="Compartir mapa" onPress={props.onShareMap} />
      {onLiveVideo && (
        <MapOptionButton
          icon={isLive ? 'pause' : 'video'}
          label={isLive ? 'Video en vivo activo' : 'Reproducir'}
          isActive={isLive}
          onPress={onLiveVideo}
        />
      )}
      {onMyLocation && (
        <MapOptionButton
          icon="location"
          label="Mi ubicación"
          isActive={isLocationSelected}
          onPress={onMyLocation}
        />
      )}
      <MapOptionButton
        icon={isFilterOpen ? 'close' : 'filter'}
        label="Opciones del mapa"
        isActive={isFilterOpen}
        onPress={props.onToggleOptions}
      />
    </View>
  )
}

/** Stands in the corner over Venezuela, where it covers nothing of the country. */
export function MapZoom({ onZoom }: { onZoom: (step: 1 | -1) => void }) {
  const { roles } = useTheme()
  return (
    <TouchPlace style={[styles.round, styles.zoom, { backgroundColor: roles.raised }]}>
      <IconButton icon="plus" label="Acercar mapa" color={roles.accent} onPress={() => onZoom(1)} />
      <IconButton icon="minus" label="Alejar mapa" color={roles.accent} onPress={() => onZoom(-1)} />
    </TouchPlace>
  )
}

interface MapOptionButtonProps {
  icon: IconName
  label: string
  isActive?: boolean
  onPress: () => void
}

function MapOptionButton({ icon, label, isActive, onPress }: MapOptionButtonProps) {
  const { roles } = useTheme()
  return (
    <View style={[styles.round, { backgroundColor: isActive ? roles.accent : roles.raised }]}>
      <IconButton
        icon={icon}
        label={label}
        selected={isActive}
        size={21}
        color={isActive ? roles.onAccent : roles.accent}
        onPress={onPress}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  column: { alignItems: 'flex-end', gap: space.m },
  row: { flexDirection: 'row' },
  zoom: { alignSelf: 'flex-end', marginTop: space.xs, marginRight: space.m },
  round: { borderRadius: radius.pill, boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)' },
})
