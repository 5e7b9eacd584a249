import { StyleSheet, View } from 'react-native'
import { HomeHeader } from '@/features/menu/frame/HomeHeader'
import { InnerInsets } from '@/ui/layout/SafeArea'
import { useTheme } from '@/ui/theme'
import { LateScreenView } from './LateScreen'
import { lateScreens } from './lateScreens'

const covered = { top: 0 }

/** A saved article, under the header of the home. */
export function SavedArticleDetailView() {
  const { roles } = useTheme()
  return (
    <View style={[styles.page, { backgroundColor: roles.background }]}>
      <HomeHeader />
      <InnerInsets covered={covered}>
        <LateScreenView screen={lateScreens.article} given={{}} />
      </InnerInsets>
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 } })
