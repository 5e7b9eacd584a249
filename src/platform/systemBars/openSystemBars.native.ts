import { Platform } from 'react-native'
import { log } from '@/core/diagnostics/log'
import { lockOrientation } from './lockOrientation.native'
import type { SystemBars } from './SystemBars'

/** Fire and forget: a device that lacks or refuses one of these keeps its own ways. */
export function openSystemBars(): SystemBars {
  const statusBar = load(() => require('expo-status-bar') as typeof import('expo-status-bar'))
  const hasNavigationBar = Platform.OS === 'android'
  const navigationBar = hasNavigationBar
    ? load(() => require('expo-navigation-bar') as typeof import('expo-navigation-bar'))
    : undefined
  const window = load(() => require('expo-system-ui') as typeof import('expo-system-ui'))
  const orientation = load(
    () => require('expo-screen-orientation') as typeof import('expo-screen-orientation'),
  )

  return {
    show() {
      attempt(() => statusBar?.setStatusBarHidden(false))
      attempt(() => navigationBar?.NavigationBar.setHidden(false))
    },

    match(ground, isDark) {
      attempt(() => statusBar?.setStatusBarStyle(isDark ? 'light' : 'dark'))
      attempt(() => navigationBar?.NavigationBar.setStyle(isDark ? 'light' : 'dark'))
      attempt(() => window?.setBackgroundColorAsync(ground))
    },

    allowOrientations(allowed) {
      attempt(() => orientation && lockOrientation(orientation, allowed))
    },
  }
}

function load<Sdk>(sdk: () => Sdk): Sdk | undefined {
  try {
    return sdk()
  } catch {
    return undefined
  }
}

function attempt(work: () => unknown) {
  Promise.resolve()
    .then(work)
    .catch((error) => log.debug(`The phone keeps its bars or its turn: ${error}`))
}
