import { Pressable, StyleSheet } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useHint } from '@/ui/text/useHint'
import { space, useTheme } from '@/ui/theme'
import { useFold } from './useFold'

interface SeeMoreToggleProps {
  /** What is shown or hidden, for screen readers. */
  subject?: string
  onToggle?: (collapsed: boolean) => void
}

/** Beside the title of a list that starts open. The title owns the list and hears of every change. */
export function SeeMoreToggle({ subject, onToggle }: SeeMoreToggleProps) {
  const { roles } = useTheme()
  const [isOpen, fold] = useFold(true)

  const toggle = () => {
    fold()
    onToggle?.(isOpen)
  }
  return (
    <Pressable
      role="button"
      aria-expanded={isOpen}
      accessibilityHint={useHint(subject)}
      onPress={toggle}
      hitSlop={8}
      style={({ pressed }) => [styles.toggle, pressed && styles.pressed]}
    >
      <AppTranslatableText variant="label">{isOpen ? 'Ver menos' : 'Ver más'}</AppTranslatableText>
      <Icon name={isOpen ? 'chevronUp' : 'chevronDown'} size={14} color={roles.text} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  toggle: { flexDirection: 'row', alignItems: 'center', gap: space.s, minHeight: 32 },
  pressed: { opacity: 0.6 },
})
