import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { space, useTheme } from '@/ui/theme'

interface ChoiceRowProps {
  isSelected: boolean
  onPress: () => void
  /** Stands where the dot of a selected row would be. */
  lead?: ReactNode
  children: ReactNode
}

/** One entry of a list to choose from. */
export function ChoiceRow({ isSelected, onPress, lead, children }: ChoiceRowProps) {
  const { roles } = useTheme()
  return (
    <Pressable
      role="button"
      aria-current={isSelected}
      // Phones know only this.
      accessibilityState={{ selected: isSelected }}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && { backgroundColor: roles.pressed }]}
    >
      {isSelected ? (
        <View style={[styles.dot, { backgroundColor: roles.accent }]} />
      ) : (
        (lead ?? <View style={styles.dot} />)
      )}
      {children}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingHorizontal: space.l,
    paddingVertical: 12,
  },
  dot: { width: 8, height: 8, borderRadius: 4 },
})
