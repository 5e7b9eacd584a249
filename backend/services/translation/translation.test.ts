import { expect, it } from 'vitest'
import { stories } from '../../content'
import { Memory } from './Memory'

const english = new Memory('en', stories)

it.each([
  ['Un contrato que faltaba', 'A contract that was missing'],
  ['  Un contrato\n que faltaba ', 'A contract that was missing'],
  ['30 de diciembre de 2026', '30 December 2026'],
  ['30 de diciembre de 2026 5:36 a. m.', '30 December 2026 5:36 a.m.'],
  ['En vivo | Un contrato que faltaba', 'Live | A contract that was missing'],
  ['En vivo |', 'Live |'],
  [
    'Cada familia pintó su propia fachada. Ilustración: Kovarelo',
    'Each family painted its own façade. Illustration: Kovarelo',
  ],
  ['2 de 14', '2 of 14'],
  ['Cuarto de hora', 'Cuarto de hora'],
  ['Amparo Quintanar Lozada', 'Amparo Quintanar Lozada'],
])('translates %j', (spanish, expected) => {
  expect(english.translate(spanish)).toBe(expected)
})

it('knows every headline and summary in English, and gives back all of a language that it never learnt', () => {
  const news = stories.filter(({ isUnlisted }) => !isUnlisted)
  const unknown = news
    .flatMap(({ title, summary }) => [title, summary])
    .filter((text) => english.translate(text) === text)
  expect(unknown).toEqual([])
  expect(new Memory('ja', stories).translate('Un contrato que faltaba')).toBe('Un contrato que faltaba')
})

it('has learnt the other languages from stories that exist', () => {
  for (const language of ['pt', 'fr']) expect(new Memory(language, stories).isEmpty).toBe(false)
})
