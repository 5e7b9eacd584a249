import { plainLetters } from '@/core/text/plainLetters'
import type { ArticleBlock } from '@/features/news/detail/ArticleBlock'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { hasContent } from '@/features/news/detail/hasContent'
import { type Article, isSameArticle } from '@/features/news/model/Article'
import type { SideModule } from '../data/SideModule'

const otherSigns = /[^a-z0-9]/g

/** "Más noticias" under any spelling: "MAS NOTICIAS", "Lo más noticias". */
function isMoreNews(name: string): boolean {
  return plainLetters(name).replace(otherSigns, '').includes('masnoticias')
}

const isMoreNewsBlock = (block: ArticleBlock) =>
  block.type === 'relatedArticle' && isMoreNews(block.data.title)

/** An article shows one "Más noticias": the first in its text … */
export function withoutRepeatedMoreNews(blocks: readonly ArticleBlock[]): readonly ArticleBlock[] {
  const first = blocks.findIndex(isMoreNewsBlock)
  return blocks.filter((block, index) => index === first || !isMoreNewsBlock(block))
}

/**
 * … or, when the text has none, the first under it. No list repeats the article or what its text recommends, nor has a card
 * that leads nowhere: those without an address are for the newspaper's channel.
 */
export function visibleSideModules(
  modules: readonly SideModule[],
  article: ArticleDetail,
  hasChannel: boolean,
): SideModule[] {
  const recommended = article.blocks.flatMap((block) =>
    block.type === 'relatedArticle' ? block.data.articles : [],
  )
  const isKnown = (candidate: Article) =>
    candidate.id > 0 && [article, ...recommended].some((known) => isSameArticle(known, candidate))
  const isInText = article.blocks.filter(hasContent).some(isMoreNewsBlock)
  const first = isInText ? -1 : modules.findIndex(({ name }) => isMoreNews(name))
  return modules
    .filter(({ name }, index) => index === first || !isMoreNews(name))
    .map((module) => ({
      ...module,
      items: module.items.filter((item) =>
        item.kind === 'link' ? item.card.url !== '' || hasChannel : !isKnown(item.article),
      ),
    }))
    .filter(({ items }) => items.length > 0)
}
