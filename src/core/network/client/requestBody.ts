import { bodySizeInBytes } from '../failures/apiFailureFacts'
import { defaultJsonHeaders } from './apiHeaders'

export function bodyToSend(body: unknown): BodyInit | undefined {
  if (body === undefined || body === null) return undefined
  return typeof body === 'string' || hasOwnType(body) ? (body as BodyInit) : JSON.stringify(body)
}

/** Forms and bytes say themselves what they are, or the caller does. */
export function defaultHeadersFor(body: unknown): Record<string, string> {
  return hasOwnType(body) ? { Accept: 'application/json' } : defaultJsonHeaders
}

export function requestPayloadSize(body: unknown): number {
  if (body instanceof ArrayBuffer || ArrayBuffer.isView(body)) return body.byteLength
  return bodySizeInBytes(body)
}

function hasOwnType(body: unknown): boolean {
  return (
    body instanceof FormData ||
    body instanceof URLSearchParams ||
    body instanceof ArrayBuffer ||
    ArrayBuffer.isView(body)
  )
}
