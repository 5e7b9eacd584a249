import { observer } from 'mobx-react-lite'
import { useEffect, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { AdsScope } from '@/features/ads/AdsScope'
import { ArticlesScope } from '@/features/articles/ArticlesScope'
import { BoardsScope } from '@/features/boards/BoardsScope'
import { HomeScope } from '@/features/home/HomeScope'
import { MainFrame } from '@/features/menu/frame/MainFrame'
import { MenuScope } from '@/features/menu/MenuScope'
import { OpinionScope } from '@/features/opinion/OpinionScope'
import { SectionsScope } from '@/features/sections/SectionsScope'
import { WelcomeScope } from '@/features/welcome/WelcomeScope'
import { PageStack } from '@/navigation/PageStack'
import { RouterScope } from '@/navigation/RouterScope'
import { watchNavigation } from '@/navigation/watchNavigation'
import { launchScreen } from '@/platform/launchScreen/launchScreen'
import { openLinksByKey } from '@/platform/linkKeys/openLinksByKey'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { useSystemBars } from '@/ui/layout/useSystemBars'
import { SnackBarScope } from '@/ui/overlays/SnackBarScope'
import { TopBanner } from '@/ui/overlays/TopBanner'
import { PictureOrigins } from '@/ui/pictures/PictureOrigins'
import { TranslationScope } from '@/ui/text/translation/TranslationScope'
import { useTheme } from '@/ui/theme'
import { askForArticles } from './askForArticles'
import { renderScreen } from './screens/renderScreen'
import { articleServices } from './services/articleServices'
import { homeServices } from './services/homeServices'
import { menuServices } from './services/menuServices'
import { useServices } from './services/ServicesScope'
import { sectionServices } from './services/sectionServices'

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
  const articles = useMemo(() => articleServices(services), [services])
  const menu = useMemo(() => menuServices(services), [services])
  const { home, boards, ads } = useMemo(() => homeServices(services), [services])
  const { sections, opinion } = useMemo(() => sectionServices(services, home.openArticle), [services, home])
  const welcome = useMemo(
    () => ({
      analytics: services.analytics,
      preferences: services.preferences,
      tour: services.tour,
      walkthrough: services.walkthrough,
      mayNavigate: (caller: string) => !services.parts.isOpeningLink(caller),
    }),
    [services],
  )

  return (
    <TranslationScope value={services.translation}>
      <RouterScope router={router}>
        <WelcomeScope services={welcome}>
          <View style={[styles.app, { backgroundColor: roles.background }]}>
            <MenuScope services={menu}>
              <AdsScope services={ads}>
                <ArticlesScope services={articles}>
                  <BoardsScope services={boards}>
                    <HomeScope services={home}>
                      <SectionsScope services={sections}>
                        <OpinionScope services={opinion}>
                          <SnackBarScope>
                            <PictureOrigins value={pictureOrigins}>
                              <PageStack frame={MainFrame} render={renderScreen} />
                            </PictureOrigins>
                          </SnackBarScope>
                        </OpinionScope>
                      </SectionsScope>
                    </HomeScope>
                  </BoardsScope>
                </ArticlesScope>
              </AdsScope>
            </MenuScope>
            <TopBanner banners={banner} insetTop={insets.top} />
          </View>
        </WelcomeScope>
      </RouterScope>
    </TranslationScope>
  )
})

const styles = StyleSheet.create({ app: { flex: 1 } })
