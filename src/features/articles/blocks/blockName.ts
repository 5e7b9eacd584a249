import type { ArticleBlock, ArticleBlockType } from '@/features/news/detail/ArticleBlock'

/** An article has one of each, and its list knew some of them in other words. What comes live grows under its name. */
const single = new Set<ArticleBlockType>(['title', 'subtitle', 'mainImage', 'mam'])

/** As much of a text tells it from the others, and still does after a small correction. */
const beginning = 60

/** What a block is, wherever it stands: its first words, or the address of what it shows. */
export function blockName({ type, data }: ArticleBlock): string {
  if (single.has(type)) return type
  if ('text' in data && type !== 'iframe') return `${type} ${data.text.slice(0, beginning)}`
  return `${type} ${textsIn(data).join(' ').slice(-beginning)}`
}

function textsIn(data: unknown): string[] {
  if (typeof data === 'string') return [data]
  return typeof data === 'object' && data !== null ? Object.values(data).flatMap(textsIn) : []
}
