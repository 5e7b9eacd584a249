import type { FastifyRequest } from 'fastify'
import type { Account } from '../../readers/Accounts'
import type { Readers } from '../../readers/Readers'
import { networkOf } from '../../server/askers/placeOf'
import { demandSession } from '../../server/askers/whoAsks'
import { Refusal } from '../../server/Refusal'
import { publicOrigins } from '../../server/Server'
import { Family } from './Family'

/**
 * The reader whose browser asks. It has no key: the newsroom lends it the club's, and says who it is for. Nothing when an
 * app asks, which comes with the key alone.
 */
export async function browsingReader(
  { headers }: FastifyRequest,
  { sessions }: Readers,
): Promise<Account | undefined> {
  const told = headers['x-reader']
  if (told === undefined) return undefined
  return demandSession(await sessions.reader(String(told).replace(/^Bearer /, ''), ['account', 'identity']))
}

/**
 * Who may ask about a card. The app's key is in every package: on the public net it says nothing of who asks, so there only
 * a reader's session will do.
 */
async function cardReader(request: FastifyRequest, readers: Readers): Promise<Account | undefined> {
  const reader = await browsingReader(request, readers)
  // No 401: the app would take that for a session that ended, and let whoever asks in until the club has answered.
  if (!reader && publicOrigins.has(request.socket.localPort))
    throw new Refusal(403, 'La aplicación no puede consultar datos de socios. Abre el club en el navegador.')
  return reader
}

/** Whose card a question is about. Apps say it by the card itself; in a browser it has to be the reader's own. */
export async function cardHolder(
  request: FastifyRequest,
  readers: Readers,
  documentType: number,
  document: string,
): Promise<Account> {
  return (
    (await cardReader(request, readers)) ??
    readers.accounts.findByDocument({ documentType, document }) ??
    refuse(request, readers, 'Este documento todavía no es de un socio del Club Brisala.')
  )
}

/** Who has invited the person that a letter is for. */
export async function inviter(request: FastifyRequest, readers: Readers, email: string): Promise<Account> {
  return (
    (await cardReader(request, readers)) ??
    Family.holderWaitingFor(email, readers) ??
    refuse(request, readers, 'No hay una invitación pendiente para este correo.')
  )
}

/** Cards and addresses can be tried one after the other. */
async function refuse({ raw }: FastifyRequest, { slips }: Readers, message: string): Promise<never> {
  await slips.add(networkOf(raw))
  throw new Refusal(404, message)
}
