import { describe, expect, test, vi } from 'vitest'
import { Connection } from '@/core/network/connection/Connection'
import { ApiException } from '@/core/network/failures/ApiException'
import { isValidEmail } from '@/core/text/isValidEmail'
import { classifyRefreshFailure } from './data/authFailures'
import { CountriesProvider } from './data/CountriesProvider'
import { decodeToken, sessionFromUserInfo } from './data/sessions'
import { currentLocationText } from './profile/currentLocationText'
import { registrationOf, registrationProblem } from './register/registration'
import { SocialAuthProvider, socialFailure } from './social/SocialAuthProvider'

test.each([
  ['ana.perez+diario@correo.com.co', true],
  ['a@b-c.co', true],
  ['ana..perez@correo.co', false],
  ['_ana_maria_@correo.co', true],
  ['-ana@correo.co', false],
  ['ana@correo_postal.co', false],
  ['ana@correo.c', false],
  ['ana@-correo.co', false],
  ['ana correo@correo.co', false],
])('%s is an address: %s', (email, expected) => expect(isValidEmail(email)).toBe(expected))

describe('the form for a new account', () => {
  const form = {
    email: ' ana.perez@correo.com ',
    password: 'seis66',
    phone: '3001234567',
    acceptsTerms: true,
    acceptsDataProcessing: true,
  }

  test.each([
    [{}, undefined],
    [{ phone: '3001234567 ' }, undefined],
    [{ email: ' ' }, 'El correo electrónico es requerido'],
    [{ email: 'ana' }, 'Por favor ingrese un correo electrónico válido'],
    [{ password: 'cinco' }, 'La contraseña debe tener al menos 6 caracteres'],
    [{ phone: '300 1234567' }, 'Por favor ingrese un número de teléfono válido'],
    [{ phone: '30012345678' }, 'Por favor ingrese un número de teléfono válido'],
    [{ acceptsTerms: false }, 'Debe aceptar los términos y condiciones'],
    [{ acceptsDataProcessing: false }, 'Debe aceptar el procesamiento de datos'],
  ])('with %j says: %s', (changes, expected) => {
    expect(registrationProblem({ ...form, ...changes })?.text).toBe(expected)
  })

  test('takes the shorter numbers of other countries', () => {
    const phone = '612345678'
    expect(registrationProblem({ ...form, phone })?.field).toBe('phone')
    expect(registrationProblem({ ...form, phone }, '34')).toBeUndefined()
    expect(registrationProblem({ ...form, phone: '+34 612' }, '34')?.field).toBe('phone')
  })

  test('lends names from the address', () => {
    expect(registrationOf(form)).toMatchObject({
      firstName: 'ana.perez',
      lastName: 'correo',
      username: 'ana.perez@correo.com',
      phoneCode: '57',
    })
  })
})

describe('a session', () => {
  const token = (payload: unknown) => `x.${Buffer.from(JSON.stringify(payload)).toString('base64url')}.x`
  const tokens = (payload: unknown) => ({ accessToken: token(payload), refreshToken: 'r' })

  test('is read out of the account API’s token, accents and all', () => {
    const user = { uid: '7', firstname: 'Íñigo', phone_code: '(+57)', document_type_id: 3 }
    const data = { user, accessToken: 'a', refreshToken: 'b', plan: { label: 'Digital', tier: 'BASIC' } }
    expect(decodeToken(tokens({ data }))).toMatchObject({
      areaToken: 'a',
      reader: { firstName: 'Íñigo', phoneCode: '+57', documentTypeId: 3 },
      plan: { label: 'Digital', tier: 'basic' },
    })
  })

  test.each([
    [{}, ['data']],
    [{ data: { accessToken: 'a' } }, ['data.user', 'data.refreshToken']],
    [{ data: 'x' }, ['data']],
  ])('%j is none, and no reason to end the one that is there', (payload, missing_fields) => {
    try {
      decodeToken(tokens(payload))
      expect.unreachable()
    } catch (error) {
      expect(error).toMatchObject({
        data: { missing_fields },
        message: expect.stringMatching(/^Formato de respuesta/),
      })
      expect(classifyRefreshFailure(error)).toBe('unexpected')
    }
  })

  test('of the identity server may lack what the account API doesn’t know', () => {
    const opened = sessionFromUserInfo(tokens({ sub: 'P7', exp: 4e9 }), {
      data: { data: { user: { uid: 7, document_type_id: 'CC' } } },
    })
    expect(opened).toMatchObject({
      reader: { uid: '7', email: '', documentTypeId: 0 },
      plan: undefined,
      subscriberId: 'P7',
    })
    expect(() => sessionFromUserInfo(tokens({}), { data: null })).toThrow()
  })

  test.each([
    [new ApiException('', { statusCode: 401 }), 'invalidSession'],
    [new ApiException('invalid_grant', { statusCode: 500 }), 'transient'],
    [new ApiException('', { statusCode: 400, data: { failure_reason: 'invalid_grant' } }), 'invalidSession'],
    [new ApiException('', { kind: 'timeout' }), 'transient'],
    [new Error('CERTIFICATE_VERIFY_FAILED'), 'transient'],
    [new Error('boom'), 'unexpected'],
  ])('%o ends it or not: %s', (error, expected) => expect(classifyRefreshFailure(error)).toBe(expected))
})

