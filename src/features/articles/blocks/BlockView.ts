import type { ComponentType, ReactNode } from 'react'
import type { ArticleBlock, ArticleBlockType, BlockDataByType } from '@/features/news/detail/ArticleBlock'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'

export interface BlockViewProps<T extends ArticleBlockType> {
  type: T
  data: BlockDataByType[T]
  article: ArticleDetail
  /** Draws the blocks that lie inside this one. */
  renderBlock: (block: ArticleBlock) => ReactNode
}

export type BlockView<T extends ArticleBlockType> = ComponentType<BlockViewProps<T>>
