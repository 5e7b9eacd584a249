import { Pressable, StyleSheet } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/IconName'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space, useTheme } from '@/ui/theme'

interface MenuEntryProps {
  label: string
  icon: IconName
  disabled?: boolean
  onPress: () => void
}

/** Something to do, in a view whose role is `menu`. */
export function MenuEntry({ label, icon, disabled, onPress }: MenuEntryProps) {
  const { roles } = useTheme()
  return (
    <Pressable
      role="menuitem"
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.entry,
        pressed && { backgroundColor: roles.surfaceMuted },
        disabled && styles.disabled,
      ]}
    >
      <AppTranslatableText style={styles.name}>{label}</AppTranslatableText>
      <Icon name={icon} size={26} color={roles.text} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  name: { flexShrink: 1 },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: space.s,
    minHeight: 48,
    paddingVertical: space.s,
    paddingHorizontal: space.l,
  },
  disabled: { opacity: 0.4 },
})
