import { describe, expect, it } from 'vitest'
import { ApiException } from './ApiException'
import {
  bodyParseErrorType,
  bodySizeInBytes,
  requestIdOf,
  responseSizeBucket,
  sanitizeApiFailureFields,
} from './apiFailureFacts'
import { isExpectedPlaylistRejection, playlistFailureReason } from './playlistRejections'

it.each([undefined, '', 'abc', 'ñandú', '€', '📰 hoy', { título: 'ñ' }])(
  '%j has its size in UTF-8',
  (body) => {
    const text = typeof body === 'object' ? JSON.stringify(body) : (body ?? '')
    expect(bodySizeInBytes(body)).toBe(new TextEncoder().encode(text).length)
  },
)

it.each([
  [0, '0b'],
  [1, '1kb_or_less'],
  [1024, '1kb_or_less'],
  [1025, '1kb_to_10kb'],
  [10_241, '10kb_to_100kb'],
  [102_401, '100kb_to_500kb'],
  [512_000, '100kb_to_500kb'],
  [512_001, '500kb_plus'],
])('%i bytes are in the bucket %s', (bytes, bucket) => {
  expect(responseSizeBucket('x'.repeat(bytes))).toBe(bucket)
})

describe('requestIdOf', () => {
  it.each<{ headers?: Record<string, string>; id?: string }>([
    { headers: undefined, id: undefined },
    { headers: { 'X-Request-Id': '  ', traceparent: ' 00-ab ' }, id: '00-ab' },
    { headers: { 'X-Correlation-ID': 'x'.repeat(300) }, id: 'x'.repeat(128) },
    { headers: { accept: 'a' }, id: undefined },
  ])('$headers gives $id', ({ headers, id }) => expect(requestIdOf(headers && new Headers(headers))).toBe(id))
})

it.each([
  [new SyntaxError('x'), 'format_exception'],
  [new TypeError('x'), 'type_error'],
  [new RangeError('x'), 'range_error'],
  [new ApiException('x', { kind: 'format', cause: new TypeError('y') }), 'type_error'],
  [new DOMException('x', 'AbortError'), 'AbortError'],
])('%s is a %s', (error, type) => expect(bodyParseErrorType(error)).toBe(type))

it('lets no secret travel with a report', () => {
  const fields = {
    ' Api_Method ': 'GET',
    access_Token: 'a',
    response_body: 'b',
    searchQuery: 'c',
    size: undefined,
  }
  expect(sanitizeApiFailureFields(fields)).toEqual({ Api_Method: 'GET' })
})

describe('a refused playlist entry', () => {
  const invalid = { failure_reason: 'invalid_playlist_resource' }
  it.each([
    { error: new Error('x'), expected: false, reason: 'playlist_expected_rejection' },
    { error: ApiException.forStatus(409), expected: true, reason: 'playlist_resource_conflict' },
    { error: ApiException.forStatus(400), expected: true, reason: 'playlist_expected_rejection' },
    { error: ApiException.forStatus(500), expected: false, reason: 'playlist_expected_rejection' },
    { error: ApiException.forStatus(500, invalid), expected: true, reason: 'invalid_playlist_resource' },
  ])('$error is expected: $expected', ({ error, expected, reason }) => {
    expect(isExpectedPlaylistRejection(error)).toBe(expected)
    expect(playlistFailureReason(error)).toBe(reason)
  })
})
