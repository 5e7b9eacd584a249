import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { useScreen, useTheme } from '@/ui/theme'

/** Without what the phone covers at the side. */
export const sideBarWidth = 72

/** Three buttons in two rows. */
const headerHeight = 88
const namedTab = 52
const lowestTab = 32

/**
 * How high each of the five tabs is, with its name or without. All have their places on every page, whether or not the
 * buttons of the header stand over them.
 */
export function useTabAtSide() {
  const { height } = useScreen()
  const { top, bottom } = useSafeInsets()
  const room = (height - top - bottom - headerHeight) / 5
  return { height: Math.max(lowestTab, Math.min(namedTab, room)), hasName: room >= namedTab }
}

/** Where a window is low its height belongs to the news: the buttons of the header and the tabs stand beside the page. */
export function SideBar({ children }: { children: ReactNode }) {
  const { roles } = useTheme()
  const { top, left, bottom } = useSafeInsets()
  return (
    <View
      style={[
        styles.bar,
        {
          width: sideBarWidth + left,
          paddingLeft: left,
          backgroundColor: roles.bar,
          borderColor: roles.divider,
        },
      ]}
    >
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.buttons, { paddingTop: top, paddingBottom: bottom }]}
      >
        {children}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    bottom: 0,
    zIndex: 1,
    borderRightWidth: StyleSheet.hairlineWidth,
  },
  buttons: { flexGrow: 1 },
})
