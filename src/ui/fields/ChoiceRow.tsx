import type { ReactNode } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { space, useTheme } from '@/ui/theme'

interface ChoiceRowProps {
  isSelected: boolean
  onPress: () => void
  children: ReactNode
}

/** One entry of the list that a field opens. */
export function ChoiceRow({ isSelected, onPress, children }: ChoiceRowProps) {
  const { roles } = useTheme()
  return (
    <Pressable
      role="button"
      aria-current={isSelected}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && { backgroundColor: roles.pressed }]}
    >
      {children}
      {isSelected && <Icon name="check" size={18} color={roles.accent} />}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    minHeight: 48,
    paddingHorizontal: space.l,
    paddingVertical: space.s,
  },
})