test.each([
  [new ApiException('', { statusCode: 409 }), 'blocked', /^Este correo ya está registrado/],
  [new ApiException('Existing user'), 'blocked', /^Este correo ya está registrado/],
  [new ApiException('Sin conexión', { kind: 'connection' }), 'unreachable', /^Sin conexión$/],
  [new TypeError('Failed to fetch'), 'unreachable', /^No logramos conectarnos/],
  [new ApiException('Vuelve más tarde.', { statusCode: 500 }), 'unreachable', /^Vuelve más tarde\.$/],
  [new ApiException('Missing data object', { kind: 'format' }), 'unreachable', /^No pudimos completar/],
  [new ApiException('Cuenta sin correo.', { statusCode: 422 }), 'failed', /^Cuenta sin correo\.$/],
  [new Error('native'), 'failed', /^No pudimos completar/],
  [new ApiException('unknown_error', { statusCode: 500 }), 'unreachable', /^No pudimos completar/],
])('a sign-in with another company’s account that fails with %o', (error, kind, message) => {
  expect(socialFailure(error)).toEqual({ kind, message: expect.stringMatching(message) })
})

test('two taps open one window of another company', async () => {
  const signIn = vi.fn(async () => undefined)
  const social = new SocialAuthProvider({
    auth: { loginWithSocial: vi.fn(), loginWithIdentityTokens: vi.fn(), failure: undefined },
    accounts: { exchangeSocialAccount: vi.fn() },
    known: ['google'],
    kits: { google: { signIn, signOut: async () => {} } },
    isIdentityServerInUse: () => false,
    authorize: vi.fn(),
  })
  const taps = [social.signIn('google'), social.signIn('google')]
  expect(social.isOpen).toBe(true)
  expect(await Promise.all(taps)).toEqual([{ kind: 'cancelled' }, { kind: 'cancelled' }])
  expect(signIn).toHaveBeenCalledOnce()
  expect(social.isOpen).toBe(false)
})

test('whom only the account API knows by Google gets in there, and hears otherwise why not', async () => {
  const exchangeSocialAccount = vi.fn(async () => ({}) as never)
  const account = { id: '1', email: 'ana@example.test', name: 'Ana', code: 'c', identityToken: 't' }
  const social = new SocialAuthProvider({
    auth: { loginWithSocial: async () => true, loginWithIdentityTokens: vi.fn(), failure: undefined },
    accounts: { exchangeSocialAccount },
    known: ['google'],
    kits: { google: { signIn: async () => account, signOut: async () => {} } },
    isIdentityServerInUse: () => true,
    authorize: () => Promise.reject(new ApiException('Existing user')),
  })
  expect(await social.signIn('google')).toEqual({ kind: 'success' })
  exchangeSocialAccount.mockRejectedValueOnce(new Error('native'))
  expect(await social.signIn('google')).toMatchObject({ kind: 'blocked' })
})

test('the countries of phone numbers come by themselves once their server is back', async () => {
  const connection = new Connection()
  const colombia = { countryName: 'Colombia', phoneCode: '57', url: '' }
  const getCountries = vi.fn(async () => [colombia])
  getCountries.mockRejectedValueOnce(new ApiException('', { statusCode: 503 }))
  const countries = new CountriesProvider({ getCountries }, connection)
  await countries.loadOnce()
  connection.noteCheck(true)
  await vi.waitFor(() => expect(countries.selectedCountry).toBe(colombia))
})

test.each([
  [' Bogotá ', 'Colombia', 'Bogotá, Colombia'],
  ['', 'Colombia', 'Colombia'],
  ['Panamá', 'PANAMÁ', 'Panamá'],
  ['', '', ''],
])('"%s" and "%s" are "%s"', (city, country, expected) => {
  const texts = { current_location_city_v1: city, current_location_country_v1: country }
  expect(currentLocationText({ getText: (key) => texts[key as keyof typeof texts] })).toBe(expected)
})
