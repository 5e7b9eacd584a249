import type { FastifyRequest } from 'fastify'
import type { Account } from '../../readers/Accounts'
import type { Readers } from '../../readers/Readers'
import { Refusal } from '../Refusal'

export function bearerToken({ headers }: FastifyRequest): string {
  const token = /^Bearer (\S+)$/i.exec(headers.authorization ?? '')?.[1]
  if (!token) throw new Refusal(401, 'Ingresa para continuar.')
  return token
}

/** The reader who sent the request; whoever isn't signed in is refused. */
export async function whoAsks(request: FastifyRequest, { sessions }: Readers): Promise<Account> {
  const reader = await sessions.reader(bearerToken(request))
  if (!reader) throw new Refusal(401, 'Tu sesión terminó. Ingresa de nuevo.')
  return reader
}
