import type { PictureCache } from './PictureCache'

/** The browser keeps pictures itself, as long as their servers allow; no page can empty that store. */
export function openPictureCache(): PictureCache {
  return {
    async download(url) {
      const response = await fetch(url, { headers: { Accept: 'image/*' } })
      // Only a picture that was read to its end is kept.
      await response.blob()
      return { status: response.status, finalUrl: response.url }
    },

    async empty() {},
  }
}
