import type { ArticleBlock, ArticleBlockType } from '@/features/news/detail/ArticleBlock'

/** An article has one of each, and its list knew some of them in other words. */
const single = new Set<ArticleBlockType>(['title', 'subtitle', 'mainImage'])

/** As much of a text tells it from the others, and still does after a small correction. */
const beginning = 60

/** What a block is, wherever it stands: its first words, or the address of what it shows. */
export function blockName({ type, data }: ArticleBlock): string {
  if (single.has(type)) return type
  // The oldest entry: newer ones come before it.
  if (type === 'mam') return `${type} ${data.entries.at(-1)?.date} ${data.entries.at(-1)?.title}`
  if ('text' in data && type !== 'iframe') return `${type} ${data.text.slice(0, beginning)}`
  return `${type} ${textsIn(data).join(' ').slice(-beginning)}`
}

function textsIn(data: unknown): string[] {
  if (typeof data === 'string') return [data]
  return typeof data === 'object' && data !== null ? Object.values(data).flatMap(textsIn) : []
}
