import { articleFromJson } from '@/features/news/model/articleFromJson'

/** News as the feeds bring them. */
export const newsJson = (id: number, more: Record<string, unknown> = {}) => ({
  id,
  type: 'article',
  title: `Noticia ${id}`,
  url: `https://kovarelo.example/economia/noticia-${id}`,
  ...more,
})

export const news = (id: number, more: Record<string, unknown> = {}) => articleFromJson(newsJson(id, more))

export const newsList = (from: number, count: number) =>
  Array.from({ length: count }, (_, index) => news(from + index))

export const idsOf = (list: readonly { id: number }[]) => list.map(({ id }) => id)
