import { NavigationBar } from 'expo-navigation-bar'
import {
  lockAsync,
  lockPlatformAsync,
  OrientationLock,
  supportsOrientationLockAsync,
} from 'expo-screen-orientation'
import { setStatusBarHidden, setStatusBarStyle } from 'expo-status-bar'
import { setBackgroundColorAsync } from 'expo-system-ui'
import { Platform } from 'react-native'
import { log } from '@/core/diagnostics/log'
import type { SystemBars } from './SystemBars'

const hasNavigationBar = Platform.OS === 'android'

/** Fire and forget: a device that refuses one of these keeps its own ways. */
export function openSystemBars(): SystemBars {
  return {
    show() {
      attempt(() => setStatusBarHidden(false))
      if (hasNavigationBar) attempt(() => NavigationBar.setHidden(false))
    },

    match(ground, isDark) {
      attempt(() => setStatusBarStyle(isDark ? 'light' : 'dark'))
      if (hasNavigationBar) attempt(() => NavigationBar.setStyle(isDark ? 'light' : 'dark'))
      attempt(() => setBackgroundColorAsync(ground))
    },

    allowOrientations(allowed) {
      attempt(() => lockOrientation(allowed))
    },
  }
}

/** Android's own numbers. Those behind the library's names turn the screen also for readers who have locked theirs. */
const android = { upright: 12, all: 13 }

/** iPhones can't stand on their heads, and refuse whatever includes it. */
async function lockOrientation(allowed: 'upright' | 'all') {
  if (Platform.OS === 'android')
    return lockPlatformAsync({ screenOrientationConstantAndroid: android[allowed] })
  const { ALL, DEFAULT, PORTRAIT_UP } = OrientationLock
  if (allowed === 'upright') return lockAsync(PORTRAIT_UP)
  await lockAsync((await supportsOrientationLockAsync(ALL)) ? ALL : DEFAULT)
}

function attempt(work: () => unknown) {
  Promise.resolve()
    .then(work)
    .catch((error) => log.debug(`The phone keeps its bars or its turn: ${error}`))
}
