import { useCallback } from 'react'
import { articleIdOfRelatedLink } from '@/features/news/detail/articleKind'
import type { Article } from '@/features/news/model/Article'
import { useSections } from '../SectionsScope'

/** Opens an item of a section, and tells the analytics in which one it stood. */
export function useOpenSectionNews(sectionTitle: string): (article: Article) => void {
  const { openItem } = useSections()
  return useCallback((article) => openItem(withId(article), sectionTitle), [openItem, sectionTitle])
}

/** Some lists leave out an article's number, which still ends its address. */
function withId(article: Article): Article {
  if (article.id > 0) return article
  const id = Number(articleIdOfRelatedLink({ href: article.mediaUrl, type: article.type, text: '' }))
  return id > 0 ? { ...article, id } : article
}
