import { expect, it } from 'vitest'
import { truncateWithEllipsis } from './ellipsis'

it.each([
  ['\n  Corto  ', 5, 'Corto'],
  ['Largo', 4, 'Larg…'],
  ['Sí 🎉 sí', 4, 'Sí …'],
  ['Sí 🎉 sí', 5, 'Sí 🎉…'],
  ['Nada', 0, '…'],
])('cuts %j to %i', (text, limit, cut) => {
  expect(truncateWithEllipsis(text, limit)).toBe(cut)
})
