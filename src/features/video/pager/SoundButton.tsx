import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { IconButton } from '@/ui/buttons/IconButton'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { TouchPlace } from '@/ui/layout/touchPlaces'
import { radius, space } from '@/ui/theme'
import type { PagerSound } from './PagerSound'

export const SoundButton = observer(function SoundButton({ sound }: { sound: PagerSound }) {
  const insets = useSafeInsets()
  return (
    <TouchPlace style={[styles.corner, { top: insets.top + space.m, right: insets.right + space.m }]}>
      <IconButton
        icon={sound.isMuted ? 'mute' : 'volume'}
        label={sound.isMuted ? 'Activar el sonido' : 'Silenciar'}
        color="#FFFFFF"
        onPress={() => sound.setMuted(!sound.isMuted)}
      />
    </TouchPlace>
  )
})

const styles = StyleSheet.create({
  corner: {
    position: 'absolute',
    borderRadius: radius.pill,
    backgroundColor: 'rgba(0, 0, 0, 0.38)',
  },
})
