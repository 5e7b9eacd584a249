import { expect, test } from 'vitest'
import { ApiException, requestFailure } from '@/core/network/failures/ApiException'
import { ageBucket, classifyVehicleFailure } from './vehicleFailure'

test.each([
  [new ApiException('Timeout', { statusCode: 502 }), 'http_5xx'],
  [new ApiException('', { statusCode: 403 }), 'http_403'],
  [new ApiException('', { kind: 'connection' }), 'network_unavailable'],
  [
    requestFailure(new Error('fetch failed: Unable to resolve host: No address associated with hostname')),
    'dns_failure',
  ],
  [new Error('Failed host lookup'), 'dns_failure'],
  [new Error('Timeout after connection reset'), 'network_timeout'],
  [new Error('Connection closed'), 'connection_reset'],
  ['anything', 'unknown'],
])('%s is reported as %s', (error, reason) => expect(classifyVehicleFailure(error)).toBe(reason))

test('the age of what a car falls back on', () => {
  const minutes = [undefined, -1, 0, 5, 90, 24 * 60]
  expect(minutes.map((age) => ageBucket(age === undefined ? age : age * 60_000))).toEqual([
    'unknown',
    'future',
    'lt_5m',
    '5m_to_30m',
    '30m_to_2h',
    'gt_24h',
  ])
})
