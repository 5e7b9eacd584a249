import { articleIdOfRelatedLink } from '@/features/news/detail/articleKind'
import type { Article } from '@/features/news/model/Article'

/**
 * Some lists leave out an article's number, which still ends its address. With a `site`, whatever stands there counts as an
 * article, of any type. Theirs are long numbers: a year at the end of an address is none.
 */
export function withId(article: Article, site?: string): Article {
  const { id, mediaUrl: href, type } = article
  if (id > 0) return article
  const numberOf = (asType: string) => articleIdOfRelatedLink({ href, type: asType, text: '' })
  const written = site && href.startsWith(site) ? numberOf('article') : ''
  const found = Number(numberOf(type) || (written.length > 4 && written))
  return found > 0 ? { ...article, id: found } : article
}
