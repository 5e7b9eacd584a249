import type { FastifyRequest } from 'fastify'
import { Refusal } from '../Refusal'

/** By these the newspaper's own apps are known. Builds with others of their own name them to the newsroom as well. */
const keys = {
  basic: process.env.EXPO_PUBLIC_TOKEN_BASIC ?? 'sample-basic',
  club: process.env.EXPO_PUBLIC_API_KEY_SAVINGS ?? 'sample-savings',
  myNews: process.env.EXPO_PUBLIC_API_KEY_MY_NEWS ?? 'sample-my-news',
}

const unknownApp = 'Esta aplicación no puede hacer esta consulta.'

export function demandBasicKey({ headers }: FastifyRequest): void {
  if (!headers.authorization) throw new Refusal(401, 'La aplicación no se identificó.')
  if (headers.authorization !== `Basic ${keys.basic}`) throw new Refusal(403, unknownApp)
}

export function demandClubKey({ headers }: FastifyRequest): void {
  if (headers['x-api-key'] !== keys.club) throw new Refusal(403, unknownApp)
}

export function demandMyNewsKey({ headers }: FastifyRequest): void {
  if (headers['x-api-key'] !== keys.myNews) throw new Refusal(403, unknownApp)
}

/** Browsers have no keys of the club: these are put in for their readers on the way. Nothing for other addresses. */
export function clubKeysFor(method: string, path: string): Record<string, string> | undefined {
  if (!/^\/club(?:-[a-z]+)?\//.test(path)) return undefined
  return method === 'GET' ? { Authorization: `Basic ${keys.basic}` } : { 'X-API-Key': keys.club }
}
