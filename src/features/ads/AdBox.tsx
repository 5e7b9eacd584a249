import type { ReactNode } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { radius, useTheme } from '@/ui/theme'

/** Stands in a slot's box while there is nothing to see: something is on its way, or the newspaper says something itself. */
export function AdBox({ children }: { children?: ReactNode }) {
  const { roles } = useTheme()
  const look = { backgroundColor: roles.surfaceMuted, borderColor: roles.divider }
  return (
    <View style={[StyleSheet.absoluteFill, styles.box, look]}>
      {children ?? <ActivityIndicator aria-hidden size={32} color={roles.textTertiary} />}
    </View>
  )
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: radius.m },
})
