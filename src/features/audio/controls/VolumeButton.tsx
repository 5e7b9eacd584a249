import { observer } from 'mobx-react-lite'
import { IconButton } from '@/ui/buttons/IconButton'
import { useAudio } from '../AudioScope'
import { MuteButton } from './MuteButton'

interface VolumeButtonProps {
  color?: string
  isOpen?: boolean
  /** Shows the slider, or puts it away. */
  onPress: () => void
}

/** The way to the slider, or to silence where the device's own keys do the rest. */
export const VolumeButton = observer(function VolumeButton({ color, isOpen, onPress }: VolumeButtonProps) {
  const { player } = useAudio()
  if (!player.hasVolume) return <MuteButton color={color} />
  return (
    <IconButton
      icon={player.volume > 0 ? 'volume' : 'mute'}
      label={isOpen ? 'Ocultar volumen' : 'Volumen'}
      color={color}
      onPress={onPress}
    />
  )
})
