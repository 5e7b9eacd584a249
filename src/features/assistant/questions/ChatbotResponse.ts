import { isJsonObject, type JsonMap, listOf, requiredMap, textOf } from '@/core/text/json'
import { epochSecondsOf } from '@/features/news/model/feedDates'
import { wordsOf } from '@/features/news/model/jsonValues'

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
  const { answer, urls } = requiredMap(json)
  if (typeof (answer ?? '') !== 'string') throw new TypeError('The answer is no text')
  return {
    // An empty one says that nothing is known.
    answer: answer === undefined || answer === null ? 'No se encontró respuesta' : textOf(answer),
    // The answer counts them, so a damaged one keeps its place.
    sources: (listOf(urls) ?? []).map(readSource),
  }
}

function readSource(json: unknown): ChatbotSource {
  const source: JsonMap = isJsonObject(json) ? json : { url: json }
  return {
    url: textOf(source.url),
    title: wordsOf(source.titulo),
    publishedAt: epochSecondsOf(source.fechapublicacion) ?? 0,
    section: wordsOf(source.seccion),
    imageUrl: textOf(source.imagen),
  }
}
