import { requireOptionalNativeModule } from 'expo'
import { Platform } from 'react-native'

interface ScreenCaptureModule {
  addListener(event: 'onScreenshot', listener: () => void): { remove(): void }
}

/**
 * Before Android 14 an app learns of screenshots only with access to all photos, which no newspaper should ask for:
 * there the library isn't even loaded.
 */
const isTold = () => Platform.OS === 'ios' || Number(Platform.Version) >= 34

/** Tells of each picture that the reader takes of the screen, until the returned function is called. */
export function listenForScreenshots(listener: () => void): () => void {
  const native = isTold() ? requireOptionalNativeModule<ScreenCaptureModule>('ExpoScreenCapture') : undefined
  const subscription = native?.addListener('onScreenshot', listener)
  return () => subscription?.remove()
}
