import { StyleSheet, View } from 'react-native'
import { usePage, useRouter } from '@/navigation/RouterScope'
import { embeddedPage } from '@/navigation/screenArguments'
import { usePageTitle } from '@/navigation/usePageTitle'
import { BackArrowAppBar } from '@/ui/layout/BackArrowAppBar'
import { MessagePage } from '@/ui/loading/MessagePage'
import { useTheme } from '@/ui/theme'
import { useServices } from '../services/ServicesScope'
import { comingScreens } from './comingScreens'

/** Stands for a screen that does not exist yet. Documents can be read in the browser meanwhile. */
export function ComingScreen() {
  const { links, site } = useServices()
  const { entry } = usePage()
  const router = useRouter()
  const { roles } = useTheme()
  const address = embeddedPage(entry, site)
  const title = address
    ? 'Esto se abre en el navegador'
    : (comingScreens[entry.route.name] ?? 'Llegará pronto')
  usePageTitle(title)
  return (
    <View style={[styles.screen, { backgroundColor: roles.background }]}>
      <BackArrowAppBar onBack={router.back} />
      {address ? (
        <MessagePage
          icon="globe"
          title={title}
          isPageTitle
          message="Aún no podemos mostrarlo aquí. Al volver encontrarás todo como lo dejaste."
          action={{ label: 'Abrir en el navegador', onPress: () => void links.openUrl(address) }}
        />
      ) : (
        <MessagePage
          icon="clock"
          title={title}
          isPageTitle
          message="Todavía estamos preparando esta parte de Kovarelo. Llegará pronto."
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1 } })
