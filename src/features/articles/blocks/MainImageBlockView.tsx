import { plainLetters } from '@/core/text/plainLetters'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { pickUsableImageUrl } from '@/features/news/detail/mainImage'
import { isPlaceholderImageUrl } from '@/features/news/model/placeholderImage'
import { useIsTablet } from '@/ui/theme'
import { ArticleImageView } from './ArticleImageView'
import type { BlockViewProps } from './BlockView'
import { imageShapeOf } from './imageBox'

const opinionNames = new Set(['opinion', 'editorial', 'carta', 'cartas', 'columnistas', 'columnista'])

/** Pieces that stand for their author: without a picture of their own they show the author's. */
function isOpinionLikeArticle(article: ArticleDetail): boolean {
  const { type, contentType, section, category, subcategory } = article
  return [type, contentType, section, category, subcategory].some((name) =>
    opinionNames.has(plainLetters(name.trim())),
  )
}

const wide = 16 / 9

/**
 * On phones a wide picture is higher than its shape would have it. A column of a tablet would lose a third of it that way,
 * and a film takes the place of its still.
 */
function useFrameHeight(url: string, { type }: ArticleDetail): number | undefined {
  const isTablet = useIsTablet()
  const { aspectRatio, fit } = imageShapeOf(url)
  const isWide = fit === 'cover' || Math.abs(aspectRatio - wide) <= 0.12
  return isWide && !isTablet && type !== 'video_detail' ? 250 : undefined
}

export function MainImageBlockView({ data, article }: BlockViewProps<'mainImage'>) {
  const url = pickUsableImageUrl([data.url, article.mainImageUrl])
  const frameHeight = useFrameHeight(url, article)
  const showsNothing = url === '' || isPlaceholderImageUrl(url)
  // A column without a picture is led by its author, who stands right below.
  if (showsNothing && isOpinionLikeArticle(article)) return null
  return (
    <ArticleImageView
      image={{ ...data, url }}
      description={article.imageIa}
      frameHeight={frameHeight}
      eager
    />
  )
}
