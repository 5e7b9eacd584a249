import { type JsonMap, textOf } from '@/core/text/json'
import { readArticleId } from '@/features/news/model/articleFromJson'
import { wordsOf } from '@/features/news/model/jsonValues'

/** One of the day's ten most important news, with a picture and a spoken version. */
export interface ExpressNewsItem {
  readonly id: number
  readonly title: string
  /** The article's address on the site. */
  readonly url: string
  /** As it came in the feed. */
  readonly date: string
  readonly image: string
  /** For lists, such as that of what the reader has saved. */
  readonly thumbnail: string
  readonly type?: string
  /** A recording made for the bulletin; "" where the article's own is heard. */
  readonly audioUrl: string
  /** For subscribers only. */
  readonly isPremium: boolean
}

export function expressNewsItemFromJson(json: JsonMap): ExpressNewsItem {
  const id = readArticleId(json.id)
  const title = wordsOf(json.title)
  // A made-up id has no article behind it.
  if (!id || title === '') throw new TypeError('An item of the bulletin needs an id and a title')
  const image = textOf(json.image).trim()
  const otherImage = addressIn(json.image_ia)
  return {
    id,
    title,
    url: textOf(json.url),
    date: textOf(json.date),
    image: image || otherImage,
    thumbnail: otherImage || image,
    type: textOf(json.type) || undefined,
    audioUrl: textOf(json.audio_url).trim(),
    isPremium: json.premium === true,
  }
}

/** Some editions give a second picture here, others the words for those who can't see the first one. */
function addressIn(value: unknown): string {
  const text = textOf(value).trim()
  return /^(https?:)?\//i.test(text) ? text : ''
}
