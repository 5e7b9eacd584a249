import { isJsonObject } from '@/core/text/json'
import { type JsonMap, stringOr, wordsOf } from './jsonValues'

/** A card that recommends a page: a newsletter, a channel, a special. */
export interface SuggestedLinkCard {
  readonly image: string
  readonly title: string
  readonly text: string
  /** "" leads to the newspaper's channel. */
  readonly url: string
}

export function suggestedLinkCardFromJson(json: JsonMap): SuggestedLinkCard {
  const first = Array.isArray(json.links) ? json.links[0] : undefined
  return {
    image: stringOr(json.image),
    title: wordsOf(json.title),
    text: wordsOf(json.text),
    url: isJsonObject(first) ? stringOr(first.url) : '',
  }
}
