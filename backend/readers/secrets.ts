import { createHash, randomBytes, scrypt, timingSafeEqual } from 'node:crypto'
import { promisify } from 'node:util'
import { Turns } from '../server/Turns'

/** The one rule for passwords, wherever a reader chooses one. */
export const shortestPassword = 6

const derive = promisify<string, Buffer, number, object, Buffer>(scrypt)
const cost = { N: 2 ** 15, r: 8, p: 3 }
const keyLength = 32
/** The four threads that do this also read files: a crowd at the door must not close the newspaper. */
const turns = new Turns(2)

/** "32768.8.3.<salt>.<key>": tells how it was made, so that the cost can rise later. */
export async function hashPassword(password: string): Promise<string> {
  const salt = randomBytes(16)
  // Whoever has an account comes before those who register.
  const key = await turns.take(1, () => keyOf(password, salt, cost))
  return [cost.N, cost.r, cost.p, salt.toString('base64url'), key.toString('base64url')].join('.')
}

/** Takes as long to try as a true one, and is never right. */
export const nobodysPassword = [cost.N, cost.r, cost.p, 'A'.repeat(22), 'A'.repeat(43)].join('.')

export async function isPassword(password: string, hash: string): Promise<boolean> {
  const [N, r, p, salt = '', key = ''] = hash.split('.')
  const itsCost = { N: Number(N), r: Number(r), p: Number(p) }
  const given = await turns.take(0, () => keyOf(password, Buffer.from(salt, 'base64url'), itsCost))
  return timingSafeEqual(given, Buffer.from(key, 'base64url'))
}

function keyOf(password: string, salt: Buffer, { N, r, p }: typeof cost): Promise<Buffer> {
  return derive(password.normalize('NFKC'), salt, keyLength, { N, r, p, maxmem: 256 * N * r })
}

export function randomToken(): string {
  return randomBytes(32).toString('base64url')
}

/** What the store keeps of a random token: whoever reads the file can't use it. */
export function hashToken(token: string): string {
  return createHash('sha256').update(token).digest('base64url')
}
