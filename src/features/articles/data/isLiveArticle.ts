import { type ArticleDetail, firstBlock } from '@/features/news/detail/ArticleDetail'

/** The newsroom's words for coverage that changes every few minutes. */
interface LiveArticleWords {
  readonly trustTags: readonly string[]
  readonly tagSlugs: readonly string[]
  readonly titleKeywords: readonly string[]
  readonly sections: readonly string[]
  readonly contentTypes: readonly string[]
}

const livePhrases = ['tiempo real', 'minuto a minuto', 'en vivo']

/** A live article is kept for a minute only; see `LiveArticleTracker`. */
export function isLiveArticle(article: ArticleDetail, words: LiveArticleWords): boolean {
  const trustTag = firstBlock(article.blocks, 'trust')?.data.title.toLowerCase()
  const title = article.title.toUpperCase()
  const subtitle = firstBlock(article.blocks, 'subtitle')?.data.text.toLowerCase() ?? ''
  const has = (list: readonly string[], text: string) =>
    list.some((item) => item.toLowerCase() === text.toLowerCase())
  return (
    (trustTag !== undefined && words.trustTags.some((tag) => trustTag.includes(tag.toLowerCase()))) ||
    firstBlock(article.blocks, 'mam') !== undefined ||
    article.tags.some(({ slug }) => has(words.tagSlugs, slug)) ||
    words.titleKeywords.some((keyword) => title.includes(keyword.toUpperCase())) ||
    has(words.sections, article.section) ||
    (has(words.contentTypes, article.contentType) && livePhrases.some((phrase) => subtitle.includes(phrase)))
  )
}
