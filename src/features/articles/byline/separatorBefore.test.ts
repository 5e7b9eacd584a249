import { expect, it } from 'vitest'
import { separatorBefore } from './separatorBefore'

it.each([
  [['Ana Gil'], 'Ana Gil'],
  [['Ana', 'Luis', 'Inés'], 'Ana, Luis e Inés'],
  [['Ana', 'Iago'], 'Ana y Iago'],
  [['Luis', 'Hilda'], 'Luis e Hilda'],
])('%j are named "%s"', (names, text) => {
  const people = names.map((name) => ({ name }))
  expect(people.map(({ name }, index) => separatorBefore(index, people) + name).join('')).toBe(text)
})
