import { type JsonMap, textOf } from '@/core/text/json'
import { mapsOf, wordsOf } from './jsonValues'

/** A card that recommends a page: a newsletter, a channel, a special. */
export interface SuggestedLinkCard {
  readonly image: string
  readonly title: string
  readonly text: string
  /** "" leads to the newspaper's channel. */
  readonly url: string
}

export function suggestedLinkCardFromJson(json: JsonMap): SuggestedLinkCard {
  return {
    image: textOf(json.image),
    title: wordsOf(json.title),
    text: wordsOf(json.text),
    url: textOf(mapsOf(json.links)[0]?.url),
  }
}
