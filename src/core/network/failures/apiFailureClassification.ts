import { errorText } from '@/core/diagnostics/reports/errorText'
import {
  firstMatchingMarker,
  refusedInputPhrases,
  serverPhrases,
} from '@/core/diagnostics/reports/serverPhrases'
import { failureKindOf, isForWantOfConnection } from './ApiException'

/** What becomes of a failed call: a crash report, a breadcrumb, or only a log line. */
type ApiFailureReportPolicy = 'reportToCrashlytics' | 'breadcrumbOnly' | 'logOnly'

interface ApiFailurePolicy {
  readonly policy: ApiFailureReportPolicy
  readonly failureReason: string
  readonly recoverable: boolean
}

interface ApiFailure {
  readonly error: unknown
  /** 0 when no answer came. */
  readonly status: number
  readonly url: string
  readonly responseBody?: string
}

/** How servers tell in their answers that those behind them are silent or ill. */
const outageWords = [
  'socketexception',
  'clientexception',
  'timeoutexception',
  'formatexception',
  'timed out',
  'failed host lookup',
  'connection refused',
  'connection reset by peer',
  'connection closed',
  'network is unreachable',
]

const expectedClientErrors = new Set([400, 401, 403, 404, 406, 408, 409, 410, 412, 422, 429, 431])

export function classifyApiFailure(failure: ApiFailure & { recovered: boolean }): ApiFailurePolicy {
  const { error, recovered, status } = failure
  const url = failure.url.toLowerCase()

  if (status >= 500) return report('server_error')
  if (status === 401 || status === 403 || status === 404) return breadcrumb('recoverable_auth_or_not_found')
  if (expectedClientErrors.has(status) && recovered) {
    return { policy: 'logOnly', failureReason: 'recoverable_http_status', recoverable: true }
  }
  if (status === 0 && isForWantOfConnection(error)) return breadcrumb('recoverable_network_or_timeout')
  if (says(failure, refusedInputPhrases)) return breadcrumb('recoverable_payload_validation')
  if (!url.includes('/v2/me') && !url.includes('/user/update')) return report('unexpected_api_failure')
  return breadcrumb('recoverable_user_profile_sync')
}

/** False for failures that are known noise, whatever their classification says. */
export function isActionableApiFailure(failure: ApiFailure): boolean {
  const { error, status, url } = failure
  if (expectedClientErrors.has(status)) return false
  if (status >= 500 && url.toLowerCase().includes('/api/beneficiario/invitacionbeneficiario')) return false
  if (isForWantOfConnection(error) || failureKindOf(error) === 'format') return false
  return !says(failure, serverPhrases) && !says(failure, outageWords)
}

function says({ error, responseBody = '' }: ApiFailure, phrases: readonly string[]): boolean {
  return firstMatchingMarker(`${errorText(error)} ${responseBody}`.toLowerCase(), phrases) !== undefined
}

function report(failureReason: string): ApiFailurePolicy {
  return { policy: 'reportToCrashlytics', failureReason, recoverable: false }
}

function breadcrumb(failureReason: string): ApiFailurePolicy {
  return { policy: 'breadcrumbOnly', failureReason, recoverable: true }
}
