import { expect, test } from 'vitest'
import { articleTrack } from './articleTrack'

test.each([
  ['carta', '', true],
  ['article', 'Cartas del lector', true],
  ['article', 'Opinión', true],
  ['article', 'Cartagena', false],
])('a piece of the type %j in %j has only a portrait: %s', (type, category, hasPortrait) => {
  const article = { id: 1, title: '', type, section: '', category, mediaUrl: '' }
  expect(articleTrack(article, 'a.mp3').hasPortrait).toBe(hasPortrait)
})
