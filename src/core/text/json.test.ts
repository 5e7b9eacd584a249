import { expect, test } from 'vitest'
import { lenientBoolean, lenientInteger, parseJsonLeniently } from './json'

test.each([
  ['{"a":1}', { a: 1 }],
  [JSON.stringify('{"a":1}'), { a: 1 }],
  ['{"a":', undefined],
  ['', undefined],
  [JSON.stringify('only a text'), undefined],
])('%s is read as %j', (text, value) => {
  expect(parseJsonLeniently(text)).toEqual(value)
})

test.each([
  [7, 7],
  [2.9, 2],
  [' 9 ', 9],
  ['-3', -3],
  ['12px', 5],
  ['', 5],
  [null, 5],
  [undefined, 5],
  [true, 5],
])('%j as a whole number is %d', (value, expected) => {
  expect(lenientInteger(value, 5)).toBe(expected)
})

test.each([
  [false, false],
  [0, false],
  [2, true],
  [' TRUE ', true],
  ['1', true],
  ['0', false],
  ['no', true],
  [null, true],
])('%j as a truth value is %s', (value, expected) => {
  expect(lenientBoolean(value, true)).toBe(expected)
})
