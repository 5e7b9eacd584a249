import type { IncomingMessage } from 'node:http'
import type { Account } from '../../readers/Accounts'
import type { Readers } from '../../readers/Readers'
import { demandPatience } from './demandPatience'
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
