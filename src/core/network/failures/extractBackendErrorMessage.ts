import { isJsonObject, parseJsonLeniently } from '@/core/text/json'

const messageKeys = [
  'message',
  'mensaje',
  'mensajeError',
  'errorMessage',
  'error_description',
  'detail',
  'description',
  'descripcion',
  'descripcionError',
  'title',
]

/**
 * What a server of ours tells the reader about a refusal. They don't agree on where to write it; a page of HTML from
 * something in between is no message.
 */
export function extractBackendErrorMessage(body: string, otherwise: string): string {
  const json = parseJsonLeniently(body)
  if (isJsonObject(json)) return messageIn(json) || otherwise
  const text = typeof json === 'string' ? json : body.trim()
  return text === '' || /^[<{[]/.test(text) ? otherwise : text
}

function messageIn(value: unknown): string {
  if (typeof value === 'string') return value.trim()
  if (Array.isArray(value)) return value.map(messageIn).find(Boolean) ?? ''
  if (!isJsonObject(value)) return ''
  const candidates = [value.error, ...messageKeys.map((key) => value[key]), value.errors, value.messages]
  return candidates.map(messageIn).find(Boolean) ?? ''
}
