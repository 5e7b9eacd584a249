// @vitest-environment happy-dom
import { expect, test } from 'vitest'
import { decodeEntities } from './entities'
import { rareSign } from './rareSign'
import { rareSign as rareSignOfPhones } from './rareSign.native'

test('phones know the signs that browsers know', () => {
  const names =
    'minus rarr sup1 zwj szlig AElig Aring oslash THORN Omega sigmaf piv bdquo permil lang rang diams le nsub'
  for (const name of names.split(' ')) expect(rareSignOfPhones(name), name).toBe(rareSign(name))
  expect(rareSignOfPhones('nada')).toBeUndefined()
})

test.each([
  ['&minus;4 &rarr; stra&szlig;e&sup1;', '−4 → straße¹'],
  ['A&ntilde;o &amp;lt; 5 &nada; &', 'Año &lt; 5 &nada; &'],
])('"%s" reads "%s"', (written, text) => {
  expect(decodeEntities(written)).toBe(text)
})
