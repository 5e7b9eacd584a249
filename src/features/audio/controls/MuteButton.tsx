import { observer } from 'mobx-react-lite'
import { IconButton } from '@/ui/buttons/IconButton'
import { useAudio } from '../AudioScope'

/** Silence and back, where there is no room for more or only the phone's own keys do more. */
export const MuteButton = observer(function MuteButton(look: { color?: string; size?: number }) {
  const { player } = useAudio()
  const isHeard = player.volume > 0
  return (
    <IconButton
      {...look}
      icon={isHeard ? 'volume' : 'mute'}
      label={isHeard ? 'Silenciar' : 'Activar el sonido'}
      onPress={() => player.setVolume(isHeard ? 0 : 1)}
    />
  )
})
