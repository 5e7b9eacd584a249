import type { Article } from '@/features/news/model/Article'

export function isSponsored({ template }: Article): boolean {
  return template.toLowerCase() === 'sponsored'
}
