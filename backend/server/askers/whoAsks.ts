import type { FastifyRequest } from 'fastify'
import type { Account } from '../../readers/Accounts'
import type { Readers } from '../../readers/Readers'
import type { TokenKind } from '../../readers/sessions/Sessions'
import { Refusal } from '../Refusal'

export const tokenOf = ({ headers }: FastifyRequest) =>
  /^Bearer (\S+)$/i.exec(headers.authorization ?? '')?.[1]

export function bearerToken(request: FastifyRequest): string {
  const token = tokenOf(request)
  if (!token) throw new Refusal(401, 'Ingresa para continuar.')
  return token
}

/** The reader who sent the request. Whoever isn't signed in is refused, and so is any other of their tokens than these. */
export async function whoAsks(
  request: FastifyRequest,
  { sessions }: Readers,
  ...tokens: TokenKind[]
): Promise<Account> {
  return demandSession(await sessions.reader(bearerToken(request), isFromWebApp(request) ? [] : tokens))
}

/** The same where sessions of the identity server have to say so: then that server's token is the one that counts. */
export async function whoAsksEitherWay(
  request: FastifyRequest,
  { sessions }: Readers,
  ...tokens: TokenKind[]
): Promise<Account> {
  const taken = isFromWebApp(request) ? (['identity'] as const) : tokens
  return demandSession(await sessions.reader(bearerToken(request), taken))
}

const isFromWebApp = ({ url }: FastifyRequest) => /[?&]webapp=true(?:&|$)/.test(url)

/** What is found only while the session lasts. */
export function demandSession<Found>(found: Found | undefined): Found {
  if (!found) throw new Refusal(401, 'Tu sesión terminó. Ingresa de nuevo.')
  return found
}
