import { useEffect } from 'react'
import { Dimensions } from 'react-native'
import { tabletWidth, useTheme } from '@/ui/theme'
import type { SystemUiController } from './SystemUiController'

/** For the root of the app: the system bars follow the theme and black pages, and only tablets turn. */
export function useSystemBars(controller: SystemUiController, isOnBlack: boolean) {
  // A phone that lies on its side is as wide as a tablet, and a tablet may show the app in a narrow window.
  const { width, height } = Dimensions.get('screen')
  const isTablet = Math.min(width, height) >= tabletWidth
  const theme = useTheme()
  const isDark = isOnBlack || theme.isDark
  const { background } = theme.roles

  useEffect(() => {
    controller.applyOrientationLock({ isTablet, isDark, background })
  }, [controller, isTablet, isDark, background])
}
