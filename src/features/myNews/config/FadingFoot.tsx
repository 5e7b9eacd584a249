import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Fade } from '@/ui/layout/Fade'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { TouchPlace } from '@/ui/layout/touchPlaces'
import { space, useTheme } from '@/ui/theme'

const fadeHeight = 40

/** The buttons below a list, into whose ground the last of its rows in sight fade. */
export function FadingFoot({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const { roles } = useTheme()
  const { bottom } = useSafeInsets()
  return (
    <TouchPlace style={[styles.foot, { paddingBottom: bottom + space.m }, style]}>
      <Fade colors={[`${roles.background}00`, roles.background]} style={styles.fade} />
      {children}
    </TouchPlace>
  )
}

/** Ends a list above it, so that its last row can be seen whole. */
export const AboveFade = () => <View style={{ height: fadeHeight }} />

const styles = StyleSheet.create({
  foot: { alignItems: 'center', paddingTop: space.s },
  fade: { position: 'absolute', left: 0, right: 0, top: -fadeHeight, height: fadeHeight },
})
