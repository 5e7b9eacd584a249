import { locationOf } from '@/navigation/location'
import { articleIdOfRelatedLink, isArticleDetailType } from '../detail/articleKind'
import type { Article } from './Article'

/** Where an item leads, as others can open it too: the article's own page, else the place in the app that shows it. */
export function articleAddress({ id, type, mediaUrl }: Pick<Article, 'id' | 'type' | 'mediaUrl'>): string {
  if (!isArticleDetailType(type) || id <= 0) return mediaUrl
  const isOwnPage = articleIdOfRelatedLink({ href: mediaUrl, type, text: '' }) === String(id)
  return isOwnPage ? mediaUrl : locationOf('article-detail', { idArticle: id })
}
