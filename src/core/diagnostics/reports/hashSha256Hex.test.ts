import { createHash } from 'node:crypto'
import { expect, test } from 'vitest'
import { hashSha256Hex } from './hashSha256Hex'

test('agrees with the standard digest at every length around a block, and beyond ASCII', () => {
  const texts = [
    '',
    'á€🇨🇴',
    ...Array.from({ length: 140 }, (_, length) => 'ñ'.repeat(length)),
    'x'.repeat(100_000),
  ]
  for (const text of texts) {
    expect(hashSha256Hex(text)).toBe(createHash('sha256').update(text).digest('hex'))
  }
})
