import type { ArticleBlock, ArticleBlockType } from '@/features/news/detail/ArticleBlock'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import type { BlockView } from './BlockView'
import { blockViews } from './blockViews'
import { Column } from './Column'

/** These reach beyond the column of text where the screen is narrow. Posts of any network are cards, and stay within. */
const wideBlocks = new Set<ArticleBlockType>(['carousel', 'videoCarousel'])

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
  return <Column isWide={wideBlocks.has(block.type)}>{view}</Column>
}
