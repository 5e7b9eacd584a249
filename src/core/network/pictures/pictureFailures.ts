import type { PictureAnswer } from '@/platform/pictureCache/PictureCache'

/** The grey stand-ins that the content servers send for a missing picture. */
const placeholderMarkers = [
  '/404.jpg',
  '/404.png',
  '/images/404',
  '/images/default',
  '/default.jpg',
  '/default.png',
  '/sin-foto',
  '/sin_foto',
  '/no-foto',
  '/no_foto',
  '/noimage',
  '/no-image',
  '/placeholder',
  '/bundles/davavuduv/images',
]

const storageFailurePhrases = [
  'database or disk is full',
  'unable to open database file',
  'sqflitedarwindatabase',
  // The phones' own words for a full or unreadable store.
  'no space left on device',
  'enospc',
]

export class PictureDownloadError extends Error {
  override readonly name = 'PictureDownloadError'

  constructor(
    readonly status: number,
    message: string,
    readonly url: string,
  ) {
    super(message)
  }
}

export function isPlaceholderPicture(url: string): boolean {
  const address = url.toLowerCase()
  return placeholderMarkers.some((marker) => address.includes(marker))
}

/** Why an answer is no picture; nothing when it is one. 304 means that the kept one still holds. */
export function pictureFailure({ status, finalUrl }: PictureAnswer): PictureDownloadError | undefined {
  const isPicture = (status >= 200 && status <= 299) || status === 304
  if (!isPicture) return new PictureDownloadError(status, 'HTTP error', finalUrl)
  return isPlaceholderPicture(finalUrl)
    ? new PictureDownloadError(404, 'Fallback content', finalUrl)
    : undefined
}

/** True when the device could not store the picture, whatever the network did. */
export function isPictureStorageFailure(error: unknown): boolean {
  const text = String(error).toLowerCase()
  return storageFailurePhrases.some((phrase) => text.includes(phrase))
}
