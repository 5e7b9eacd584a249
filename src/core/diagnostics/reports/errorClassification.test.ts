import { describe, expect, test } from 'vitest'
import { ErrorDescriptor } from './ErrorDescriptor'
import {
  hasUserVisibleImpact,
  isEffectivelyFatal,
  isIgnorableUnknownViewDispose,
  isRecoverableGlobalError,
} from './errorClassification'
import { fingerprintOf, firstAppStackLine } from './errorFingerprint'
import { failureReasonForMarker, fatalDowngradeMarkers, nonFatalMarkers } from './errorMarkers'

test('every marker can match, and stands in its list once', () => {
  const markers = [...nonFatalMarkers, ...fatalDowngradeMarkers]
  expect(markers).toEqual(markers.map((marker) => marker.toLowerCase()))
  expect(new Set(markers).size).toBe(markers.length)
})

test.each([
  ['a bug', new TypeError("Cannot read properties of undefined (reading 'title')"), '', true],
  ['a request without network', new TypeError('Network request failed'), '', false],
  ['the words in capitals', new Error('CONNECTION REFUSED'), '', false],
  [
    'the network as the cause',
    new Error('Sin datos', { cause: new TypeError('Failed to fetch') }),
    '',
    false,
  ],
  [
    'a page in place of data',
    new SyntaxError('Unexpected token \'<\', "<!DOCTYPE "... is not valid JSON'),
    '',
    false,
  ],
  ['a lost graphics chip', new Error('Image upload failed due to loss of GPU access'), '', false],
  ['a closed picture', new Error('Stream has been disposed'), '', false],
])('%s', (_name, error, reason, fatal) => {
  expect(isEffectivelyFatal({ error, reason })).toBe(fatal)
})

test('a picture that closed while it loaded is recoverable only as an unhandled promise', () => {
  const error = new Error('Stream has been disposed')
  const stack = 'at load (node_modules/expo-image/src/Image.tsx:10:2)'
  expect(isRecoverableGlobalError({ error, stack, reason: 'Unhandled async error' })).toBe(true)
  expect(isRecoverableGlobalError({ error, stack })).toBe(false)
})

test.each([
  [{ code: 'UNKNOWN_VIEW', message: 'trying to dispose an unknown view id: 3' }, true],
  [{ code: 'unknown_view', message: 'create' }, false],
  [new Error('unknown_view dispose'), false],
  [null, false],
])('closing a native view twice: %j is ignorable: %s', (error, expected) => {
  expect(isIgnorableUnknownViewDispose(error)).toBe(expected)
})

test('the context can name the impact', () => {
  const where = { feature: 'auth', originLayer: 'app_domain', userImpact: 'none' } as const
  expect(hasUserVisibleImpact(new ErrorDescriptor(where))).toBe(false)
  expect(
    hasUserVisibleImpact(new ErrorDescriptor({ ...where, context: { user_impact: 'session_lost' } })),
  ).toBe(true)
})

test('the first marker names the reason', () => {
  expect(failureReasonForMarker('image upload failed due to loss of gpu access')).toBe(
    'platform_gpu_access_lost',
  )
  expect(failureReasonForMarker('something else')).toBeUndefined()
})

describe('a fingerprint', () => {
  const failure = { error: new Error('x'), reason: 'Took 30 ms for 1a2b3c4d5e', stack: '' }
  const print = (changes: { reason?: string; httpStatus?: number }) =>
    fingerprintOf({
      ...failure,
      reason: changes.reason ?? failure.reason,
      descriptor: new ErrorDescriptor({
        feature: 'api',
        originLayer: 'app_data',
        httpStatus: changes.httpStatus,
      }),
    })

  test.each([
    [{ reason: 'Took 45 ms for 99aabbccddee' }, {}, true],
    [{ reason: 'Gave up' }, {}, false],
    [{ httpStatus: 502 }, { httpStatus: 503 }, true],
    [{ httpStatus: 401 }, { httpStatus: 404 }, false],
  ])('%j and %j are the same failure: %s', (one, other, same) => {
    expect(print(one) === print(other)).toBe(same)
  })

  test('takes the first line of the app itself', () => {
    const react = 'at render (http://localhost/node_modules/react-dom/client.js:9:1)'
    const app = 'at HomeScreen (http://localhost/src/features/home/HomeScreen.tsx:12:3)'
    // What is built into the engines of phones, and of browsers.
    for (const line of [react, 'at parse (native)', 'at JSON.parse (<anonymous>)'])
      expect(firstAppStackLine(`Error: x\n    ${line}\n    ${app}`)).toBe(app)
    expect(firstAppStackLine(`Error: x\n${react}`)).toBe(react)
    expect(firstAppStackLine('')).toBe('no_stack')
  })
})
