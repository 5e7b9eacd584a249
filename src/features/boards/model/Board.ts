import type { Article, ArticleSponsor } from '@/features/news/model/Article'

/** One block of the front page or of a section: a named group of items whose identifier decides its look. */
export interface Board {
  /** Normalised: trimmed and in lower case. May be empty. */
  readonly board: string
  /** The title without markup. May be empty. */
  readonly name: string
  readonly articles: readonly Article[]
  readonly sponsor?: ArticleSponsor
}
