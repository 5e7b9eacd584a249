import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { IconButton } from '@/ui/buttons/IconButton'
import { useFold } from '@/ui/buttons/useFold'
import { space } from '@/ui/theme'
import { useAudio } from '../AudioScope'
import { MuteButton } from './MuteButton'
import { VolumeSlider } from './VolumeSlider'

/** A speaker that unfolds its slider beside it. */
export const VolumeControl = observer(function VolumeControl({
  color,
  ground,
}: Record<'color' | 'ground', string>) {
  const { player } = useAudio()
  const [isOpen, toggle] = useFold()
  return (
    <View style={styles.row}>
      {isOpen && (
        <View style={styles.slider}>
          <VolumeSlider color={color} ground={ground} />
        </View>
      )}
      {player.hasVolume ? (
        <IconButton
          icon={player.volume > 0 ? 'volume' : 'mute'}
          label={isOpen ? 'Ocultar volumen' : 'Volumen'}
          color={color}
          onPress={toggle}
        />
      ) : (
        <MuteButton color={color} />
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: space.s },
  slider: { flex: 1, maxWidth: 200 },
})
