import { Pressable, StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { useTranslatedLabel } from '@/ui/text/translation/useTranslated'
import { radius } from '@/ui/theme'

interface StillWithPlayProps {
  picture: string
  label: string
  onPress: () => void
}

/** Stands for a film until a reader wants it. Fills its place. */
export function StillWithPlay({ picture, label, onPress }: StillWithPlayProps) {
  return (
    <Pressable
      role="button"
      accessibilityLabel={useTranslatedLabel(label)}
      onPress={onPress}
      style={({ pressed }) => [styles.place, pressed && styles.pressed]}
    >
      <NetworkPicture url={picture} alt="" style={StyleSheet.absoluteFill} />
      <View style={styles.button}>
        <Icon name="play" size={28} color="#FFFFFF" filled />
      </View>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  button: {
    width: 64,
    height: 64,
    borderRadius: radius.pill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 20, 35, 0.72)',
  },
  pressed: { opacity: 0.8 },
})
