import { isJsonObject } from '@/core/text/json'
import { stripHtmlToText } from '@/features/news/html/stripHtmlToText'

/** An article that an answer cites. */
export interface ChatbotSource {
  url: string
  title: string
  /** Seconds since 1970; 0 without a date. */
  publishedAt: number
  section: string
  imageUrl: string
}

export interface ChatbotResponse {
  /** Cites its sources as "[doc1]", "[doc2]" … */
  answer: string
  sources: ChatbotSource[]
}

/** Throws for whatever isn't an answer. */
export function readChatbotResponse(json: unknown): ChatbotResponse {
  if (!isJsonObject(json)) throw new TypeError('The answer is no object')
  const { answer, urls, filter } = json
  checkedText(filter)
  return {
    answer: checkedText(answer, 'No se encontró respuesta'),
    sources: Array.isArray(urls) ? urls.map(readSource) : [],
  }
}

function readSource(json: unknown): ChatbotSource {
  if (!isJsonObject(json)) return { url: String(json), title: '', publishedAt: 0, section: '', imageUrl: '' }
  const date = json.fechapublicacion ?? 0
  if (!Number.isInteger(date)) throw new TypeError('A source has a date that is no number')
  return {
    url: checkedText(json.url),
    title: stripHtmlToText(checkedText(json.titulo)),
    publishedAt: date as number,
    section: checkedText(json.seccion),
    imageUrl: checkedText(json.imagen),
  }
}

function checkedText(value: unknown, otherwise = ''): string {
  if (value === undefined || value === null) return otherwise
  if (typeof value !== 'string') throw new TypeError('A text of the answer is none')
  return value
}
