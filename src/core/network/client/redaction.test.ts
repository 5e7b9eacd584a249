import { describe, expect, it } from 'vitest'
import { isSensitiveKey, redactBodyForLog } from './redaction'

describe('isSensitiveKey', () => {
  it.each([
    'Refresh_Token',
    'client-secret',
    'X-Api-Secret',
    'id token',
    'Password',
    'code',
    'Authorization',
  ])('%s is', (key) => expect(isSensitiveKey(key)).toBe(true))
  it.each(['email', 'user_name', 'grant_type', 'zipcode'])('%s is not', (key) =>
    expect(isSensitiveKey(key)).toBe(false),
  )
})

describe('redactBodyForLog', () => {
  it.each([
    {
      what: 'JSON, at any depth',
      body: '{ "user": "ana", "password": "x", "profile": { "id_token": "y", "age": 3 } }',
      logged: '{"user":"ana","password":"[REDACTED]","profile":{"id_token":"[REDACTED]","age":3}}',
    },
    {
      what: 'a nested value under a sensitive key, whole',
      body: { tokens: [{ a: 1 }], list: [{ token: 't', n: 1 }, 2] },
      logged: '{"tokens":"[REDACTED]","list":[{"token":"[REDACTED]","n":1},2]}',
    },
    {
      what: 'a form, by its names only',
      body: 'grant_type=refresh_token&refresh_token=abc&client_id=app',
      logged: 'grant_type=refresh_token&refresh_token=[REDACTED]&client_id=app',
    },
    { what: 'free text', body: 'Token: abc, next', logged: 'Token: [REDACTED], next' },
    { what: 'a bearer token', body: 'token: Bearer abc.def rest', logged: 'token: [REDACTED] rest' },
    {
      what: 'an authorization header',
      body: 'Authorization: Basic dXNlcg== x',
      logged: 'Authorization: [REDACTED] x',
    },
    {
      what: 'JSON that was cut off',
      body: '{"user":"ana","password":"p w,d","access_token":"abc',
      logged: '{"user":"ana","password":[REDACTED],"access_token":[REDACTED]',
    },
    {
      what: 'JSON within cut-off JSON',
      body: '{"data":"{\\"password\\":\\"p w\\",\\"n\\":1}","x',
      logged: '{"data":"{\\"password\\":[REDACTED],\\"n\\":1}","x',
    },
    { what: 'nothing in a blank body', body: '  ', logged: '  ' },
  ])('covers $what', ({ body, logged }) => expect(redactBodyForLog(body)).toBe(logged))

  it('refuses a form name that cannot be read, so that nothing of it is logged', () => {
    expect(() => redactBodyForLog('%E0%A4%A=x')).toThrow()
  })
})
