import { isBlockedKey } from '../reports/contextSanitising'
import { redactForReport } from '../secrets/redact'

/** The measuring service takes five attributes; these are worth the most, in this order. */
const PRIORITY = [
  'operation_result',
  'request_status',
  'error_type',
  'endpoint_category',
  'endpoint_name',
  'startup_path',
  'user_type',
  'release_channel',
  'platform',
  'navigation_source',
  'app_section',
  'from',
  'to',
  'source',
  'link_type',
  'host',
  'route_group',
  'app_flavor',
  'cache_hit',
]
const NEVER_SENT = ['app_version', 'request_id']
const LIMITS = { attributes: 5, key: 32, value: 100 }

export function sanitizeTraceAttributes(
  attributes: Readonly<Record<string, string>>,
): Record<string, string> {
  const clean = new Map<string, string>()
  for (const [rawKey, value] of Object.entries(attributes)) {
    const key = sanitizeAttributeKey(rawKey)
    if (key === '' || NEVER_SENT.includes(key) || isBlockedKey(key) || clean.has(key)) continue
    clean.set(key, redactForReport(value).slice(0, LIMITS.value))
  }
  const ranked = [...PRIORITY.filter((key) => clean.has(key)), ...clean.keys()]
  const chosen = [...new Set(ranked)].slice(0, LIMITS.attributes)
  return Object.fromEntries(chosen.map((key) => [key, clean.get(key) ?? '']))
}

function sanitizeAttributeKey(key: string): string {
  return key
    .toLowerCase()
    .replaceAll(' ', '_')
    .replace(/[^a-z0-9_]/g, '')
    .replace(/^_+/, '')
    .slice(0, LIMITS.key)
}
