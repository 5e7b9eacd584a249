import type * as ScreenOrientation from 'expo-screen-orientation'
import { Platform } from 'react-native'

/** Android's own numbers. Those behind the library's names turn the screen also for readers who have locked theirs. */
const android = { upright: 12, all: 13 }

/** iPhones can't stand on their heads, and refuse whatever includes it. */
export async function lockOrientation(library: typeof ScreenOrientation, allowed: 'upright' | 'all') {
  if (Platform.OS === 'android')
    return library.lockPlatformAsync({ screenOrientationConstantAndroid: android[allowed] })
  const { ALL, DEFAULT, PORTRAIT_UP } = library.OrientationLock
  if (allowed === 'upright') return library.lockAsync(PORTRAIT_UP)
  await library.lockAsync((await library.supportsOrientationLockAsync(ALL)) ? ALL : DEFAULT)
}
