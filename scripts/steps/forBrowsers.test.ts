import { expect, test } from 'vitest'
// @ts-expect-error: the scripts are plain JavaScript
import { checkScript } from './forBrowsers.mjs'

const inPage = (code: string) => `run(\`try{(function(){"use strict";${code}})()}\`)`

test.each([
  'x = /(?<=a)b/',
  'x = new RegExp(y + "(?<!a)b")',
  'x = /[a--b]/v',
  'x = new RegExp("[a--b]", "v")',
  'x = /(?i:a)/',
  'x = /(?<n>a)|(?<n>b)/',
  'x = new RegExp("(?<n>a)|(?<n>b)")',
  'x = /\\p{Script=Kawi}/u',
  'class A { static { x() } }',
  'using x = y',
  inPage('x = /(?i:a)/'),
])('the build fails at a script with %s', async (code) => {
  await expect(checkScript(code, 'index.js')).rejects.toThrow('index.js')
})

test('and at nothing that Safari 15.4 reads', async () => {
  const code = 'class A { static #a = /(?<n>a)\\p{L}/su; b = new RegExp("a/b\\\\/c", "gu") } a ??= b?.c'
  await checkScript(`${code}; ${inPage('x = /a/d')}`, 'index.js')
})
