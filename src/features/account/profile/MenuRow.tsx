import type { ReactNode } from 'react'
import { Pressable, type PressableProps, StyleSheet, View } from 'react-native'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space, useTheme } from '@/ui/theme'

interface MenuRowProps extends Omit<PressableProps, 'style' | 'children'> {
  icon?: ReactNode
  title: string
  note?: string
  /** Stands at the end. */
  children: ReactNode
}

/** One row of a menu. All of it can be touched. */
export function MenuRow({ icon, title, note, children, ...pressable }: MenuRowProps) {
  const { roles } = useTheme()
  return (
    <Pressable
      {...pressable}
      style={({ pressed }) => [
        styles.row,
        note !== undefined && styles.tall,
        { borderColor: roles.divider },
        pressed && { backgroundColor: roles.pressed },
      ]}
    >
      {icon && <View style={styles.icon}>{icon}</View>}
      <View style={styles.texts}>
        <AppTranslatableText style={styles.title}>{title}</AppTranslatableText>
        {note !== undefined && (
          <AppTranslatableText variant="caption" tone="textSecondary">
            {note}
          </AppTranslatableText>
        )}
      </View>
      {children}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 57,
    paddingVertical: space.s,
    borderBottomWidth: 1,
  },
  tall: { minHeight: 68 },
  icon: { width: 26, alignItems: 'center' },
  texts: { flex: 1 },
  title: { fontSize: 15, lineHeight: 20 },
})
