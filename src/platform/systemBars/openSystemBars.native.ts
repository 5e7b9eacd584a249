import { requireOptionalNativeModule } from 'expo'
import {
  lockAsync,
  lockPlatformAsync,
  OrientationLock,
  supportsOrientationLockAsync,
} from 'expo-screen-orientation'
import { setStatusBarHidden } from 'expo-status-bar'
import { setBackgroundColorAsync } from 'expo-system-ui'
import { Platform } from 'react-native'
import { log } from '@/core/diagnostics/log'
import type { SystemBars } from './SystemBars'
import { matchHead } from './useDarkHead.native'

/**
 * Only Android has one. The JavaScript of `expo-navigation-bar` says nothing twice, but a window that the phone has made anew
 * never heard the first time.
 */
interface NavigationBar {
  setHidden(isHidden: boolean): Promise<void>
  setStyle(buttons: 'light' | 'dark'): Promise<void>
}

/** Fire and forget: a device that refuses one of these keeps its own ways. */
export function openSystemBars(): SystemBars {
  const navigationBar = requireOptionalNativeModule<NavigationBar>('ExpoNavigationBar')
  return {
    show() {
      attempt(() => setStatusBarHidden(false))
      attempt(() => navigationBar?.setHidden(false))
    },

    match(ground, isDark) {
      attempt(() => matchHead(isDark.head))
      attempt(() => navigationBar?.setStyle(isDark.foot ? 'light' : 'dark'))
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
  // Asked for both: otherwise an upright page would overtake the wish of the one that it takes the place of.
  const everyWay = (await supportsOrientationLockAsync(ALL)) ? ALL : DEFAULT
  await lockAsync(allowed === 'upright' ? PORTRAIT_UP : everyWay)
}

function attempt(work: () => unknown) {
  Promise.resolve()
    .then(work)
    .catch((error) => log.debug(`The phone keeps its bars or its turn: ${error}`))
}
