import { messageForStatusCode } from './readerMessages'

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

export function failureKindOf(failure: unknown): ApiFailureKind | undefined {
  return failure instanceof ApiException ? failure.kind : undefined
}

/** Nobody answered, or not in time: the same request may succeed as soon as the network does. */
export function isForWantOfConnection(failure: unknown): boolean {
  const kind = failureKindOf(failure)
  return kind === 'connection' || kind === 'timeout'
}
