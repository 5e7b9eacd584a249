import { isJsonObject, type JsonMap, textOf } from '@/core/text/json'
import type { ArticleImage } from '../model/Article'
import { optionalWords } from '../model/jsonValues'
import { isPlaceholderImageUrl } from '../model/placeholderImage'

/** The article's own picture; a grey stand-in only when there is nothing better. */
export function resolveMainImageUrl({ image_app, image, image_ia }: JsonMap): string {
  const own = pickUsableImageUrl([textOf(image_app), textOf(image)])
  // Mostly the words that describe the picture.
  const other = textOf(image_ia).trim()
  return own || (/^https?:/i.test(other) ? other : '')
}

/** The article's author wrote it. Who took the picture only a picture block knows. */
export function articleImageOf(json: JsonMap, url: string): ArticleImage {
  return { url, caption: optionalWords(json.description) }
}

/** The content of a main picture block, with the article's picture where the block has none worth showing. */
export function completeMainImage(content: unknown, json: JsonMap, mainImageUrl: string): unknown {
  if (!isJsonObject(content) || mainImageUrl === '') return content
  const own = textOf(content.image).trim()
  const isVideo = textOf(json.type).trim().toLowerCase() === 'video_detail'
  return own === '' || isPlaceholderImageUrl(own) || isVideo ? { ...content, image: mainImageUrl } : content
}

/** The first picture that shows something; a grey stand-in when all are. "" when there is none. */
export function pickUsableImageUrl(candidates: readonly (string | undefined)[]): string {
  const urls = candidates.map((url) => (url ?? '').trim()).filter((url) => url !== '')
  return urls.find((url) => !isPlaceholderImageUrl(url)) ?? urls[0] ?? ''
}
