import { Dimensions, PixelRatio, Platform, type ViewInstance } from 'react-native'
import { captureRef } from 'react-native-view-shot'

/** More dots than this only make the picture heavy. */
const sharpest = 3

/** What a view shows, as the address of a PNG file. Rejects while there is nothing to see. */
export async function pictureOf(view: ViewInstance): Promise<string> {
  const address = await captureRef({ current: view as never }, { format: 'png', ...(await boundsOf(view)) })
  // Android names the file, iOS its path.
  return address.startsWith('/') ? `file://${address}` : address
}

/** Only Android takes them in dots, and only its screens have so many. */
async function boundsOf(view: ViewInstance): Promise<{ width?: number; height?: number }> {
  if (Platform.OS !== 'android' || PixelRatio.get() <= sharpest) return {}
  const size = await new Promise<{ width: number; height: number }>((resolve) =>
    view.measureInWindow((_x, _y, width, height) => resolve({ width, height })),
  )
  const { width = Dimensions.get('window').width, height } = size
  return height > 0 ? { width: Math.round(width * sharpest), height: Math.round(height * sharpest) } : {}
}
