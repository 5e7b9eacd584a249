import { createHash, randomBytes, scrypt, timingSafeEqual } from 'node:crypto'
import { promisify } from 'node:util'
import { Turns } from '../server/Turns'

/** The one rule for passwords, wherever a reader chooses one. */
export const shortestPassword = 6

const derive = promisify<string, Buffer, number, object, Buffer>(scrypt)
const cost = { N: 2 ** 15, r: 8, p: 3 }
const keyLength = 32
/** The four threads that do this also draw pictures and read files: a crowd at the door must not close the newspaper. */
const turns = new Turns(2)

/** "32768.8.3.<salt>.<key>": tells how it was made, so that the cost can rise later. */
export async function hashPassword(password: string, weight = 0): Promise<string> {
  const salt = randomBytes(16)
  const key = await turns.take(weight, () => keyOf(password, salt, cost))
  return [cost.N, cost.r, cost.p, salt.toString('base64url'), key.toString('base64url')].join('.')
}

/** Takes as long to try as a true one, and is never right. */
const nobodysPassword = [cost.N, cost.r, cost.p, 'A'.repeat(22), 'A'.repeat(43)].join('.')

/** False without a hash, after the same work: the time would tell which addresses have an account. */
export async function isPassword(
  password: string,
  hash: string = nobodysPassword,
  weight = 0,
): Promise<boolean> {
  const [N, r, p, salt = '', key = ''] = hash.split('.')
  const itsCost = { N: Number(N), r: Number(r), p: Number(p) }
  // Made-up addresses come last: with them alone a stranger could keep all readers waiting.
  const turn = hash === nobodysPassword ? Number.POSITIVE_INFINITY : weight
  const given = await turns.take(turn, () => keyOf(password, Buffer.from(salt, 'base64url'), itsCost))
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
