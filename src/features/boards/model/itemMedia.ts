import { extractImageDimensionsFromUrl } from '@/core/text/imageAddresses'
import type { Article } from '@/features/news/model/Article'
import { isYouTubeLink } from '@/features/news/model/youtubeLinks'

/** An upright tablet's whole column, so that the picture never ends just short of it. */
export const widestLeadPicture = 800

export const widePicture = 16 / 9

/** An item that stands for an embedded page. */
export function isIframeItem({ type, mediaUrl }: Article): boolean {
  return type.trim().toLowerCase() === 'iframe' && mediaUrl.trim() !== ''
}

export function hasYouTubeVideo({ videoUrl }: Article): boolean {
  return isYouTubeLink(videoUrl)
}

/** What a card shows: a picture, or the still of a video. */
export interface CardMedia {
  readonly picture: string
  readonly isVideo: boolean
}

/** What a feed has in the place of a film may be a picture. A film or a page would leave an empty frame. */
const pictureAmong = (found: string) =>
  /\.(?:avif|gif|jpe?g|png|svg|webp)\b/i.test(found) ? found.trim() : ''

/** The editors' own picture stands for a video too: YouTube's still is small, and helps out where they have none. */
export function cardMediaOf(article: Article): CardMedia {
  const { image, videoUrl } = article
  if (hasYouTubeVideo(article)) return { picture: image || youtubeStill(videoUrl), isVideo: true }
  return { picture: image || pictureAmong(videoUrl), isVideo: false }
}

/** A lead card shows the first picture of the gallery rather than the one cut for lists. */
export function leadMediaOf(article: Article): CardMedia {
  const { image, images = [], videoUrl } = article
  if (hasYouTubeVideo(article)) return cardMediaOf(article)
  return { picture: images[0]?.url || image || pictureAmong(videoUrl), isVideo: false }
}

/** The first picture that an emergency's lead story has anywhere. */
export function emergencyMediaOf(article: Article): CardMedia {
  const { image, sourceImage, images = [], mediaUrl, videoUrl, type } = article
  const video = [videoUrl, mediaUrl].find(isYouTubeLink)
  const picture = [image, sourceImage, images[0]?.url].find((url) => url?.trim())
  const isVideo = video !== undefined || /^(play_)?video_detail$/i.test(type.trim())
  return { picture: picture ?? (video ? youtubeStill(video) : pictureAmong(videoUrl)), isVideo }
}

function youtubeStill(address: string): string {
  const id = /(?:v=|youtu\.be\/|\/(?:embed|shorts|live|v)\/)([\w-]{11})/.exec(address)?.[1]
  return id ? `https://i.ytimg.com/vi/${id}/hqdefault.jpg` : ''
}

export type PictureShape = { aspectRatio: number } | { height: number }

const tallestPicture = 2_000

/**
 * The room of a picture before it has arrived: nothing on the page moves when it does. Upright pictures keep
 * their proportions, as far as that is no endless way down; all others are 16:9.
 */
export function pictureShape(url: string, width: number): PictureShape {
  const size = extractImageDimensionsFromUrl(url)
  if (!size || size.width >= size.height) return { aspectRatio: widePicture }
  return { aspectRatio: Math.max(size.width / size.height, width / tallestPicture) }
}

/** By the file's name: the paper's own is in the address of every picture. */
const emblem = /(?:[^a-z\d]logo|kovarelo|\.svg)[^/]*$/i

/** Emblems and upright pictures lose too much when they are cut to a wide frame. */
export function fitInWideFrame(url: string): 'cover' | 'contain' {
  const size = extractImageDimensionsFromUrl(url)
  return emblem.test(url) || (size && size.width < size.height) ? 'contain' : 'cover'
}
