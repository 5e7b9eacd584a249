import { StyleSheet, View } from 'react-native'
import { usePage, useRouter } from '@/navigation/RouterScope'
import { usePageTitle } from '@/navigation/usePageTitle'
import { BackArrowAppBar } from '@/ui/layout/BackArrowAppBar'
import { MessagePage } from '@/ui/loading/MessagePage'
import { useTheme } from '@/ui/theme'
import { comingScreens } from './comingScreens'

/** Stands for a screen that does not exist yet. */
export function ComingScreen() {
  const { entry } = usePage()
  const router = useRouter()
  const { roles } = useTheme()
  const title = comingScreens[entry.route.name] ?? 'Llegará pronto'
  usePageTitle(title)
  return (
    <View style={[styles.screen, { backgroundColor: roles.background }]}>
      <BackArrowAppBar onBack={router.back} />
      <MessagePage
        icon="clock"
        title={title}
        isPageTitle
        message="Todavía estamos preparando esta parte de Kovarelo. Llegará pronto."
      />
    </View>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1 } })
