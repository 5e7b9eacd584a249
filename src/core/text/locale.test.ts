import { readFileSync } from 'node:fs'
import { expect, test } from 'vitest'
import { appLocale, isSupportedLocale, localeOfTexts, parseLocale, translationsPath } from './locale'

test.each([
  ['es_CO', { language: 'es', country: 'CO' }, true],
  ['es_MX', { language: 'es', country: 'MX' }, false],
  ['zh_Hant', { language: 'zh', script: 'Hant' }, false],
  ['es_Latn_CO', { language: 'es', script: 'Latn', country: 'CO' }, false],
  ['es', { language: 'es' }, false],
  ['es_Latn_CO_x', { language: 'es' }, false],
])('the stored locale %s', (stored, locale, isSupported) => {
  expect(parseLocale(stored)).toEqual(locale)
  expect(isSupportedLocale(locale)).toBe(isSupported)
  expect(localeOfTexts(stored)).toEqual(appLocale)
})

test('the texts of the app lie where its locale says', () => {
  const path = translationsPath(localeOfTexts(undefined))
  expect(path).toBe('assets/translations/es-CO.json')
  expect(JSON.parse(readFileSync(path, 'utf8'))).toBeTypeOf('object')
})
