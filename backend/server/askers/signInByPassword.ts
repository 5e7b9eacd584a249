import type { IncomingMessage } from 'node:http'
import type { Account } from '../../readers/Accounts'
import type { Readers } from '../../readers/Readers'
import { Refusal } from '../Refusal'
import { placeOf } from './placeOf'

/** The one way in with a password. Nothing for a wrong one; whoever goes on guessing is asked to wait. */
export async function signInByPassword(
  request: IncomingMessage,
  { accounts, attempts, wrongPasswords }: Readers,
  email: string,
  password: string,
): Promise<Account | undefined> {
  const place = placeOf(request)
  demandPatience(wrongPasswords.begin(place))
  demandPatience(attempts.begin(email, place), 'o cambia tu contraseña')
  const reader = await accounts.signIn(email, password)
  if (reader) attempts.forget(email, place)
  else wrongPasswords.add(place)
  return reader
}

/** Before anybody learns whether an address has an account. */
export function countAddressCheck(request: IncomingMessage, { addressChecks }: Readers): void {
  demandPatience(addressChecks.begin('', placeOf(request)))
}

export function demandPatience(ms: number, ending = 'por favor'): void {
  const seconds = Math.ceil(ms / 1000)
  if (seconds > 0) throw new Refusal(429, tooMany(seconds, ending), seconds)
}

function tooMany(seconds: number, ending: string): string {
  const minutes = Math.ceil(seconds / 60)
  const time = seconds < 60 ? `${seconds} segundos` : minutes === 1 ? 'un minuto' : `${minutes} minutos`
  return `Demasiados intentos. Espera ${time} y vuelve a intentarlo, ${ending}.`
}
