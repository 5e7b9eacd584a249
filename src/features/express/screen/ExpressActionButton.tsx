import { Pressable, StyleSheet } from 'react-native'
import { notePress } from '@/platform/screenReader/pressedControl'
import { chosen } from '@/platform/screenReader/spoken'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/IconName'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { space, useIsTablet } from '@/ui/theme'
import { useIsUpright } from './useIsUpright'

interface ExpressActionButtonProps {
  icon: IconName
  label: string
  /** What it did is in force. */
  isOn?: boolean
  onPress: () => void
}

export function ExpressActionButton({ icon, label, isOn = false, onPress }: ExpressActionButtonProps) {
  // News that stand upright in the middle of a wide screen are as narrow as a phone.
  const isUpright = useIsUpright()
  const isLarge = useIsTablet() && !isUpright
  return (
    <Pressable
      role="button"
      {...chosen(isOn || undefined)}
      onPress={(event) => {
        notePress(event)
        onPress()
      }}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Icon name={icon} size={isLarge ? 24 : 16} color="#FFFFFF" filled={isOn} />
      <AppTranslatableText style={[styles.label, isLarge && styles.large]}>{label}</AppTranslatableText>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    minHeight: 44,
    paddingHorizontal: space.s,
  },
  pressed: { opacity: 0.6 },
  label: { ...font('IBMPlexSans', 400), fontSize: 11, lineHeight: 16, color: '#FFFFFF' },
  large: { fontSize: 18, lineHeight: 24 },
})
