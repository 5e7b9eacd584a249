import type { FastifyRequest } from 'fastify'
import type { Account } from '../../readers/Accounts'
import type { Readers } from '../../readers/Readers'
import { Refusal } from '../Refusal'

export const tokenOf = ({ headers }: FastifyRequest) =>
  /^Bearer (\S+)$/i.exec(headers.authorization ?? '')?.[1]

export function bearerToken(request: FastifyRequest): string {
  const token = tokenOf(request)
  if (!token) throw new Refusal(401, 'Ingresa para continuar.')
  return token
}

/** The reader who sent the request; whoever isn't signed in is refused. */
export async function whoAsks(request: FastifyRequest, { sessions }: Readers): Promise<Account> {
  return demandSession(await sessions.reader(bearerToken(request)))
}

/** The same for calls that bring whichever token the app has at hand. */
export async function whoAsksByAnyToken(request: FastifyRequest, { sessions }: Readers): Promise<Account> {
  return demandSession(await sessions.readerByAnyToken(bearerToken(request)))
}

/** What is found only while the session lasts. */
export function demandSession<Found>(found: Found | undefined): Found {
  if (!found) throw new Refusal(401, 'Tu sesión terminó. Ingresa de nuevo.')
  return found
}
