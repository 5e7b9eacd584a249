import type { ArticleBlock } from '@/features/news/detail/ArticleBlock'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import type { Article } from '@/features/news/model/Article'
import { dateOf } from '@/features/news/model/feedDates'

/** The head of an article from what a list shows of it, to stand there while the text is on its way. */
export function previewDetail(article: Article, imageUrl = ''): ArticleDetail {
  const subtitle = article.epigraph || article.lead
  const image = article.image || imageUrl
  // Lists put a mark before some headlines, "EN VIVO | Titular", that the article itself doesn't have.
  const title = article.title.replace(/^[^|]* \| /, '')
  const blocks: ArticleBlock[] = [{ type: 'title', data: { text: title } }]
  if (subtitle) blocks.push({ type: 'subtitle', data: { text: subtitle } })
  if (image) blocks.push({ type: 'mainImage', data: { url: image } })
  return {
    id: article.id,
    title,
    partner: article.partner,
    seoReach: false,
    url: article.mediaUrl,
    contentType: article.contentType,
    publishedAt: dateOf(article.publishedAt),
    mainImageUrl: image,
    imageIa: article.imageIa,
    author: article.author ?? '',
    section: article.section,
    category: article.category,
    subcategory: '',
    type: article.type,
    blocks,
    authors: article.authors?.filter(({ name }) => name !== '') ?? [],
    tags: [],
  }
}
