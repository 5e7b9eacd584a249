import { observer } from 'mobx-react-lite'
import { useEffect, useRef } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'
import { log } from '@/core/diagnostics/log'
import type { Entry } from '@/navigation/Router'
import { useRouter } from '@/navigation/RouterScope'
import type { FrameProps } from '@/navigation/stack/PageStack'
import { StackView } from '@/navigation/stack/StackView'
import { headerHeight } from '@/ui/layout/headerHeight'
import { InnerInsets, useSafeInsets } from '@/ui/layout/SafeArea'
import { darkTheme, FixedTheme, useBarsAtSide, useTheme } from '@/ui/theme'
import { useMenu } from '../MenuScope'
import { selectedTabForLocation, tabs } from '../model/tabs'
import { Beside } from './Beside'
import { bottomBarHeight, HomeBottomBar } from './HomeBottomBar'
import { HomeTopBar } from './HomeTopBar'
import { SideBar, sideBarWidth } from './SideBar'

/** Header and bottom bar around the pages that the reader reaches through them. */
export const MainFrame = observer(function MainFrame({ pages, fixed, isOnTop, render }: FrameProps) {
  const services = useMenu()
  const { menu } = services
  const router = useRouter()
  const theme = useTheme()
  const { roles } = theme
  const insets = useSafeInsets()
  const top = pages[pages.length - 1]!
  const tab = selectedTabForLocation(top.location, menu.isInteractiveMapTabEnabled)
  const { hasHeader, hasFooter } = top.route

  useEffect(() => {
    menu.ensureLoaded().catch((error) => log.debug(`Error en inicializaciones background: ${error}`))
  }, [menu])

  const wasHomeShown = useRef(false)
  const isHomeShown = hasHeader && hasFooter && tab === tabs.home && isOnTop
  useEffect(() => {
    if (!isHomeShown || wasHomeShown.current) return
    wasHomeShown.current = true
    services.onHomeShown()
  }, [isHomeShown, services])

  const chooseTab = (chosen: number) => {
    // The front page, touched once more, goes back to its top.
    if (chosen === tabs.home && top.route.name === 'home' && menu.isTodaySelected) menu.returnToStart()
    else menu.onNavigate(chosen)
  }

  const closeMenuByKey = {
    onKeyDown({ nativeEvent }: { nativeEvent: { key: string } }) {
      if (nativeEvent.key === 'Escape') menu.onNavigate(tabs.home)
    },
  } as ViewProps

  // While the elections have the tab of the games, these have none.
  const hasTab =
    tab < tabs.sections && !(menu.isInteractiveMapTabEnabled && top.route.name === 'home-game-view')
  // Under films that fill the screen the bar is as dark as they are.
  const barTheme = top.route.name === 'home-express' && menu.hasExpressVideo ? darkTheme : theme
  const isAtSide = useBarsAtSide()
  const header = hasHeader && <HomeTopBar tab={tab} />
  const footer = hasFooter && (
    <FixedTheme value={barTheme}>
      <HomeBottomBar selected={hasTab ? tab : tabs.home} onSelect={chooseTab} isAtSide={isAtSide} />
    </FixedTheme>
  )
  return (
    <View
      style={[styles.frame, { backgroundColor: roles.background }]}
      {...(tab === tabs.sections && closeMenuByKey)}
    >
      {isAtSide && (header || footer) && (
        <FixedTheme value={barTheme}>
          <SideBar>
            {header}
            {footer}
          </SideBar>
        </FixedTheme>
      )}
      {!isAtSide && header && (
        <View style={[styles.header, { paddingTop: insets.top, backgroundColor: roles.background }]}>
          {header}
        </View>
      )}
      <StackView
        entries={pages}
        fixed={fixed}
        isOnTop={isOnTop}
        ground={roles.background}
        onClosed={(page) => router.leave([page])}
        render={(page) => <PageRoom page={page}>{render(page)}</PageRoom>}
      />
      {!isAtSide && footer && (
        <View style={[styles.footer, { paddingBottom: insets.bottom, backgroundColor: barTheme.roles.bar }]}>
          {footer}
        </View>
      )}
    </View>
  )
})

/**
 * Each page keeps the room between its own bars, also while another page with other bars covers it: so nothing in
 * it moves, and it is found as it was left.
 */
function PageRoom({ page, children }: { page: Entry; children: React.ReactNode }) {
  const insets = useSafeInsets()
  const isAtSide = useBarsAtSide()
  const { hasHeader, hasFooter } = page.route
  const side = isAtSide && (hasHeader || hasFooter) ? sideBarWidth + insets.left : 0
  // Pages under a header leave the phone's own bar to it, also where it stands at the side.
  const covered = {
    ...(hasHeader && { top: 0 }),
    ...(isAtSide ? side > 0 && { left: 0 } : hasFooter && { bottom: 0 }),
  }
  return (
    <View
      style={[
        styles.frame,
        { paddingLeft: side },
        hasHeader && { paddingTop: (isAtSide ? 0 : headerHeight) + insets.top },
        !isAtSide && hasFooter && { paddingBottom: bottomBarHeight + insets.bottom },
      ]}
    >
      <InnerInsets covered={covered}>
        <Beside bar={side}>{children}</Beside>
      </InnerInsets>
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  footer: { position: 'absolute', bottom: 0, left: 0, right: 0, zIndex: 1 },
})
