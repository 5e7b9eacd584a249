import { errorText } from '@/core/diagnostics/reports/errorText'
import { failureMessages, messageForStatusCode, silenceMessage } from './readerMessages'

/**
 * Why a call failed:
 * - `status`: the server answered, but not with what was asked for
 * - `connection`: nothing could be reached
 * - `request`: the request could not even be made
 * - `timeout`: no complete answer within the time limit
 * - `cancelled`: the caller no longer wants the answer; nothing to show, nothing to report
 * - `format`: an answer came that could not be read
 */
export type ApiFailureKind = 'status' | 'connection' | 'request' | 'timeout' | 'cancelled' | 'format'

interface ApiExceptionDetails {
  kind?: ApiFailureKind
  statusCode?: number
  data?: Record<string, unknown>
  cause?: unknown
}

/** A failed call. Its message is written for the reader; the technical side is in `cause`. */
export class ApiException extends Error {
  override readonly name = 'ApiException'
  override readonly cause?: unknown
  readonly kind: ApiFailureKind
  readonly statusCode?: number
  readonly data?: Record<string, unknown>

  constructor(message: string, { kind = 'status', statusCode, data, cause }: ApiExceptionDetails = {}) {
    super(message)
    this.kind = kind
    this.statusCode = statusCode
    this.data = data
    this.cause = cause
  }

  static forStatus(statusCode: number, data?: Record<string, unknown>) {
    return new ApiException(messageForStatusCode(statusCode), { statusCode, data })
  }

  /** Callers print and search the text, so it is the message alone. */
  override toString() {
    return this.message
  }
}

/** What `fetch` says on phones and in browsers when nobody answers; also when code of the app itself doesn't arrive. */
const unreachable =
  /network request failed|failed to fetch|load failed|networkerror when attempting|fetch failed|fetcherror|asyncrequireerror/i
/** It says other things about an address or a header that can't be sent at all. */
const impossible = /invalid|parse url|malformed|not a valid/i

/** The exception for a request that ended without an answer. */
export function requestFailure(cause: unknown, isDeviceOffline = false): ApiException {
  // Whoever asked in the reader's name has found out more.
  if (cause instanceof ApiException) return cause
  const text = errorText(cause)
  const kind = impossible.test(text) && !unreachable.test(text) ? 'request' : 'connection'
  const isSilence = kind === 'connection' && !isDeviceOffline
  return new ApiException(isSilence ? silenceMessage : failureMessages[kind], { kind, cause })
}

/** The kind of any failure, also of one that no request of ours was wrapped around; nothing for other faults. */
export function failureKindOf(failure: unknown): ApiFailureKind | undefined {
  if (failure instanceof ApiException) return failure.kind
  if (failure instanceof SyntaxError) return 'format'
  if (!(failure instanceof Error)) return undefined
  if (failure.name === 'TimeoutError') return 'timeout'
  return unreachable.test(errorText(failure)) ? 'connection' : undefined
}

/** It may pass without anybody's doing: nobody answered, or only the gate of a server that is down. */
export function isOutage(failure: unknown): boolean {
  const status = failure instanceof ApiException ? (failure.statusCode ?? 0) : 0
  return isForWantOfConnection(failure) || (status >= 502 && status <= 504)
}

/** Whoever was asked has said no. That they are ill, silent, slow or too busy is no answer. */
export function isRefusal(failure: unknown): boolean {
  if (!(failure instanceof ApiException) || failure.kind !== 'status') return false
  const { statusCode = 400 } = failure
  return statusCode < 500 && statusCode !== 408 && statusCode !== 429
}

/** Nobody answered, or not in time: the same request may succeed as soon as the network does. */
export function isForWantOfConnection(failure: unknown): boolean {
  const kind = failureKindOf(failure)
  return kind === 'connection' || kind === 'timeout'
}
