import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { radius, useTheme } from '@/ui/theme'

/** Stands in a slot's box while there is no advertisement to see: empty, or with what the newspaper says itself. */
export function AdBox({ children }: { children?: ReactNode }) {
  const { roles } = useTheme()
  const look = { backgroundColor: roles.surfaceMuted, borderColor: roles.divider }
  return <View style={[StyleSheet.absoluteFill, styles.box, look]}>{children}</View>
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: radius.m },
})
