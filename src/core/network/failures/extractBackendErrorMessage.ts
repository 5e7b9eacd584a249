import { isJsonObject, parseJsonLeniently } from '@/core/text/json'
import { keepFromTranslator } from '@/core/translation/keepFromTranslator'

const messageKeys = [
  'message',
  'mensaje',
  'mensajeError',
  'error',
  'errorMessage',
  'error_description',
  'detail',
  'description',
  'descripcion',
  'descripcionError',
  'title',
  'errors',
  'messages',
]

/**
 * What a server of ours tells the reader about a refusal. They don't agree on where to write it, but all of them write
 * JSON: anything else comes from something in between, and is for nobody's eyes.
 */
export function extractBackendErrorMessage(body: string, otherwise: string): string {
  const json = parseJsonLeniently(body) ?? textIn(body)
  const isReadable = isJsonObject(json) || typeof json === 'string'
  return (isReadable && keepFromTranslator(messageIn(json, ['error', ...messageKeys]))) || otherwise
}

/** Some answer with a bare text: "\"Cliente no existe\"". */
function textIn(body: string): unknown {
  try {
    return JSON.parse(body)
  } catch {
    return undefined
  }
}

/** Within "error" the same name often stands for a code. */
function messageIn(value: unknown, keys: readonly string[] = messageKeys): string {
  if (typeof value === 'string') return value.trim()
  if (Array.isArray(value)) return value.map((each) => messageIn(each)).find(Boolean) ?? ''
  if (!isJsonObject(value)) return ''
  return keys.map((key) => messageIn(value[key])).find(Boolean) ?? ''
}
