import { isJsonObject } from '@/core/text/json'
import { optionalText, stringOr, textOf } from './jsonValues'

/** An item of the spoken short-news feed. */
interface ExpressAudioItem {
  readonly id: number
  readonly image: string
  readonly imageIa?: string
  readonly title: string
  readonly url: string
  readonly date: string
  readonly type?: string
}

export function expressAudioItemFromJson(json: unknown): ExpressAudioItem {
  if (!isJsonObject(json)) throw new TypeError('An express audio item must be an object')
  const { id, title, url } = json
  if (!Number.isInteger(id) || typeof title !== 'string' || typeof url !== 'string') {
    throw new TypeError('An express audio item needs an id, a title and an address')
  }
  return {
    id: id as number,
    image: textOf(json.image).trim(),
    imageIa: textOf(json.image_ia).trim() || undefined,
    title,
    url,
    date: stringOr(json.date),
    type: optionalText(json.type),
  }
}
