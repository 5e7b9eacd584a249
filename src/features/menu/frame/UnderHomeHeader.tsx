import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { useTheme } from '@/ui/theme'
import { useMenu } from '../MenuScope'
import { tabs } from '../model/tabs'
import { HomeTopBar } from './HomeTopBar'
import { useHeaderActions } from './useHeaderActions'

/** The home's header over a page that stands outside of its frame. */
export const HomeHeader = observer(function HomeHeader() {
  const { notifications } = useMenu()
  const { roles } = useTheme()
  const { top } = useSafeInsets()
  const actions = useHeaderActions(tabs.home)
  return (
    <View style={{ paddingTop: top, backgroundColor: roles.background }}>
      <HomeTopBar
        {...actions}
        menuOpen={false}
        notificationsEnabled={notifications.isEnabled}
        unreadCount={notifications.isEnabled ? notifications.unreadCount : 0}
      />
    </View>
  )
})
