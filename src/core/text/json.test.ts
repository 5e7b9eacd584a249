import { expect, test } from 'vitest'
import { lenientBoolean, lenientInteger, listOf, parseJsonLeniently, textOf } from './json'
import { readData } from './readData'
import { readEach } from './readEach'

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

test.each([
  [
    [1, 2],
    [1, 2],
  ],
  [{ 0: 'a', 2: 'b', 10: 'c' }, ['a', 'b', 'c']],
  [{ error: 'x' }, undefined],
  [{ 0: 'a', error: 'x' }, undefined],
  [{}, undefined],
  ['x', undefined],
  [null, undefined],
])('%j is the list %j', (value, list) => {
  expect(listOf(value)).toEqual(list)
})

test.each([
  ['12 ', '12 '],
  [4.5, '4.5'],
  ['0', '0'],
  [0, ''],
  [Number.NaN, ''],
  [false, ''],
  [null, ''],
  [[], ''],
  [{ a: 1 }, ''],
])('%j is the text "%s"', (value, text) => {
  expect(textOf(value)).toBe(text)
})

const name = ({ name: written }: Record<string, unknown>) => {
  if (!written) throw new TypeError('nameless')
  return written
}

test('a damaged record costs only itself', () => {
  const damage: string[] = []
  const list = { 0: { name: 'a' }, 1: null, 2: {}, 4: { name: 'b' } }
  expect(readEach(list, name, (error) => damage.push(String(error)))).toEqual(['a', 'b'])
  expect(damage).toEqual(['TypeError: An object was expected', 'TypeError: nameless'])
})

test.each([
  [{ data: [{ name: 'a' }, 'x'] }, ['a']],
  [{ data: false }, []],
  [{}, []],
  [{ data: { message: 'no' } }, undefined],
  ['no', undefined],
])('the answer %j holds %j', (answer, records) => {
  if (records) expect(readData(answer, name)).toEqual(records)
  else expect(() => readData(answer, name)).toThrow(TypeError)
})
