import { expect, it } from 'vitest'
import { articleDetailFromJson } from '@/features/news/detail/articleDetailFromJson'
import { isLiveArticle } from './isLiveArticle'

const words = {
  trustTags: ['En vivo'],
  tagSlugs: ['en-vivo'],
  titleKeywords: ['HOY'],
  sections: ['bogota'],
  contentTypes: ['mam'],
}

it.each([
  [{ content: [{ type: 'trust_tag', content: { text: 'NOTICIA EN VIVO', description: '' } }] }, true],
  [{ content: [{ type: 'mam', content: [] }] }, true],
  [{ tags: [{ slug: 'EN-VIVO' }] }, true],
  [{ tags: [{ slug: 'en-vivo-2' }] }, false],
  [{ title: 'Lo que pasa hoy' }, true],
  [{ section: 'Bogota' }, true],
  [{ section: 'Bogotá' }, false],
  [{ content_type: 'MAM', content: [{ type: 'subtitle', content: 'Los hechos, minuto a minuto' }] }, true],
  [{ content_type: 'MAM' }, false],
])('%j: %s', (fields, expected) => {
  expect(isLiveArticle(articleDetailFromJson({ id: 1, title: 'T', ...fields }), words)).toBe(expected)
})
