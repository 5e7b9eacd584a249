import { expect, test } from 'vitest'
import { customKeyValue, sanitiseContextMap, sanitiseCustomKeys, snapshotValue } from './contextSanitising'
import { endpointTemplateOf, pathTemplate } from './endpointTemplate'
import { hashSha256Hex } from './hashSha256Hex'

const endless: Record<string, unknown> = { name: 'a' }
endless.self = endless

test.each<[unknown, unknown]>([
  [{ 'Auth Token': 'x', access_token: 'x', request_headers: {}, ok: 1 }, { ok: 1 }],
  [
    { has_access_token: 'true', has_cookie: false },
    { has_access_token: 'true', has_cookie: false },
  ],
  [
    { 'Screen URL!': 'HTTPS://Www.Kovarelo.example:443/Nota/123?q=1#top' },
    { screen_url_: 'https://www.kovarelo.example/nota/:id' },
  ],
  [{ image_url: '', items_with_audio_url: '3' }, { items_with_audio_url: '3' }],
  [{ user_email: ' Ana@Example.com ' }, { user_email_hash: hashSha256Hex('ana@example.com').slice(0, 16) }],
  [{ ids: Array.from({ length: 25 }, (_, index) => index) }, { ids: [0, 1, 2, 3, 4, 5, 6, 7, 8, 9] }],
  [{ text: `a\n\n${'b'.repeat(300)}` }, { text: `a ${'b'.repeat(178)}` }],
  [{ nested: { password: 'x', Deep: { email: '' } }, gone: undefined, none: null }, {}],
  [{ nested: { 'Some Key': true } }, { nested: { some_key: true } }],
])('a context %j leaves as %j', (context, expected) => {
  expect(sanitiseContextMap(context as Record<string, unknown>)).toEqual(expected)
})

test('a context that contains itself or cannot be read still leaves', () => {
  expect(JSON.stringify(sanitiseContextMap(endless))).toContain('failed_to_sanitize_nested_map')
  expect(JSON.stringify(snapshotValue(endless))).toContain('failed_to_snapshot_nested_map')
  const broken = {
    toString: () => {
      throw new Error('no text')
    },
  }
  expect(sanitiseContextMap({ first: 1, broken: Object.create(broken), last: 2 })).toMatchObject({ first: 1 })
})

test.each([
  [false, 'false'],
  ['  ', undefined],
  [null, undefined],
  [{ a: [1, { b: 2 }] }, '{"a":[1,{"b":2}]}'],
  ['x '.repeat(300), 'x '.repeat(128)],
])('%j as the value of a key is %j', (value, expected) => {
  expect(customKeyValue(value)).toBe(expected)
})

test('the keys of the app itself are cut, not blocked', () => {
  expect(sanitiseCustomKeys({ [`${'k'.repeat(60)}`]: 1, has_token: true, blank: ' ' })).toEqual({
    ['k'.repeat(40)]: '1',
    has_token: 'true',
  })
})

test.each([
  [
    'https://user:pw@Api.Kovarelo.example:8443/V2/1a2b3c4d5e?token=x#y',
    'https://api.kovarelo.example/v2/:id',
  ],
  ['/api/v2/sections/0a1b2c3d4e/items/', '/api/v2/sections/:id/items'],
  ['/media/123e4567-e89b-12d3-a456-426614174000', '/media/:id'],
  ['kovarelo:///home?section=x', '/home'],
  ['//cdn.kovarelo.example/a', '/a'],
  ['#access_token=x', undefined],
  [
    '/render-web-view/https%3A%2F%2Fclub.example%2Fa%3Ftoken%3Dx',
    '/render-web-view/https%3a%2f%2fclub.example%2fa',
  ],
  ['/socios/ana%40example.com/tarjeta', '/socios/[email]/tarjeta'],
  ['/verificar/eyJhbGciOi.eyJzdWIi.c2ln', '/verificar/[redacted]'],
  [' ', undefined],
  [undefined, undefined],
])('the template of %s is %s', (url, expected) => {
  expect(endpointTemplateOf(url)).toBe(expected)
})

test('a path without segments is the root', () => {
  expect([pathTemplate(''), pathTemplate('///')]).toEqual(['/', '/'])
})

test.each([
  ['', 'e3b0c44298fc1c149afbf4c8996fb92427ae41e4649b934ca495991b7852b855'],
  ['abc', 'ba7816bf8f01cfea414140de5dae2223b00361a396177a9cb410ff61f20015ad'],
  ['¿Qué pasó? 📰', '%utf8%'],
])('the digest of %j', async (text, expected) => {
  const bytes = await crypto.subtle.digest('SHA-256', new TextEncoder().encode(text))
  const reference = Buffer.from(bytes).toString('hex')
  expect(hashSha256Hex(text)).toBe(expected === '%utf8%' ? reference : expected)
})
