import { newsIdentityKey } from '@/features/boards/model/itemKeys'
import type { Article } from '@/features/news/model/Article'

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
