import { isJsonObject } from '@/core/text/json'
import { optionalText, stringOr, textOf, wordsOf } from '@/features/news/model/jsonValues'

/** One of the day's ten most important news, with a picture and a spoken version. */
export interface ExpressNewsItem {
  readonly id: number
  readonly title: string
  /** The article's address on the site. */
  readonly url: string
  /** As it came in the feed. */
  readonly date: string
  readonly image: string
  readonly type?: string
  /** A recording made for the bulletin; "" where the article's own is heard. */
  readonly audioUrl: string
}

export function expressNewsItemFromJson(json: unknown): ExpressNewsItem {
  if (!isJsonObject(json)) throw new TypeError('An item of the bulletin must be an object')
  const { id, title, url } = json
  if (!Number.isInteger(id) || typeof title !== 'string' || typeof url !== 'string') {
    throw new TypeError('An item of the bulletin needs an id, a title and an address')
  }
  return {
    id: id as number,
    title: wordsOf(title),
    url,
    date: stringOr(json.date),
    image: textOf(json.image).trim() || addressIn(json.image_ia),
    type: optionalText(json.type),
    audioUrl: textOf(json.audio_url).trim(),
  }
}

/** Some editions give a second picture here, others the words for those who can't see the first one. */
function addressIn(value: unknown): string {
  const text = textOf(value).trim()
  return /^(https?:)?\//i.test(text) ? text : ''
}
