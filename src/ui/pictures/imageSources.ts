import type { PictureSource } from './pictureSources'

export interface Sources {
  address: string | undefined
  sources: readonly PictureSource[]
  /** How wide the image is drawn, in points; without it the browser finds out. */
  width: number | undefined
  /** Among the first things on the screen; others fade in once they are loaded. */
  eager: boolean
}
