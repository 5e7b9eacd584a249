import { ApiException, isRefusal as isNo } from '@/core/network/failures/ApiException'

/** The club, or the account, has said no. That a session has ended says nothing about what was asked. */
export const isRefusal = (error: unknown) =>
  isNo(error) && !(error instanceof ApiException && error.statusCode === 401)
