import { requireOptionalNativeModule } from 'expo'
import { findNodeHandle, type ViewInstance } from 'react-native'
import { pictureOf } from './pictureOf'

interface SeenPictureModule {
  take(view: number): Promise<string>
}

/**
 * A part of the screen with the pictures in it, as the address of a PNG file. Android keeps these where no view can draw
 * them once more, and copies the screen itself: `modules/seen-picture`.
 */
export async function pictureAsSeen(view: ViewInstance): Promise<string> {
  const native = requireOptionalNativeModule<SeenPictureModule>('SeenPicture')
  return native ? native.take(findNodeHandle(view as never)!) : pictureOf(view)
}
