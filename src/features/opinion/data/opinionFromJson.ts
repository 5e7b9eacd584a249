import { log } from '@/core/diagnostics/log'
import { isJsonObject, readEach } from '@/core/text/json'
import type { Board } from '@/features/boards/model/Board'
import { boardFromJson } from '@/features/boards/model/boardFromJson'
import type { Article } from '@/features/news/model/Article'
import { articleFromJson } from '@/features/news/model/articleFromJson'
import type { OpinionData, OpinionDay } from './OpinionDay'

/** The week's pieces and the cartoons stand in one list of boards; other boards are not for this page. */
export function opinionDataFromJson(json: unknown): OpinionData {
  const days: OpinionDay[] = []
  let caricatures: Board | undefined
  for (const board of Array.isArray(json) ? json.map(objectOf) : []) {
    if (board.board === 'opinion' && board.content != null) days.push(...daysFrom(objectOf(board.content)))
    else if (board.board === 'caricaturas') caricatures = boardFromJson(board)
  }
  return { days, caricatures }
}

function daysFrom(content: Record<string, unknown>): OpinionDay[] {
  return Object.keys(content)
    .sort()
    .flatMap((key) => {
      if (content[key] == null) return []
      const { name, articles = [] } = objectOf(content[key])
      if (name == null) return []
      if (typeof name !== 'string' || !Array.isArray(articles)) throw new TypeError(`Unreadable day "${key}"`)
      return [{ key, name, articles: opinionArticlesFromJson(articles) }]
    })
}

/** A damaged piece costs that piece. */
export function opinionArticlesFromJson(json: unknown): Article[] {
  if (!Array.isArray(json)) return []
  return readEach(json, articleFromJson, (error) => log.debug(`Error parsing article: ${error}`))
}

function objectOf(value: unknown): Record<string, unknown> {
  if (!isJsonObject(value)) throw new TypeError('Unreadable opinion feed')
  return value
}
