import type * as Crypto from 'expo-crypto'

/** Bytes that nobody can guess. */
export function randomBytes(count: number): Uint8Array {
  const { getRandomBytes }: typeof Crypto = require('expo-crypto')
  return getRandomBytes(count)
}
