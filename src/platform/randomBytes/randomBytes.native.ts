import { getRandomBytes } from 'expo-crypto'

/** Bytes that nobody can guess. */
export const randomBytes = (count: number): Uint8Array => getRandomBytes(count)
