import type { Board } from '@/features/boards/model/Board'
import type { Article } from '@/features/news/model/Article'

/** The opinion pieces of one weekday. */
export interface OpinionDay {
  readonly key: string
  /** "Lunes" */
  readonly name: string
  readonly articles: readonly Article[]
}

/** A week of opinion. */
export interface OpinionData {
  readonly days: readonly OpinionDay[]
  readonly caricatures?: Board
}
