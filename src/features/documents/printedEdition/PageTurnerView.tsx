import { observer } from 'mobx-react-lite'
import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { BrowsedPageView } from '@/features/web/browser/BrowsedPageView'
import { basicScripts } from '@/features/web/browser/siteScripts'
import { useBrowsedPage } from '@/features/web/browser/useBrowsedPage'
import { WebAppBar } from '@/features/web/browser/WebAppBar'
import { useWeb } from '@/features/web/WebScope'
import { Entrance } from '@/ui/layout/Entrance'
import { useTheme } from '@/ui/theme'
import { EditionCover } from './EditionCover'

const entrance = 150

/** The printed edition as the site shows it, for whoever has no reader of its own for it. */
export const PageTurnerView = observer(function PageTurnerView() {
  const services = useWeb()
  const { roles } = useTheme()
  const page = useBrowsedPage({
    address: `${services.hosts.origin}/zona-usuario/version-impresa?webview`,
    backPolicy: 'home',
  })
  const scripts = useMemo(() => basicScripts(services), [services])
  const isOnItsWay = page.phase === 'preparing' || page.phase === 'asked'
  return (
    <View style={[styles.screen, { backgroundColor: roles.background }]}>
      <WebAppBar onBack={page.goBack} />
      <Entrance duration={entrance} style={styles.screen}>
        <BrowsedPageView page={page} title="Versión impresa" scripts={scripts} />
        {isOnItsWay && !page.isSlow && <EditionCover />}
      </Entrance>
    </View>
  )
})

const styles = StyleSheet.create({ screen: { flex: 1 } })
