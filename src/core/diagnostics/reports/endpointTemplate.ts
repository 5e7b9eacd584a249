import { redactForReport } from '../secrets/redact'

/** Addresses without what makes them personal: no ids, no query, no user information. */

const ID_SEGMENT = /^(\d+|[0-9a-f]{8,}|[0-9a-f-]{20,})$/

export function endpointTemplateOf(url: string | undefined): string | undefined {
  const text = url && redactForReport(url).trim()
  if (!text) return undefined
  const absolute = /^([a-z][a-z0-9+.-]*):\/\/([^/?#]+)([^?#]*)/i.exec(text)
  if (!absolute)
    return pathTemplate(text.replace(/^[a-z][a-z0-9+.-]*:|#.*$/gis, '').replace(/^\/\/[^/?]*/, ''))
  const [, scheme = '', authority = '', path = ''] = absolute
  const host = authority.replace(/^.*@/, '').replace(/:\d*$/, '')
  return `${scheme.toLowerCase()}://${host.toLowerCase()}${pathTemplate(path)}`
}

export function pathTemplate(path: string): string {
  const [beforeQuery = ''] = path.trim().split('?', 1)
  const segments = beforeQuery.split('/').filter((segment) => segment !== '')
  return `/${segments.map(segmentTemplate).join('/')}`
}

function segmentTemplate(segment: string): string {
  const text = segment.toLowerCase()
  return ID_SEGMENT.test(text) ? ':id' : text
}
