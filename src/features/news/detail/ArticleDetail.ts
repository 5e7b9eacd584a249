import type { ArticleAuthor } from '../model/Article'
import type { ArticleBlock, ArticleBlockType, BlockOf } from './ArticleBlock'

export interface ArticleTag {
  readonly name: string
  readonly slug: string
}

/** One opened article: what stands above it, and its text as a list of blocks. */
export interface ArticleDetail {
  readonly id: number
  readonly title: string
  readonly partner: string
  readonly seoReach: boolean
  /** Only subscribers may read all of it. */
  readonly isPremium?: boolean
  readonly url: string
  readonly contentType: string
  readonly publishedAt?: Date
  readonly lastModifiedAt?: Date
  readonly mainImageUrl: string
  readonly imageIa?: string
  readonly author: string
  readonly section: string
  readonly category: string
  readonly subcategory: string
  readonly type: string
  readonly blocks: readonly ArticleBlock[]
  readonly authors: readonly ArticleAuthor[]
  readonly tags: readonly ArticleTag[]
}

export function firstBlock<T extends ArticleBlockType>(
  blocks: readonly ArticleBlock[],
  type: T,
): BlockOf<T> | undefined {
  return blocks.find((block) => block.type === type) as BlockOf<T> | undefined
}
