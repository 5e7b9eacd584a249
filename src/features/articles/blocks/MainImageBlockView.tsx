import { plainLetters } from '@/core/text/plainLetters'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { pickUsableImageUrl } from '@/features/news/detail/mainImage'
import { isPlaceholderImageUrl } from '@/features/news/model/placeholderImage'
import { ArticleImageView } from './ArticleImageView'
import type { BlockViewProps } from './BlockView'

const opinionNames = new Set(['opinion', 'editorial', 'carta', 'cartas', 'columnistas', 'columnista'])

/** Pieces that stand for their author: without a picture of their own they show the author's. */
function isOpinionLikeArticle(article: ArticleDetail): boolean {
  const { type, contentType, section, category, subcategory } = article
  return [type, contentType, section, category, subcategory].some((name) =>
    opinionNames.has(plainLetters(name.trim())),
  )
}

export function MainImageBlockView({ data, article }: BlockViewProps<'mainImage'>) {
  const url = pickUsableImageUrl([data.url, article.mainImageUrl])
  const showsNothing = url === '' || isPlaceholderImageUrl(url)
  // A column without a picture is led by its author, who stands right below.
  if (showsNothing && isOpinionLikeArticle(article)) return null
  return <ArticleImageView image={{ ...data, url }} description={article.imageIa} eager />
}
