import { days, hours, minutes } from '@/core/time/durations'
import { blocksText } from '@/features/news/html/parseHtml'
import { readMarkdown } from '../answers/readMarkdown'

const units: [length: number, one: string, many: string][] = [
  [7 * days, 'semana', 'semanas'],
  [days, 'día', 'días'],
  [hours, 'hora', 'horas'],
  [minutes, 'minuto', 'minutos'],
]

/** "3 horas" for a question asked three hours ago. */
export function timeAgoLabel(timestamp: number, now = Date.now()): string {
  const age = now - timestamp
  for (const [length, one, many] of units) {
    const count = Math.floor(age / length)
    if (count >= 1) return `${count} ${count === 1 ? one : many}`
  }
  return 'Ahora'
}

/** An answer in Markdown as one line of plain text, without the articles that it comes from. */
export function previewText(answer: string): string {
  return readMarkdown(answer)
    .map((block) => {
      if (block.kind === 'table') return blocksText([block])
      return 'words' in block ? block.words.map(({ text }) => text).join('') : ''
    })
    .join(' ')
    .replace(/\s+/g, ' ')
    .trim()
}
