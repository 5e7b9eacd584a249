import type { PictureCache } from './PictureCache'

type ExpoImage = typeof import('expo-image')

/** The store that the picture component reads from; a build without it downloads when a picture is shown. */
export function openPictureCache(): PictureCache {
  const pictures = loadPictures()
  return {
    async download(url) {
      const arrived = (await pictures?.Image.prefetch(url, 'disk')) ?? true
      return { status: arrived ? 200 : 404, finalUrl: url }
    },

    async empty() {
      await pictures?.Image.clearDiskCache()
    },
  }
}

function loadPictures(): ExpoImage | undefined {
  try {
    return require('expo-image')
  } catch {
    return undefined
  }
}
