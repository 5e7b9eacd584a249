import type { IncomingMessage } from 'node:http'
import type { Account } from '../../readers/Accounts'
import type { Readers } from '../../readers/Readers'
import { demandPatience } from './demandPatience'
import { networkOf } from './placeOf'

/** The one way in with a password. Nothing for a wrong one; whoever goes on guessing at an account is asked to wait. */
export async function signInByPassword(
  request: IncomingMessage,
  { accounts, attempts, slips }: Readers,
  email: string,
  password: string,
): Promise<Account | undefined> {
  const place = networkOf(request)
  demandPatience(attempts.begin(email, place), 'o cambia tu contraseña')
  const reader = await accounts.signIn(email, password, await slips.add(place))
  if (reader) slips.takeBack(place, attempts.forget(email, place))
  return reader
}
