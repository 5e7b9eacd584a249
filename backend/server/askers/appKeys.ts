import type { FastifyRequest } from 'fastify'
import { Refusal } from '../Refusal'

/** By these the newspaper's own apps are known. Builds with others of their own name them to the newsroom as well. */
const keys = {
  basic: process.env.EXPO_PUBLIC_TOKEN_BASIC ?? 'sample-basic',
  club: process.env.EXPO_PUBLIC_API_KEY_SAVINGS ?? 'sample-savings',
  clubMail: process.env.EXPO_PUBLIC_API_KEY_SEG_CLUB ?? 'sample-club-mail',
  family: process.env.EXPO_PUBLIC_API_KEY_BENEFICIARIES ?? 'sample-beneficiaries',
  subscriptions: process.env.EXPO_PUBLIC_TOKEN_CLUB_BENEFICIARIES ?? 'sample-club',
  myNews: process.env.EXPO_PUBLIC_API_KEY_MY_NEWS ?? 'sample-my-news',
}

const unknownApp = 'Esta aplicación no puede hacer esta consulta.'

export function demandBasicKey({ headers }: FastifyRequest): void {
  if (!headers.authorization) throw new Refusal(401, 'La aplicación no se identificó.')
  if (headers.authorization !== `Basic ${keys.basic}`) throw new Refusal(403, unknownApp)
}

/** Browsers have no keys: "Basic" alone says that one belongs there, and it is put in on the way. */
export const withBasicKey = (authorization: string) =>
  /^Basic\b/i.test(authorization) ? `Basic ${keys.basic}` : authorization

/** The club has several servers beside each other, each with a key of its own. */
const clubServers: [segment: string, shown: { 'X-API-Key'?: string; Authorization?: string }][] = [
  ['/club/', { 'X-API-Key': keys.club }],
  ['/club-ahorros/', { 'X-API-Key': keys.club }],
  ['/club-suscripciones/', { Authorization: `Bearer ${keys.subscriptions}` }],
  ['/club-beneficiarios/', { 'X-API-Key': keys.family }],
  ['/club-mail/', { 'X-API-Key': keys.clubMail }],
]
const clubKeyFor = (path: string) => clubServers.find(([segment]) => path.startsWith(segment))?.[1]

/** A reader's token beside the key is refused like a wrong one: it is none of the club's business. */
export function demandClubKey({ headers, routeOptions }: FastifyRequest): void {
  // By the route: an address can be written in many ways.
  const key = clubKeyFor(routeOptions.url ?? '')
  if (!key || headers['x-api-key'] !== key['X-API-Key'] || headers.authorization !== key.Authorization)
    throw new Refusal(403, unknownApp)
}

export function demandMyNewsKey({ headers }: FastifyRequest): void {
  if (headers['x-api-key'] !== keys.myNews) throw new Refusal(403, unknownApp)
}

/**
 * Browsers have no keys of the club: these are put in for their readers on the way, in place of the reader's token, which
 * goes along under another name (`cardHolder`). Nothing for other addresses.
 */
export function clubKeysFor(
  method: string,
  path: string,
  authorization = '',
): Record<string, string> | undefined {
  const key = clubKeyFor(path)
  if (!key) return undefined
  const shown = method === 'GET' ? { Authorization: `Basic ${keys.basic}` } : key
  return { ...shown, 'X-Reader': authorization }
}
