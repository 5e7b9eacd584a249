import {
  firstMatchingMarker,
  refusedInputPhrases,
  serverPhrases,
} from '@/core/diagnostics/reports/errorMarkers'
import { errorText } from '@/core/diagnostics/reports/errorText'
import { failureKindOf, isForWantOfConnection } from './ApiException'

interface ApiFailure {
  readonly error: unknown
  /** 0 when no answer came. */
  readonly status: number
  readonly url: string
  readonly responseBody?: string
}

const expectedClientErrors = new Set([400, 401, 403, 404, 406, 408, 409, 410, 412, 422, 429, 431])

/** In the words of the reports. What is recoverable leaves a breadcrumb, and is no crash report by itself. */
export function apiFailureReason(failure: ApiFailure & { recovered: boolean }): string {
  const { error, recovered, status } = failure
  const url = failure.url.toLowerCase()

  if (status >= 500) return 'server_error'
  if (status === 401 || status === 403 || status === 404) return 'recoverable_auth_or_not_found'
  if (expectedClientErrors.has(status) && recovered) return 'recoverable_http_status'
  if (status === 0 && isForWantOfConnection(error)) return 'recoverable_network_or_timeout'
  if (says(failure, refusedInputPhrases)) return 'recoverable_payload_validation'
  if (url.includes('/v2/me') || url.includes('/user/update')) return 'recoverable_user_profile_sync'
  return 'unexpected_api_failure'
}

export const isRecoverable = (failureReason: string) => failureReason.startsWith('recoverable_')

/** False for failures that are known noise, whatever their classification says. */
export function isActionableApiFailure(failure: ApiFailure): boolean {
  const { error, status, url } = failure
  if (expectedClientErrors.has(status)) return false
  if (status >= 500 && url.toLowerCase().includes('/api/beneficiario/invitacionbeneficiario')) return false
  return !isForWantOfConnection(error) && failureKindOf(error) !== 'format' && !says(failure, serverPhrases)
}

function says({ error, responseBody = '' }: ApiFailure, phrases: readonly string[]): boolean {
  return firstMatchingMarker(`${errorText(error)} ${responseBody}`.toLowerCase(), phrases) !== undefined
}
