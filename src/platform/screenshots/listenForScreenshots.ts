import { requireOptionalNativeModule } from 'expo'
import { Platform } from 'react-native'

interface ScreenCaptureModule {
  addListener(event: 'onScreenshot', listener: () => void): { remove(): void }
}

/** Before Android 14 an app learns of screenshots only with access to all photos, which no newspaper should ask for. */
const isTold = () => Platform.OS === 'ios' || Number(Platform.Version) >= 34

/** The library hears only the first window that Android makes for the running app. Ours hears each. */
const teller = Platform.OS === 'ios' ? 'ExpoScreenCapture' : 'SeenPicture'

/** Tells of each picture that the reader takes of the screen, until the returned function is called. */
export function listenForScreenshots(listener: () => void): () => void {
  const native = isTold() ? requireOptionalNativeModule<ScreenCaptureModule>(teller) : undefined
  const subscription = native?.addListener('onScreenshot', listener)
  return () => subscription?.remove()
}
