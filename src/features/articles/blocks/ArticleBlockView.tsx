import type { ArticleBlock, ArticleBlockType } from '@/features/news/detail/ArticleBlock'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import type { BlockView } from './BlockView'
import { blockViews } from './blockViews'
import { Column } from './Column'

/** These reach beyond the column of text where the screen is narrow. */
const wideBlocks = new Set<ArticleBlockType>([
  'mainImage',
  'image',
  'verticalImage',
  'carousel',
  'video',
  'youtube',
])

export function ArticleBlockView({ block, article }: { block: ArticleBlock; article: ArticleDetail }) {
  // The table gives each kind the view of its own data; the compiler can't follow that through a union.
  const View = blockViews[block.type] as BlockView<ArticleBlockType>
  const view = (
    <View
      {...block}
      article={article}
      renderBlock={(inner) => <ArticleBlockView block={inner} article={article} />}
    />
  )
  if (block.type === 'videoCarousel') return <Column isWide>{view}</Column>
  return wideBlocks.has(block.type) ? view : <Column>{view}</Column>
}
