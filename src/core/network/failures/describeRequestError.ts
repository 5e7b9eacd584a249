import { ApiException, failureKindOf } from './ApiException'
import { failureMessages, silenceMessage } from './readerMessages'

/** The one way from a failure to what the reader is told of it. What failed in the code itself has no words for readers. */
export function describeRequestError(failure: unknown, isDeviceOffline = false): string {
  if (failure instanceof ApiException) return failure.message || failureMessages.request
  const kind = failureKindOf(failure)
  if (!kind || kind === 'status') return failureMessages.request
  return kind === 'connection' && !isDeviceOffline ? silenceMessage : failureMessages[kind]
}
