import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppText } from '@/ui/text/AppText'
import { space, useTheme } from '@/ui/theme'

export function Section({ title, children }: { title: string; children: ReactNode }) {
  const { roles } = useTheme()
  return (
    <View style={[styles.section, { borderColor: roles.divider }]}>
      <AppText variant="headline" role="heading">
        {title}
      </AppText>
      {children}
    </View>
  )
}

export function Row({ children, label }: { children: ReactNode; label?: string }) {
  return (
    <View style={styles.labelled}>
      {label !== undefined && <AppText variant="caption">{label}</AppText>}
      <View style={styles.row}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: space.xl, paddingVertical: space.xxl, borderTopWidth: 1 },
  labelled: { gap: space.s },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.m },
})
