import { ApiException } from './ApiException'

export function playlistFailureReason(error: unknown): string {
  if (!(error instanceof ApiException)) return 'playlist_expected_rejection'
  const given = error.data?.failure_reason
  if (given !== undefined && given !== null && String(given) !== '') return String(given)
  return error.statusCode === 409 ? 'playlist_resource_conflict' : 'playlist_expected_rejection'
}

/** The server refuses some articles by its own rules; that is no fault of the app. */
export function isExpectedPlaylistRejection(error: unknown): boolean {
  if (!(error instanceof ApiException)) return false
  if (error.statusCode === 400 || error.statusCode === 409) return true
  return error.data?.failure_reason === 'invalid_playlist_resource'
}
