import { errorText } from '@/core/diagnostics/reports/errorText'
import { ApiException, type ApiFailureKind } from '@/core/network/failures/ApiException'
import { hours, minutes } from '@/core/time/durations'

const byStatus: Readonly<Record<number, string>> = { 401: 'http_401', 403: 'http_403', 404: 'http_404' }

const byKind: Partial<Record<ApiFailureKind, string>> = {
  timeout: 'network_timeout',
  connection: 'network_unavailable',
  format: 'invalid_json',
}

/** In this order: a text may speak of several. */
const byWords: readonly (readonly [words: RegExp, reason: string])[] = [
  [/timeout/, 'network_timeout'],
  [/session activation failed|560557684/, 'platform_audio_session_activation_failed'],
  [
    /failed host lookup|no address associated with hostname|nodename nor servname provided|temporary failure in name resolution/,
    'dns_failure',
  ],
  [/network is unreachable|no route to host/, 'network_unavailable'],
  [/connection (reset|aborted|closed)/, 'connection_reset'],
  [/firebase.*no-app|no-app.*firebase/s, 'firebase_not_ready'],
  [/remote config/, 'remote_config_not_ready'],
  [/invalid json/, 'invalid_json'],
]

/** The word by which the reports of cars are grouped. */
export function classifyVehicleFailure(error: unknown): string {
  const { statusCode = 0, kind } = error instanceof ApiException ? error : {}
  if (byStatus[statusCode]) return byStatus[statusCode]
  if (statusCode >= 500) return 'http_5xx'
  const text = errorText(error).toLowerCase()
  const named = byWords.find(([words]) => words.test(text))?.[1]
  // Android's own words say more than that there was no connection.
  return named ?? (kind && byKind[kind]) ?? 'unknown'
}

const ages: readonly (readonly [below: number, name: string])[] = [
  [0, 'future'],
  [5 * minutes, 'lt_5m'],
  [30 * minutes, '5m_to_30m'],
  [2 * hours, '30m_to_2h'],
  [12 * hours, '2h_to_12h'],
  [24 * hours, '12h_to_24h'],
]

/** How old the lists are that a car falls back on; nothing is older than what was never kept. */
export function ageBucket(age: number | undefined): string {
  if (age === undefined) return 'unknown'
  return ages.find(([below]) => age < below)?.[1] ?? 'gt_24h'
}
