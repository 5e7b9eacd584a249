import { useEffect } from 'react'
import { useIsTablet, useTheme } from '@/ui/theme'
import type { SystemUiController } from './SystemUiController'

/** For the root of the app: the system bars follow the theme, and only tablets turn. */
export function useSystemBars(controller: SystemUiController) {
  const isTablet = useIsTablet()
  const { isDark, roles } = useTheme()
  const { background } = roles

  useEffect(() => {
    controller.applyOrientationLock({ isTablet, isDark, background })
  }, [controller, isTablet, isDark, background])
}
