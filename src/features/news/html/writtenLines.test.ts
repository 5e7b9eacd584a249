import { expect, it } from 'vitest'
import { writtenLines } from './writtenLines'

it.each([
  ['1. Entre.\n2. Muestre el carn&eacute;.\n', '1. Entre.\n2. Muestre el carné.'],
  ['<p>1. Entre.</p>\n<p>2. <b>Muestre</b> el carné.</p>', '1. Entre.\n2. Muestre el carné.'],
  ['1. Entre.<br />2. Muestre el carné.', '1. Entre.\n2. Muestre el carné.'],
  ['De uno.\n\nY de otro.', 'De uno.\n\nY de otro.'],
])('%j is read as %j', (text, lines) => {
  expect(writtenLines(text)).toBe(lines)
})
