import { redactForReport } from '../secrets/redact'
import { isSensitiveKey } from '../secrets/sensitiveNames'
import { endpointTemplateOf } from './endpointTemplate'
import { hashSha256Hex } from './hashSha256Hex'

/**
 * What the app attaches to a crash report or a breadcrumb passes through here first: uniform keys,
 * no secrets and bodies, hashes for e-mails, templates for addresses, and a bound for every size.
 */
const LIMITS = { key: 40, text: 180, keyValue: 256, listItems: 10, emailHash: 16, depth: 8 }

const BLOCKED_KEY_WORDS = [
  'token',
  'authorization',
  'password',
  'cookie',
  'set_cookie',
  'x_api_key',
  'bearer',
  'request_body',
  'response_body',
  'raw_body',
  'payload_raw',
  'native_payload',
  'headers',
]

const URL_KEY = /^url$|_url$|screen_url|current_url|entry_url|refresh_url|image_url|action_url/

type ContextValue = string | number | boolean | ContextValue[] | { [key: string]: ContextValue }
type ContextMap = Record<string, ContextValue>

/** Lower snake case, at most 40 characters; may come out empty. */
export function normaliseKey(key: string): string {
  return key
    .trim()
    .toLowerCase()
    .replace(/[^a-z0-9_]+/g, '_')
    .slice(0, LIMITS.key)
}

export function isBlockedKey(normalisedKey: string): boolean {
  return BLOCKED_KEY_WORDS.some((word) => normalisedKey.includes(word)) || isSensitiveKey(normalisedKey)
}

/** "has_access_token": that there is a secret may be told. */
const isYesOrNo = (value: unknown) => [true, false, 'true', 'false'].some((word) => word === value)

export function sanitiseContextMap(context: Readonly<Record<string, unknown>>): ContextMap {
  return sanitiseEntries(context, 'failed_to_snapshot_map', 0)
}

function sanitiseEntries(map: object, errorMark: string, depth: number): ContextMap {
  const result: ContextMap = {}
  try {
    refuseEndlessNesting(depth)
    for (const [rawKey, rawValue] of entriesOf(map)) {
      const key = normaliseKey(rawKey)
      if (key === '' || (isBlockedKey(key) && !isYesOrNo(rawValue))) continue
      const entry = sanitiseContextEntry(key, rawValue, depth)
      if (entry) result[entry[0]] = entry[1]
    }
  } catch {
    result.snapshot_error = errorMark
  }
  return result
}

/** Nothing when the entry is to be left out. The key is already normalised. */
function sanitiseContextEntry(
  key: string,
  value: unknown,
  depth = 0,
): [key: string, value: ContextValue] | undefined {
  if (value === undefined || value === null) return undefined
  if (key.includes('email')) {
    const email = String(value).trim().toLowerCase()
    return email ? [`${key}_hash`, hashSha256Hex(email).slice(0, LIMITS.emailHash)] : undefined
  }
  // `items_with_audio_url` is a count; an empty text is none.
  const isCount = !Number.isNaN(Number(value)) && String(value).trim() !== ''
  if (URL_KEY.test(key) && !isCount) {
    const template = endpointTemplateOf(String(value))
    return template === undefined ? undefined : [key, normaliseContextText(template)]
  }
  if (typeof value === 'boolean' || typeof value === 'number') return [key, value]
  if (isSequence(value)) {
    refuseEndlessNesting(depth)
    const items = [...value].slice(0, LIMITS.listItems).flatMap((item) => {
      const entry = sanitiseContextEntry(key, item, depth + 1)
      return entry ? [entry[1]] : []
    })
    return items.length > 0 ? [key, items] : undefined
  }
  if (isMap(value)) {
    const nested = sanitiseEntries(value, 'failed_to_sanitize_nested_map', depth + 1)
    return Object.keys(nested).length > 0 ? [key, nested] : undefined
  }
  return [key, normaliseContextText(String(value))]
}

function normaliseContextText(text: string): string {
  return oneLine(redactForReport(text)).slice(0, LIMITS.text)
}

/** As a server gave it, but no longer than an id is. */
export function normaliseRequestId(requestId: string | undefined): string | undefined {
  return requestId && (redactForReport(requestId).trim().slice(0, 128) || undefined)
}

/** A context as the flat texts that a crash report takes. */
export function contextKeyValues(context: Readonly<Record<string, unknown>>): Record<string, string> {
  return textEntries(Object.entries(sanitiseContextMap(context)))
}

/** For keys that the app itself chose: only their form is corrected, no word is blocked. */
export function sanitiseCustomKeys(keys: Readonly<Record<string, unknown>>): Record<string, string> {
  return textEntries(Object.entries(keys).map(([key, value]) => [normaliseKey(key), value]))
}

function textEntries(entries: [key: string, value: unknown][]): Record<string, string> {
  const result: Record<string, string> = {}
  for (const [key, value] of entries) {
    const text = customKeyValue(value)
    if (key !== '' && text !== undefined) result[key] = text
  }
  return result
}

/** One line of at most 256 characters; nothing for an empty value. */
export function customKeyValue(value: unknown): string | undefined {
  if (value === undefined || value === null) return undefined
  return oneLine(redactForReport(written(value))).slice(0, LIMITS.keyValue) || undefined
}

function written(value: unknown): string {
  if (typeof value !== 'object') return String(value)
  try {
    return JSON.stringify(snapshotValue(value))
  } catch {
    return String(value)
  }
}

/** A deep copy of maps and lists, safe to encode while the original goes on changing. */
export function snapshotValue(value: unknown): unknown {
  return copyValue(value, 0)
}

function copyValue(value: unknown, depth: number): unknown {
  if (isSequence(value)) {
    refuseEndlessNesting(depth)
    return [...value].map((item) => copyValue(item, depth + 1))
  }
  return isMap(value) ? copyEntries(value, depth) : value
}

function copyEntries(map: object, depth: number): Record<string, unknown> {
  const copy: Record<string, unknown> = {}
  try {
    refuseEndlessNesting(depth)
    for (const [key, value] of entriesOf(map)) copy[key] = copyValue(value, depth + 1)
  } catch {
    copy.snapshot_error = 'failed_to_snapshot_nested_map'
  }
  return copy
}

/** A structure that contains itself would otherwise be copied for ever. */
function refuseEndlessNesting(depth: number) {
  if (depth > LIMITS.depth) throw new RangeError('Nested too deeply')
}

function oneLine(text: string): string {
  return text.replace(/\s+/g, ' ').trim()
}

function isSequence(value: unknown): value is Iterable<unknown> {
  return Array.isArray(value) || value instanceof Set
}

/** Plain objects and maps; a date, an error or an instance of a class has a text form instead. */
function isMap(value: unknown): value is object {
  if (typeof value !== 'object' || value === null) return false
  const prototype = Object.getPrototypeOf(value)
  return value instanceof Map || prototype === null || prototype === Object.prototype
}

function entriesOf(map: object): [key: string, value: unknown][] {
  return map instanceof Map ? [...map].map(([key, value]) => [String(key), value]) : Object.entries(map)
}
