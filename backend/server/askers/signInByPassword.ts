import type { IncomingMessage } from 'node:http'
import type { Account } from '../../readers/Accounts'
import type { Readers } from '../../readers/Readers'
import { demandPatience } from './demandPatience'
import { networkOf } from './placeOf'

/** The one way in with a password. Nothing for a wrong one; whoever goes on guessing is asked to wait. */
export async function signInByPassword(
  request: IncomingMessage,
  { accounts, addressChecks, attempts, wrongPasswords }: Readers,
  email: string,
  password: string,
): Promise<Account | undefined> {
  const place = networkOf(request)
  demandPatience(wrongPasswords.begin(place))
  demandPatience(attempts.begin(email, place), 'o cambia tu contraseña')
  const reader = await accounts.signIn(email, password)
  if (reader) {
    attempts.forget(email, place)
    for (const slips of [wrongPasswords, addressChecks]) slips.welcome(place, reader.uid)
  } else wrongPasswords.add(place)
  return reader
}

/** Before an answer tells more of an address than others hear: how many milliseconds to wait first. 0 counts the answer. */
export function beginToTell(request: IncomingMessage, { addressChecks }: Readers): number {
  const place = networkOf(request)
  const wait = addressChecks.begin(place)
  if (wait === 0) addressChecks.add(place)
  return wait
}
