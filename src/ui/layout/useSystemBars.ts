import { useEffect, useSyncExternalStore } from 'react'
import { Dimensions } from 'react-native'
import { tabletWidth, useTheme } from '@/ui/theme'
import type { SystemUiController } from './SystemUiController'

/** For the root of the app: the system bars follow the theme and what is dark in every theme, and only tablets turn. */
export function useSystemBars(controller: SystemUiController, hasDarkHead: boolean, hasDarkFoot: boolean) {
  const isTablet = useSyncExternalStore(followScreen, isTabletScreen, isTabletScreen)
  const theme = useTheme()
  const head = hasDarkHead || theme.isDark
  const foot = hasDarkFoot || theme.isDark
  const { background } = theme.roles

  useEffect(() => {
    controller.applyOrientationLock({ isTablet, isDark: { head, foot }, background })
  }, [controller, isTablet, head, foot, background])
}

/** A phone that lies on its side is as wide as a tablet, and a tablet may show the app in a narrow window. */
function isTabletScreen() {
  const { width, height } = Dimensions.get('screen')
  return Math.min(width, height) >= tabletWidth
}

/** Some phones are unfolded into a tablet. */
function followScreen(listener: () => void) {
  const subscription = Dimensions.addEventListener('change', listener)
  return () => subscription.remove()
}
