import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { MainFrame } from '@/features/menu/frame/MainFrame'
import { GlobalVideoOverlayView } from '@/features/video/overlay/GlobalVideoOverlayView'
import { PagesBehindFilm } from '@/features/video/overlay/PagesBehindFilm'
import { hrefOf } from '@/navigation/links/hrefOf'
import { PageStack } from '@/navigation/PageStack'
import { RouterScope } from '@/navigation/RouterScope'
import { watchNavigation } from '@/navigation/watchNavigation'
import { launchScreen } from '@/platform/launchScreen/launchScreen'
import { openLinksByKey } from '@/platform/linkKeys/openLinksByKey'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { useSystemBars } from '@/ui/layout/useSystemBars'
import { LinkAddresses } from '@/ui/links/LinkAddresses'
import { SnackBarScope } from '@/ui/overlays/SnackBarScope'
import { TopBanner } from '@/ui/overlays/TopBanner'
import { PictureOrigins } from '@/ui/pictures/PictureOrigins'
import { TranslationScope } from '@/ui/text/translation/TranslationScope'
import { useTheme } from '@/ui/theme'
import { askForArticles } from './askForArticles'
import { renderScreen } from './screens/renderScreen'
import { FeatureScopes } from './services/FeatureScopes'
import { useServices } from './services/ServicesScope'

/** The running app: the pages that the router shows, and what lies over all of them. */
export const AppRoot = observer(function AppRoot() {
  const services = useServices()
  const { router, banner } = services
  const { roles } = useTheme()
  const insets = useSafeInsets()
  useSystemBars(services.systemUi)
  useEffect(openLinksByKey, [])

  useEffect(() => {
    launchScreen.release()
    void services.launchPreparation.run()
    return banner.start()
  }, [services, banner])

  useEffect(() => {
    const { assistantButton, performance, config, systemUi } = services
    const isTracingEnabled = () => config.getFlag('performance_navigation_enabled')
    const refreshSystemBars = () => systemUi.refresh()
    return watchNavigation(router, { assistantButton, performance, isTracingEnabled, refreshSystemBars })
  }, [services, router])

  useEffect(() => askForArticles(services), [services])

  const pictureOrigins = useMemo(() => [services.site.origin], [services])
  const linkAddress = useCallback((address: string) => hrefOf(address, services.site), [services])

  return (
    <TranslationScope value={services.translation}>
      <RouterScope router={router}>
        <LinkAddresses value={linkAddress}>
          <FeatureScopes>
            <View style={[styles.app, { backgroundColor: roles.background }]}>
              <SnackBarScope>
                <PictureOrigins value={pictureOrigins}>
                  <PagesBehindFilm>
                    <PageStack frame={MainFrame} ground={roles.background} render={renderScreen} />
                  </PagesBehindFilm>
                </PictureOrigins>
              </SnackBarScope>
              <GlobalVideoOverlayView />
              <TopBanner banners={banner} insetTop={insets.top} />
            </View>
          </FeatureScopes>
        </LinkAddresses>
      </RouterScope>
    </TranslationScope>
  )
})

const styles = StyleSheet.create({ app: { flex: 1 } })
