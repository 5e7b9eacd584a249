import type { Article } from '@/features/news/model/Article'

/** What makes two items of a feed the same news, also when one of them has no id. */
export function newsIdentityKey({ id, mediaUrl, title, lead, category, section }: Article): string {
  if (id) return `id:${id}`
  if (mediaUrl) return `url:${mediaUrl}`
  if (title) return `title:${title}`
  return lead ? `lead:${lead}` : `news:${category}:${section}`
}

/** The items whose news is not among those already known, each once. */
export function newNewsOf(items: readonly Article[], known: readonly Article[] = []): Article[] {
  const seen = new Set(known.map(newsIdentityKey))
  return items.filter((item) => {
    const key = newsIdentityKey(item)
    if (seen.has(key)) return false
    seen.add(key)
    return true
  })
}
