import { useEffect } from 'react'
import { tabletWidth, useScreen, useTheme } from '@/ui/theme'
import type { SystemUiController } from './SystemUiController'

/** For the root of the app: the system bars follow the theme, and only tablets turn. */
export function useSystemBars(controller: SystemUiController) {
  // A phone that lies on its side is as wide as a tablet.
  const isTablet = useScreen().shortestSide >= tabletWidth
  const { isDark, roles } = useTheme()
  const { background } = roles

  useEffect(() => {
    controller.applyOrientationLock({ isTablet, isDark, background })
  }, [controller, isTablet, isDark, background])
}
