import type { ReactNode, Ref } from 'react'
import { Pressable, StyleSheet, View, type ViewInstance } from 'react-native'
import { notePress } from '@/platform/screenReader/pressedControl'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/IconName'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { space, useTheme } from '@/ui/theme'
import { FieldLabel, fieldLook } from './fieldLook'

interface ChoiceFieldProps {
  label: string
  /** What is chosen, for screen readers; empty while nothing is. */
  value: string
  isOpen: boolean
  onPress: () => void
  /** What opens, where it is no list. */
  icon?: IconName
  /** What is chosen, as it is shown. */
  children: ReactNode
  ref?: Ref<ViewInstance>
}

/** Looks like a text field, but opens a list to choose from. */
export function ChoiceField({ label, value, isOpen, onPress, icon, children, ref }: ChoiceFieldProps) {
  const { roles } = useTheme()
  const name = useTranslated(label)
  return (
    <View style={fieldLook.field}>
      <FieldLabel>{label}</FieldLabel>
      <Pressable
        ref={ref}
        role="button"
        aria-label={value === '' ? name : `${name}: ${value}`}
        aria-expanded={isOpen}
        onPress={(event) => {
          notePress(event)
          onPress()
        }}
        style={({ pressed }) => [
          fieldLook.box,
          styles.box,
          { backgroundColor: roles.fieldFill, borderColor: isOpen ? roles.accent : roles.fieldOutline },
          pressed && styles.pressed,
        ]}
      >
        <View style={styles.chosen}>{children}</View>
        <Icon
          name={icon ?? (isOpen ? 'chevronUp' : 'chevronDown')}
          size={18}
          color={icon ? roles.accent : roles.textSecondary}
        />
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  // As high as text fields are, with large letters too.
  box: { gap: space.s, paddingHorizontal: space.m, paddingVertical: 9 },
  chosen: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: space.s },
  pressed: { opacity: 0.7 },
})
