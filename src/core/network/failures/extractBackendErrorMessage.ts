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
 * What a server of ours tells the reader about a refusal. They don't agree on where to write it, but all of them write
 * JSON: anything else comes from something in between, and is for nobody's eyes.
 */
export function extractBackendErrorMessage(body: string, otherwise: string): string {
  const json = parseJsonLeniently(body) ?? textIn(body)
  return (isJsonObject(json) || typeof json === 'string' ? messageIn(json) : '') || otherwise
}

/** Some answer with a bare text: "\"Cliente no existe\"". */
function textIn(body: string): unknown {
  try {
    return JSON.parse(body)
  } catch {
    return undefined
  }
}

function messageIn(value: unknown): string {
  if (typeof value === 'string') return value.trim()
  if (Array.isArray(value)) return value.map(messageIn).find(Boolean) ?? ''
  if (!isJsonObject(value)) return ''
  const candidates = [value.error, ...messageKeys.map((key) => value[key]), value.errors, value.messages]
  return candidates.map(messageIn).find(Boolean) ?? ''
}
