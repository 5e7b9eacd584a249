import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { useTheme } from '@/ui/theme'

/** Without what the phone covers at the side. */
export const sideBarWidth = 72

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
  buttons: { flexGrow: 1, justifyContent: 'space-between' },
})
