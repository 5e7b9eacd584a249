import { hashSha256Hex } from './hashSha256Hex'

/** The routes whose path holds a whole address; nothing of it but its host may be told. */
const EMBEDDED_ADDRESS_ROUTES = ['/render-web-view/', '/pdf-viewer-view/']

/** The path of a location as a report may carry it. */
export function routePathKey(location: string): string {
  const path = location.replace(/[?#].*$/s, '').trim() || '/'
  const route = EMBEDDED_ADDRESS_ROUTES.find((prefix) => path.startsWith(prefix))
  return route ? route.slice(0, -1) : path
}

/** The names of a location's query parameters, never their values: "a,b". */
export function routeQueryKeys(location: string): string {
  const query = /\?([^#]*)/.exec(location)?.[1] ?? ''
  const names = new Set([...new URLSearchParams(query).keys()].map((name) => name.trim()))
  names.delete('')
  return [...names].sort().join(',')
}

/** What a route shows whose path holds the address of a page or a document. */
export function embeddedUrlContentContext(
  path: string,
  kind: string,
  prefix: string,
): Record<string, string> {
  const route = { content_kind: kind, content_route_path: prefix.replace(/\/$/, '') }
  try {
    const url = decodeURIComponent(path.slice(prefix.length))
    const content_url_hash = hashSha256Hex(url).slice(0, 32)
    return { ...route, content_host: hostOf(url), content_url_hash }
  } catch {
    return route
  }
}

function hostOf(url: string): string {
  const authority = /^[a-z][a-z0-9+.-]*:\/\/([^/?#]*)/i.exec(url)?.[1] ?? ''
  return authority.replace(/^.*@/, '').replace(/:\d*$/, '').toLowerCase() || 'unknown'
}
