import { isJsonObject, parseJsonLeniently, trimmedText } from '@/core/text/json'

export interface FaqItem {
  readonly question: string
  /** Paragraphs, lists, links and emphasis only. */
  readonly answerHtml: string
}

/** Incomplete questions don't count, and one that stands there twice counts once. */
export function parseFaqItems(text: string): FaqItem[] {
  const list = parseJsonLeniently(text)
  if (!Array.isArray(list)) return []
  const items = list
    .filter(isJsonObject)
    .map((item) => ({ question: trimmedText(item.question), answerHtml: trimmedText(item.answerHtml) }))
    .filter((item) => item.question !== '' && item.answerHtml !== '')
  return [...new Map(items.map((item) => [item.question, item])).values()]
}
