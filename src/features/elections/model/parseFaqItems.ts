import { isJsonObject, parseJsonLeniently, trimmedText } from '@/core/text/json'

export interface FaqItem {
  readonly question: string
  /** Paragraphs, lists, links and emphasis only. */
  readonly answerHtml: string
}

/** Incomplete questions don't count. */
export function parseFaqItems(text: string): FaqItem[] {
  const list = parseJsonLeniently(text)
  if (!Array.isArray(list)) return []
  return list
    .filter(isJsonObject)
    .map((item) => ({ question: trimmedText(item.question), answerHtml: trimmedText(item.answerHtml) }))
    .filter((item) => item.question !== '' && item.answerHtml !== '')
}
