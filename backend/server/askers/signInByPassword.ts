import type { IncomingMessage } from 'node:http'
import type { Account } from '../../readers/Accounts'
import type { Readers } from '../../readers/Readers'
import { Refusal } from '../Refusal'
import { placeOf } from './placeOf'

/** The one way in with a password. Nothing for a wrong one; whoever goes on guessing is asked to wait. */
export async function signInByPassword(
  request: IncomingMessage,
  { accounts, attempts }: Readers,
  email: string,
  password: string,
): Promise<Account | undefined> {
  const place = placeOf(request)
  const seconds = Math.ceil(attempts.begin(email, place) / 1000)
  if (seconds > 0) throw new Refusal(429, tooMany(seconds), seconds)
  const reader = await accounts.signIn(email, password)
  if (reader) attempts.forget(email, place)
  return reader
}

function tooMany(seconds: number): string {
  const minutes = Math.ceil(seconds / 60)
  const time = seconds < 60 ? `${seconds} segundos` : minutes === 1 ? 'un minuto' : `${minutes} minutos`
  return `Demasiados intentos. Espera ${time} y vuelve a intentarlo, o cambia tu contraseña.`
}
