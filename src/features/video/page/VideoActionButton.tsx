import { useRef } from 'react'
import { Pressable, StyleSheet, type ViewInstance } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/iconPaths'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space } from '@/ui/theme'

interface VideoActionButtonProps {
  icon: IconName
  label: string
  filled?: boolean
  /** The icon says it all. */
  isBare?: boolean
  /** Gets the button itself: sheets of tablets point at it. */
  onPress: (button: ViewInstance | null) => void
}

/** White, over a film. */
export function VideoActionButton({ icon, label, filled, isBare = false, onPress }: VideoActionButtonProps) {
  const button = useRef<ViewInstance>(null)
  return (
    <Pressable
      ref={button}
      role="button"
      accessibilityLabel={label}
      onPress={() => onPress(button.current)}
      hitSlop={4}
      style={({ pressed }) => [isBare ? styles.bare : styles.button, pressed && styles.pressed]}
    >
      <Icon name={icon} size={26} color="#FFFFFF" filled={filled} />
      {!isBare && (
        <AppTranslatableText variant="caption" style={styles.label}>
          {label}
        </AppTranslatableText>
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  button: { width: 76, minHeight: 52, alignItems: 'center', justifyContent: 'center', gap: space.xs },
  bare: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  label: { color: '#FFFFFF', textAlign: 'center' },
  pressed: { opacity: 0.6 },
})
