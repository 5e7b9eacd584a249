import { expect, it } from 'vitest'
import { isWrittenInCapitals } from './capitals'
import { highlightPhrase, highlightTerms, type Stretch } from './highlights'

const marked = (stretches: readonly Stretch[]) =>
  stretches.map(({ text, isHighlighted }) => (isHighlighted ? `[${text}]` : text)).join('')

it.each([
  ['del 3 al 5 de mayo', ['5', '3'], 'del [3] al [5] de mayo'],
  ['mes a mes', ['mes', '', 'mes a'], '[mes] a [mes]'],
  ['nada', ['todo'], 'nada'],
])('marks every term in %j', (text, terms, expected) => {
  expect(marked(highlightTerms(text, terms))).toBe(expected)
})

it.each([
  ['Encuéntralos en "Mis noticias".', ['la campanita', 'mis noticias'], 'Encuéntralos en "[Mis noticias]".'],
  ['my news, my news feed', ['my news', 'my news feed '], '[my news], my news feed'],
  ['my news feed', ['my news', 'my news feed '], '[my news feed]'],
  ['nada', [' '], 'nada'],
])('marks one phrase in %j', (text, phrases, expected) => {
  expect(marked(highlightPhrase(text, phrases))).toBe(expected)
})

it.each([
  ['MÁS NOTICIAS', true],
  ['Más noticias', false],
  ['2026', false],
])('%j in capitals: %s', (text, expected) => {
  expect(isWrittenInCapitals(text)).toBe(expected)
})
