import type { Article } from '@/features/articles/model/Article'

export function isSponsored({ template }: Article): boolean {
  return template.toLowerCase() === 'sponsored'
}
