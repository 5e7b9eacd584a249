import { errorText } from '@/core/diagnostics/reports/errorText'
import { firstMatchingMarker } from '@/core/diagnostics/reports/serverPhrases'
import { ApiException } from '@/core/network/failures/ApiException'

/** Why a session could not be renewed: it has ended, or something went wrong on the way. */
export type RefreshFailureKind = 'invalidSession' | 'transient' | 'unexpected'

const endedPhrases = [
  'invalid_grant',
  'invalid_token',
  'invalid refresh token',
  'refresh token invalid',
  'refresh token expired',
  'expired refresh token',
  'token has expired',
  'token is not active',
  'session not active',
]
const passingPhrases = [
  'timeout',
  'timed out',
  'socketexception',
  'clientexception',
  'failed host lookup',
  'no network',
  'network is unreachable',
  'connection refused',
  'connection reset',
  'connection closed',
  'temporarily_unavailable',
  'server_error',
  'service unavailable',
  'bad gateway',
  'gateway timeout',
  'internal server error',
  // A hotel's login page or a wrong clock: no reason to sign anybody out.
  'certificate_verify_failed',
  'handshakeexception',
]

export function classifyRefreshFailure(error: unknown, isFromIdentityServer = false): RefreshFailureKind {
  const reason = error instanceof ApiException ? error.data?.failure_reason : undefined
  if (error instanceof ApiException) {
    const { kind, statusCode = 0 } = error
    // The identity server gives a reason: it refuses an app that it doesn't know with the same statuses. A session that it has
    // just renewed is not ended by a gate before the account API either.
    const isSure = !isFromIdentityServer || !reason
    if (isSure && (statusCode === 401 || statusCode === 403)) return 'invalidSession'
    if (statusCode === 408 || statusCode >= 500 || kind === 'timeout' || kind === 'connection')
      return 'transient'
  }
  const text = `${errorText(error)} ${reason ?? ''}`.toLowerCase()
  if (firstMatchingMarker(text, endedPhrases)) return 'invalidSession'
  return firstMatchingMarker(text, passingPhrases) ? 'transient' : 'unexpected'
}

export function refreshFailureReason(error: unknown): string {
  const status = error instanceof ApiException && error.kind === 'status' ? error.statusCode : undefined
  return status ? `http_${status}` : classifyRefreshFailure(error)
}
