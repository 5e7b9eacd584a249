import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { InnerInsets, useSafeInsets } from '@/ui/layout/SafeArea'
import { useBarsAtSide, useTheme } from '@/ui/theme'
import { tabs } from '../model/tabs'
import { Beside } from './Beside'
import { HomeTopBar } from './HomeTopBar'
import { SideBar, sideBarWidth } from './SideBar'

const coveredAbove = { top: 0 }
const coveredAtSide = { top: 0, left: 0 }

/** A page outside of the home's frame, with its header all the same: above it, or beside it where the window is low. */
export function UnderHomeHeader({ children }: { children: ReactNode }) {
  const { roles } = useTheme()
  const { top, left } = useSafeInsets()
  const isAtSide = useBarsAtSide()
  const side = isAtSide ? sideBarWidth + left : 0
  const header = <HomeTopBar tab={tabs.home} />
  return (
    <View style={[styles.page, { backgroundColor: roles.background, paddingTop: top, paddingLeft: side }]}>
      {isAtSide ? <SideBar>{header}</SideBar> : header}
      <InnerInsets covered={isAtSide ? coveredAtSide : coveredAbove}>
        <Beside bar={side}>{children}</Beside>
      </InnerInsets>
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 } })
