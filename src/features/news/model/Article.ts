import { isJsonObject } from '@/core/text/json'

export interface ArticleAuthor {
  readonly name: string
  readonly image: string
  readonly description: string
  /** The person's post: "Periodista". */
  readonly cargo: string
  /** The author's page, absolute or relative to the site. */
  readonly slug: string
  readonly mail: string
}

export interface ArticleImage {
  readonly url?: string
  readonly caption?: string
  readonly credit?: string
}

export interface ArticleSponsor {
  readonly text?: string
  readonly image?: string
  readonly href?: string
}

export interface RelatedLink {
  readonly href: string
  readonly text: string
  readonly type: string
}

export type OpinionKind = 'editorial' | 'opinion' | 'carta'

/**
 * The one article record of the app: whatever a list, a board or a player shows of an article.
 * The opened article with its blocks is an `ArticleDetail`.
 */
export interface Article {
  /** 0 for items that are no article of ours, such as links to other sites. */
  readonly id: number
  readonly title: string
  readonly epigraph: string
  readonly type: string
  readonly partner: string
  /** The article's own address, or that of the page or player that it stands for. */
  readonly mediaUrl: string
  readonly contentType: string
  /** Epoch seconds; 0 when the feed gives no date. */
  readonly publishedAt: number
  readonly editor: string
  /** The picture meant for the app. */
  readonly image: string
  /** The picture of the website. */
  readonly sourceImage: string
  /** What the picture shows, for those who can't see it. */
  readonly imageIa: string
  readonly videoUrl: string
  readonly durationSeconds?: number
  readonly htmlContent?: string
  readonly author?: string
  readonly section: string
  readonly category: string
  /** In opinion lists the byline, elsewhere the short text. */
  readonly text: string
  readonly audioUrl: string
  readonly lead: string
  /** The lead line by line, where the editors wrote it so. */
  readonly leadLines?: readonly string[]
  readonly authors?: readonly ArticleAuthor[]
  readonly images?: readonly ArticleImage[]
  readonly sponsor?: ArticleSponsor
  readonly template: string
  readonly autoplay: boolean
  readonly hasAudio: boolean
  readonly relatedLinks?: readonly RelatedLink[]
  readonly isEditorial: boolean
  readonly opinionKind?: OpinionKind
}

/** Two records are the same article when their ids agree, whatever else has been edited since. */
export function isSameArticle(a: Pick<Article, 'id'>, b: Pick<Article, 'id'>): boolean {
  return a.id === b.id
}

export function isArticle(value: unknown): value is Article {
  return isJsonObject(value) && typeof value.id === 'number' && typeof value.title === 'string'
}
