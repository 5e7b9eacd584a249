import { readEach } from '@/core/text/readEach'
import { boardFromJson } from '@/features/boards/model/boardFromJson'
import type { Article } from '@/features/news/model/Article'
import { articleItemFromJson } from '@/features/news/model/articleFromJson'
import { mapsOf, wordsOf } from '@/features/news/model/jsonValues'
import type { OpinionData, OpinionDay } from './OpinionDay'

/**
 * The week's pieces and the cartoons stand in one list of boards; other boards are not for this page. Of two boards of
 * cartoons the later one holds, unless it has none.
 */
export function opinionDataFromJson(json: unknown): OpinionData {
  const boards = mapsOf(json)
  const cartoons = boards.filter(({ board }) => board === 'caricaturas').map(boardFromJson)
  return {
    days: boards.flatMap(({ board, content }) => (board === 'opinion' ? daysFrom(content) : [])),
    caricatures: cartoons.filter(({ articles }) => articles.length > 0).at(-1),
  }
}

/** In the order of their keys. One without pieces may be `null` or an empty list: that is no damage. */
function daysFrom(content: unknown): OpinionDay[] {
  const days = Object.entries(Object(content)).sort(([one], [other]) => (one < other ? -1 : 1))
  return days.flatMap(([key, day]) => {
    const { name, articles } = Object(day)
    return wordsOf(name) ? { key, name: wordsOf(name), articles: opinionArticlesFromJson(articles) } : []
  })
}

export const opinionArticlesFromJson = (json: unknown): Article[] => readEach(json, articleItemFromJson)
