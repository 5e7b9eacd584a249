import type { Article } from '@/features/news/model/Article'
import { articleFromJson } from '@/features/news/model/articleFromJson'

/** An article of which only what the test is about is filled in. */
export function testArticle(fields: Partial<Article> = {}): Article {
  return { ...articleFromJson({ title: 'Titular', type: 'article' }), ...fields }
}

export function testArticles(count: number): Article[] {
  return Array.from({ length: count }, (_, index) => testArticle({ id: index + 1 }))
}
