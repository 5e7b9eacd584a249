import { formatDateSpanish } from '@/core/time/spanishDates'
import type { ChatbotSource } from '../questions/ChatbotResponse'

/** An address as Markdown takes it: a blank or a bracket would end it. */
const linked = (url: string) => url.trim().replace(/[ ()]/g, (mark) => `%${mark.charCodeAt(0).toString(16)}`)

/** The answer as one text in Markdown: its marks lead to the articles, which follow with picture, title and date. */
export function formatAnswer(answer: string, given: readonly ChatbotSource[]): string {
  const sources = given.map((source) => ({ ...source, url: linked(source.url) }))
  const cited = sources.reduce(
    (text, { title, url }, index) => text.replaceAll(`[doc${index + 1}]`, () => url && `[${title}](${url})`),
    answer,
  )
  const cards = sources.map((source) => source.url && `${card(source)}\n`).join('')
  return (cards ? `${cited}\n\n${cards}` : cited).trim()
}

function card({ url, title, section, imageUrl, publishedAt }: ChatbotSource): string {
  const date = publishedAt > 0 ? `_${formatDateSpanish(new Date(publishedAt * 1000), 'd MMMM y')}_` : ''
  return `[![${title}](${imageUrl})](${url})  \n**[${title}](${url})**  \n_${section}_  \n${date}\n\n`
}

const nothingKnown = [
  'no hay información disponible',
  'no se encontró información',
  'sin resultados',
  'no tengo información',
  'no puedo proporcionar información',
  'información no disponible',
  'no hay datos',
]

export function isNoInformationAnswer(answer: string): boolean {
  const text = answer.trim().toLowerCase()
  return text === '' || nothingKnown.some((phrase) => text.includes(phrase))
}
