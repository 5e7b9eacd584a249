import { expect, test } from 'vitest'
import { formatCurrencyCop } from './pesos'
import { repairAccents } from './repairAccents'
import { parseTextList } from './textList'
import { toSpanishTitleCase } from './titleCase'
import { appendWebviewFlag } from './webviewFlag'

test.each([
  ['noticias de la región', 'Noticias de la Región'],
  ['DE LA TIERRA', 'De la TIERRA'],
  ['NOTICIAS DE HOY', 'NOTICIAS de HOY'],
  ['  elecciones   EE. UU. 2026 ', 'Elecciones EE. UU. 2026'],
  ['ñame y café', 'Ñame y Café'],
  ['2026', '2026'],
  ['', ''],
])('the title of "%s" is "%s"', (text, title) => {
  expect(toSpanishTitleCase(text)).toBe(title)
})

test.each([
  [1234567, '$ 1.234.567'],
  [1234, '$ 1.234'],
  [999.5, '$ 1.000'],
  [0, '$ 0'],
  [-45000, '$ -45.000'],
])('%d pesos are "%s"', (amount, text) => {
  expect(formatCurrencyCop(amount)).toBe(text)
})

test.each([
  ['informaciÃ³n', 'información'],
  ['información', 'información'],
  ['Ã³ y “comillas”', 'Ã³ y “comillas”'],
  ['ELECCIÓN EN SÃO PAULO', 'ELECCIÓN EN SÃO PAULO'],
  ['', ''],
])('the accents of "%s" become "%s"', (text, repaired) => {
  expect(repairAccents(text)).toBe(repaired)
})

test.each([
  ['a, , b ', ['a', 'b']],
  ['["a", 2, 0, " "]', ['a', '2', '0']],
  ['[a, b', ['[a', 'b']],
  ['   ', []],
])('"%s" is the list %j', (text, list) => {
  expect(parseTextList(text)).toEqual(list)
})

test.each([
  ['https://a.co/ayuda', 'https://a.co/ayuda?webview'],
  ['https://a.co/ayuda?x=1#fin', 'https://a.co/ayuda?x=1&webview#fin'],
  ['https://a.co/?webview-ios&x=1', 'https://a.co/?webview&x=1'],
  ['https://a.co/?webview', 'https://a.co/?webview'],
  ['https://a.co/?webviewer=1', 'https://a.co/?webviewer=1&webview'],
  ['', ''],
])('%s opens inside the app as %s', (url, flagged) => {
  expect(appendWebviewFlag(url)).toBe(flagged)
})
