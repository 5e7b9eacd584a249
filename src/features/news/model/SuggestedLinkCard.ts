import { isJsonObject, type JsonMap, listOf, textOf } from '@/core/text/json'
import { wordsOf } from './jsonValues'

/** A card that recommends a page: a newsletter, a channel, a special. */
export interface SuggestedLinkCard {
  readonly image: string
  readonly title: string
  readonly text: string
  /** That of its first link alone: "" leads to the newspaper's channel. */
  readonly url: string
}

export function suggestedLinkCardFromJson({ image, title, text, links }: JsonMap): SuggestedLinkCard {
  const card = { image: textOf(image), title: wordsOf(title), text: wordsOf(text) }
  if (!card.image && !card.title && !card.text)
    throw new TypeError('A recommendation needs something to show')
  const [first] = listOf(links) ?? []
  return {
    ...card,
    url: isJsonObject(first) ? textOf(first.url) : '',
  }
}
