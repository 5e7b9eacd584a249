import { Pressable, StyleSheet } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useHint } from '@/ui/text/useHint'
import { useTheme } from '@/ui/theme'

interface SeeMoreToggleProps {
  /** What is shown or hidden, for screen readers. */
  subject?: string
  isOpen: boolean
  onToggle: () => void
}

/** Beside the title of a list, which owns both. */
export function SeeMoreToggle({ subject, isOpen, onToggle }: SeeMoreToggleProps) {
  const { roles } = useTheme()
  return (
    <Pressable
      role="button"
      aria-expanded={isOpen}
      accessibilityHint={useHint(subject)}
      onPress={onToggle}
      hitSlop={8}
      style={({ pressed }) => [styles.toggle, pressed && styles.pressed]}
    >
      <AppTranslatableText variant="label">{isOpen ? 'Ver menos' : 'Ver más'}</AppTranslatableText>
      <Icon name={isOpen ? 'chevronUp' : 'chevronDown'} size={18} color={roles.text} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  // The arrow is half as wide as its box.
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 32 },
  pressed: { opacity: 0.6 },
})
