import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useScreen, useTheme } from '@/ui/theme'
import { useMenu } from '../MenuScope'
import { LoadingLine } from './LoadingLine'
import { SectionsMenuList } from './SectionsMenuList'
import { useOpenMenuSection } from './useOpenMenuSection'

/** The menu of all sections. */
export const SectionsMenuView = observer(function SectionsMenuView() {
  const { menu } = useMenu()
  const { roles } = useTheme()
  const { width, isTablet } = useScreen()
  const open = useOpenMenuSection()

  useEffect(() => void menu.ensureLoaded(), [menu])

  return (
    <View style={[styles.screen, { backgroundColor: roles.background, borderTopColor: roles.divider }]}>
      <ScrollView contentContainerStyle={{ marginHorizontal: isTablet ? width * 0.1 : 0 }}>
        <SectionsMenuList sections={menu.excludeFixedHomeSections} onOpen={open} />
      </ScrollView>
      {menu.isLoading && <LoadingLine />}
    </View>
  )
})

const styles = StyleSheet.create({ screen: { flex: 1, borderTopWidth: 1 } })
