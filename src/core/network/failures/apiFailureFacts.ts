import { normaliseRequestId, snapshotValue } from '@/core/diagnostics/reports/contextSanitising'
import { errorName } from '@/core/diagnostics/reports/errorText'
import { ApiException } from './ApiException'

const requestIdHeaders = ['x-request-id', 'x-correlation-id', 'traceparent']
const droppedFieldWords = [
  'token',
  'authorization',
  'password',
  'request_body',
  'response_body',
  'image_url',
  'query',
  'cookie',
  'set-cookie',
  'bearer',
  'x-api-key',
]

export function bodySizeInBytes(body: unknown): number {
  if (body === undefined || body === null) return 0
  return utf8Length(typeof body === 'string' ? body : (encodedJson(body) ?? String(body)))
}

export function encodedJson(value: unknown): string | undefined {
  try {
    return JSON.stringify(value)
  } catch {
    return undefined
  }
}

/** Counts without building the bytes: bodies can be large and this runs for every answer. */
export function utf8Length(text: string): number {
  let bytes = text.length
  for (let index = 0; index < text.length; index++) {
    const unit = text.charCodeAt(index)
    if (unit < 0x80) continue
    bytes += unit < 0x800 ? 1 : 2
    // A surrogate pair is two units and four bytes.
    if (unit >= 0xd800 && unit < 0xdc00) index++
  }
  return bytes
}

export function responseSizeBucket(body: unknown): string {
  return sizeBucket(bodySizeInBytes(body))
}

export function sizeBucket(bytes: number): string {
  if (bytes <= 0) return '0b'
  if (bytes <= 1024) return '1kb_or_less'
  if (bytes <= 10_240) return '1kb_to_10kb'
  if (bytes <= 102_400) return '10kb_to_100kb'
  if (bytes <= 512_000) return '100kb_to_500kb'
  return '500kb_plus'
}

export function requestIdOf(headers?: Headers): string | undefined {
  return requestIdHeaders.map((name) => normaliseRequestId(headers?.get(name) ?? '')).find(Boolean)
}

/** Names the kind of fault that a body's decoding ran into. */
export function bodyParseErrorType(error: unknown): string {
  const fault = error instanceof ApiException && error.cause !== undefined ? error.cause : error
  if (fault instanceof SyntaxError) return 'format_exception'
  const name = errorName(fault)
  const known = ['format', 'type', 'range', 'state'].find((word) => name.toLowerCase().includes(word))
  if (!known) return name
  return known === 'format' ? 'format_exception' : `${known}_error`
}

/** The extra fields that may travel with a report of a failed call. */
export function sanitizeApiFailureFields(fields: Record<string, unknown>): Record<string, unknown> {
  const kept: Record<string, unknown> = {}
  for (const [name, value] of Object.entries(fields)) {
    const key = name.trim()
    const words = key.toLowerCase()
    if (value === undefined || value === null || droppedFieldWords.some((word) => words.includes(word)))
      continue
    kept[key] = snapshotValue(value)
  }
  return kept
}
