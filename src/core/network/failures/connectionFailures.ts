import { ApiException } from './ApiException'
import { containsAny, technicalText } from './failureText'
import { failureMessages } from './readerMessages'

const connectionPhrases = [
  'clientexception',
  'socketexception',
  'timeoutexception',
  'failed host lookup',
  'connection reset by peer',
  'no route to host',
  'connection closed while receiving data',
  'connection closed before full header was received',
  'software caused connection abort',
  'bad file descriptor',
  'network is unreachable',
  'connection refused',
  'operation timed out',
  'timed out',
  'returned 0',
  'nodename nor servname provided',
  'no address associated with hostname',
  'temporary failure in name resolution',
  'no network connectivity',
  'certificate_verify_failed',
  'self signed certificate in certificate chain',
]

/** True when an error says that the server could not be reached, or not in time. */
export function isConnectionFailure(error: unknown, details = ''): boolean {
  const text = error === undefined || error === null ? '' : technicalText(error)
  return containsAny(`${text} ${details}`.toLowerCase(), connectionPhrases)
}

/** The exception for a request that ended without an answer. */
export function requestFailure(cause: unknown): ApiException {
  const kind = isConnectionFailure(cause) ? 'connection' : 'request'
  return new ApiException(failureMessages[kind], { kind, cause })
}
