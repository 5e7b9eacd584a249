import { observer } from 'mobx-react-lite'
import { useEffect, useLayoutEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { MainFrame } from '@/features/menu/frame/MainFrame'
import { PagesBehindFilm } from '@/features/video/overlay/PagesBehindFilm'
import { RouterScope } from '@/navigation/RouterScope'
import { type FrameProps, PageStack } from '@/navigation/stack/PageStack'
import { watchNavigation } from '@/navigation/watchNavigation'
import { fetchFontsAgain } from '@/platform/fonts/fetchFontsAgain'
import { launchScreen } from '@/platform/launchScreen/launchScreen'
import { appGuard } from '@/platform/secondTap/guardTap'
import { InnerInsets } from '@/ui/layout/SafeArea'
import { useSystemBars } from '@/ui/layout/useSystemBars'
import { LastingBanner } from '@/ui/overlays/LastingBanner'
import { TopBanner } from '@/ui/overlays/TopBanner'
import { LayerRoom } from '@/ui/sheets/LayerRoom'
import { useTheme } from '@/ui/theme'
import { AssistantPlace } from './AssistantPlace'
import { askForArticles } from './askForArticles'
import { Background } from './Background'
import { CoachMarkPlace } from './CoachMarkPlace'
import { FilmPlace } from './FilmPlace'
import { features as allFeatures } from './features/features'
import { OpenFeatures, OpenFeaturesScope } from './features/OpenFeatures'
import { PermissionPlace } from './PermissionPlace'
import { ReaderLanguage } from './ReaderLanguage'
import { SummaryPlace } from './SummaryPlace'
import { renderScreen } from './screens/renderScreen'
import { FeatureScopes } from './services/FeatureScopes'
import { onceFor } from './services/onceFor'
import type { Services } from './services/Services'
import { useServices } from './services/ServicesScope'
import { AboveSmallPlayer, SmallPlayerPlace } from './smallPlayer'
import { useBrowserHelp } from './useBrowserHelp'

const featuresOf = onceFor((services: Services) => new OpenFeatures(allFeatures, services))

/** The running app: the pages that the router shows, and what lies over all of them. */
export const AppRoot = observer(function AppRoot() {
  const services = useServices()
  const { router, banner, config } = services
  const { roles } = useTheme()
  const hasLastingBanner = banner.banner?.autoDismiss === false
  const { name, isBlack = false, hasDarkHead = isBlack } = router.current.route
  // The bar of the tabs is dark under films, as `MainFrame` has it.
  const hasDarkFoot = isBlack || (name === 'home-express' && config.isHomeExpressVideoEnabled)
  useSystemBars(services.systemUi, hasDarkHead && !hasLastingBanner, hasDarkFoot)
  useBrowserHelp(services.connection, router)
  useEffect(fetchFontsAgain, [])

  useEffect(() => {
    void launchScreen.release(async () => services.translation.value?.settled())
    void services.launchPreparation.run()
    return banner.start()
  }, [services, banner])

  useEffect(() => {
    const { performance, config, systemUi } = services
    const isTracingEnabled = () => config.getFlag('performance_navigation_enabled')
    const refreshSystemBars = () => systemUi.refresh()
    return watchNavigation(router, { performance, isTracingEnabled, refreshSystemBars })
  }, [services, router])

  useEffect(() => askForArticles(services), [services])

  const features = featuresOf(services)
  // Before any page tells something, also the one that the app opens with.
  useLayoutEffect(() => features.listen(), [features])

  return (
    <ReaderLanguage>
      <RouterScope router={router}>
        <OpenFeaturesScope services={features}>
          <FeatureScopes>
            <View {...appGuard} style={[styles.app, { backgroundColor: roles.background }]}>
              <Background />
              <LastingBanner banners={banner} />
              <InnerInsets covered={hasLastingBanner ? { top: 0 } : {}}>
                <AboveSmallPlayer>
                  <PagesBehindFilm overlay={services.filmOverlay}>
                    <PageStack frame={FrameRoom} ground={roles.background} render={renderScreen} />
                  </PagesBehindFilm>
                </AboveSmallPlayer>
              </InnerInsets>
              <AssistantPlace />
              <SmallPlayerPlace />
              <SummaryPlace />
              <PermissionPlace />
              <CoachMarkPlace />
              <FilmPlace />
              <TopBanner banners={banner} />
            </View>
          </FeatureScopes>
        </OpenFeaturesScope>
      </RouterScope>
    </ReaderLanguage>
  )
})

/** What the bars open lies over the page that they stand around. */
function FrameRoom(frame: FrameProps) {
  return (
    <LayerRoom page={frame.pages.at(-1)!.key} isOnTop={frame.isOnTop}>
      <MainFrame {...frame} />
    </LayerRoom>
  )
}

const styles = StyleSheet.create({ app: { flex: 1 } })
