import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { usePage } from '@/navigation/RouterScope'
import { usePageTitle } from '@/navigation/usePageTitle'
import { useWhenHere } from '@/navigation/useWhenHere'
import { useKeptScroll } from '@/ui/layout/useKeptScroll'
import { PageScroll } from '@/ui/lists/PageScroll'
import { LoadingLine } from '@/ui/loading/LoadingLine'
import { UnseenHeading } from '@/ui/text/UnseenHeading'
import { useScreen, useTheme } from '@/ui/theme'
import { useMenu } from '../MenuScope'
import type { MenuItem } from '../model/MenuItem'
import { SectionsMenuList } from './SectionsMenuList'

/** The menu of all sections. */
export const SectionsMenuView = observer(function SectionsMenuView() {
  const { menu, links, analytics } = useMenu()
  const { roles } = useTheme()
  const { width, isTablet } = useScreen()
  const open = (item: MenuItem) => {
    analytics.logMenuEvent(item.title, 'Secciones APP')
    links.openEntry(item)
  }
  // In a wide window a name and the arrow of its row stay together.
  const margin = isTablet ? Math.max(width * 0.1, (width - 1000) / 2) : 0
  const scroller = useKeptScroll(usePage().entry.key)
  usePageTitle('Secciones')

  useWhenHere(() => menu.loadMenu(), [menu])

  return (
    <View style={[styles.screen, { backgroundColor: roles.background, borderTopColor: roles.divider }]}>
      <UnseenHeading text="Secciones" />
      <PageScroll ref={scroller} contentContainerStyle={{ marginHorizontal: margin }}>
        <SectionsMenuList sections={menu.excludeFixedHomeSections} onOpen={open} />
      </PageScroll>
      {menu.isLoading && <LoadingLine />}
    </View>
  )
})

const styles = StyleSheet.create({ screen: { flex: 1, borderTopWidth: 1 } })
