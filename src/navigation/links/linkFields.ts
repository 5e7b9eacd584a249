import { endpointTemplateOf } from '@/core/diagnostics/reports/endpointTemplate'
import { hashSha256Hex } from '@/core/diagnostics/reports/hashSha256Hex'
import { redactSecrets } from '@/core/diagnostics/secrets/redact'
import { isSensitiveParameter } from '@/core/diagnostics/secrets/sensitiveNames'
import { type Link, parseLink } from './parseLink'

type Fields = Record<string, string>

const namedKeys = 12
const longest = 160

function compactDiagnosticText(text: string): string {
  return text.replace(/\s+/g, ' ').trim().slice(0, longest)
}

/** Which query keys a link has: "id,utm_source,redacted_2". */
export function queryKeysSummary(link: Link): string {
  const keys = [...new Set(link.query.keys())].map((key) => key.trim().toLowerCase()).filter(Boolean)
  const named = keys.filter((key) => !isSensitiveParameter(key)).sort()
  const redacted = keys.length - named.length
  const summary = named.slice(0, namedKeys)
  if (named.length > namedKeys) summary.push(`more_${named.length - namedKeys}`)
  if (redacted > 0) summary.push(`redacted_${redacted}`)
  return compactDiagnosticText(summary.join(',')) || 'none'
}

export function linkFields(link: Link): Fields {
  return { url: redactSecrets(link.text), query_keys: queryKeysSummary(link) }
}

const shortHash = (text: string) => hashSha256Hex(text).slice(0, 16)

export function putRouteFields(fields: Fields, prefix: string, route: string) {
  const link = parseLink(route)
  fields[`${prefix}_path`] = compactDiagnosticText(endpointTemplateOf(route) ?? '')
  if (link) fields[`${prefix}_query_keys`] = queryKeysSummary(link)
  fields[`${prefix}_url_hash`] = shortHash(route)
}

export function putUrlFields(fields: Fields, prefix: string, link: Link, withHash = true) {
  const put = (name: string, value: string) => {
    fields[`${prefix}_${name}`] = compactDiagnosticText(value)
  }
  put('scheme', link.scheme)
  if (link.host !== '') put('host', link.host)
  put('path', endpointTemplateOf(link.path) ?? (link.path || '/'))
  put('endpoint', endpointTemplateOf(link.text) ?? link.path)
  put('query_keys', queryKeysSummary(link))
  if (withHash) put('url_hash', shortHash(link.text))
}
