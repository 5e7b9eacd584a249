import { isOpinionLikeArticle } from '@/features/news/detail/articleKind'
import { pickUsableImageUrl } from '@/features/news/detail/mainImage'
import { isPlaceholderImageUrl } from '@/features/news/model/placeholderImage'
import { ArticleImageView } from './ArticleImageView'
import type { BlockViewProps } from './BlockView'

export function MainImageBlockView({ data, article }: BlockViewProps<'mainImage'>) {
  const url = pickUsableImageUrl([data.url, article.mainImageUrl])
  const showsNothing = url === '' || isPlaceholderImageUrl(url)
  // A column without a picture is led by its author, who stands right below.
  if (showsNothing && isOpinionLikeArticle(article)) return null
  return <ArticleImageView image={{ ...data, url }} description={article.imageIa} eager />
}
