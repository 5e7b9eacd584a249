import { expect, it } from 'vitest'
import { normalizeAuthorLink } from './authorLink'

it.each([
  ['noticias/ana', 'https://example.org/noticias/ana'],
  ['/noticias/ana', 'https://example.org/noticias/ana'],
  ['//otro.example/ana', 'https://example.org/otro.example/ana'],
  ['https://example.org/ana', 'https://example.org/ana'],
  ['mailto:ana@example.org', undefined],
  ['javascript:alert(1)', undefined],
  ['dos palabras', undefined],
  ['  ', undefined],
])('%j leads to %s', (slug, address) => {
  expect(normalizeAuthorLink(slug, 'https://example.org/')).toBe(address)
})
