import { ApiException, isRefusal as isNo } from '@/core/network/failures/ApiException'
import { NothingTold } from './knownData'

/**
 * The club, or the account, has said no, also to what was known before. That a session has ended says nothing about what
 * was asked, nor does an answer without data.
 */
export const isRefusal = (error: unknown) =>
  isNo(error) &&
  !(error instanceof NothingTold) &&
  !(error instanceof ApiException && error.statusCode === 401)
