import { observer } from 'mobx-react-lite'
import { Pressable, StyleSheet } from 'react-native'
import { guardTap } from '@/platform/secondTap/guardTap'
import { Icon } from '@/ui/icons/Icon'
import { Spinner } from '@/ui/loading/Spinner'
import { useTranslatedLabel } from '@/ui/text/translation/useTranslated'
import { radius } from '@/ui/theme'

interface PlayButtonProps {
  size: number
  isPlaying: boolean
  /** Playing, but the network doesn't keep up. */
  isWaiting?: boolean
  color: string
  ground?: string
  onPress: () => void
  label?: string
}

/** Plays or pauses, once for two quick taps. While it waits for the network it can still be told to stop. */
export const PlayButton = observer(function PlayButton(props: PlayButtonProps) {
  const { size, isPlaying, isWaiting = false, color, ground, onPress, label } = props
  const icon = size < 44 ? 24 : Math.round(size * 0.46)
  return (
    <Pressable
      role="button"
      accessibilityLabel={useTranslatedLabel(label ?? (isPlaying ? 'Pausar' : 'Reproducir'))}
      aria-busy={isWaiting}
      onPress={() => {
        onPress()
        guardTap(true)
      }}
      hitSlop={size < 44 ? 6 : 0}
      style={({ pressed }) => [
        styles.button,
        { width: size, height: size, backgroundColor: ground },
        pressed && styles.pressed,
      ]}
    >
      {isWaiting ? (
        <Spinner size={icon} color={color} />
      ) : (
        <Icon name={isPlaying ? 'pause' : 'play'} size={icon} color={color} filled />
      )}
    </Pressable>
  )
})

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', borderRadius: radius.pill },
  pressed: { opacity: 0.72, transform: [{ scale: 0.96 }] },
})
