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

export function suggestedLinkCardFromJson({ image, title, text, links }: JsonMap): SuggestedLinkCard {
  const card = { image: textOf(image), title: wordsOf(title), text: wordsOf(text) }
  if (!card.image && !card.title && !card.text)
    throw new TypeError('A recommendation needs something to show')
  return {
    ...card,
    url:
      mapsOf(links)
        .map(({ url }) => textOf(url))
        .find(Boolean) ?? '',
  }
}
