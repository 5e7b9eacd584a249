import type { IncomingMessage } from 'node:http'
import { expect, test } from 'vitest'
import { networkOf } from './placeOf'

test.each([
  ['203.0.113.7', '203.0.113.7'],
  ['::ffff:203.0.113.7', '203.0.113.7'],
  ['2001:db8:1:2:3:4:5:6', '2001:db8:1:2'],
  ['2001:DB8:1:2::9', '2001:db8:1:2'],
  ['2001:db8::9', '2001:db8:0:0'],
  ['2001:db8::7:3:4:5:6', '2001:db8:0:7'],
  ['::1', '0:0:0:0'],
  ['unknown', 'unknown'],
])('limits take %s for %s', (address, network) => {
  const request = { socket: { remoteAddress: '127.0.0.1' }, headers: { 'x-forwarded-for': address } }
  expect(networkOf(request as unknown as IncomingMessage)).toBe(network)
})
