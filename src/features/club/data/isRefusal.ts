import { ApiException } from '@/core/network/failures/ApiException'

/** The session has ended, somebody was too slow or asks too often: nothing is said about what was asked. */
const notToTheMatter = [401, 408, 429]

/** The club, or the account, has said no. That it is ill or silent is no answer. */
export function isRefusal(error: unknown): boolean {
  if (!(error instanceof ApiException) || error.kind !== 'status') return false
  const { statusCode = 400 } = error
  return statusCode < 500 && !notToTheMatter.includes(statusCode)
}
