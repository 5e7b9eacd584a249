import { redactForReport } from '@/core/diagnostics/secrets/redact'

export interface PerformanceEndpointInfo {
  readonly category: string
  readonly name: string
}

interface Rule extends PerformanceEndpointInfo {
  readonly words: readonly string[]
}

/** Tried in this order; the first rule with a word in the host or path decides. */
const rules: readonly Rule[] = [
  { category: 'media', name: 'pressreader', words: ['pressreader'] },
  { category: 'media', name: 'unknown', words: ['googlevideo', '/video', '/audio', '/image', '/imagen'] },
  {
    category: 'ads',
    name: 'unknown',
    words: ['adserver', '/ads', '/ad/', 'doubleclick', 'googlesyndication'],
  },
  {
    category: 'analytics',
    name: 'unknown',
    words: ['analytics', '/track', 'permutive', 'marfeel', 'clarity', 'metrics'],
  },
  { category: 'preferences', name: 'preferences', words: ['preferences', 'preferencias'] },
  {
    category: 'user',
    name: 'user_bar',
    words: ['user-bar', 'userbar', '/user/', '/users/', '/profile', '/perfil'],
  },
  {
    category: 'auth',
    name: 'auth_refresh',
    words: ['auth', 'login', 'logout', 'token', 'verifyjwt', 'session', 'sso'],
  },
  { category: 'content', name: 'home_feed', words: ['/home', 'home/', '/feed', 'feeds/home', '/portada'] },
  { category: 'content', name: 'article_modules', words: ['module', 'modules', 'modulos', 'free-html'] },
  { category: 'content', name: 'article_detail', words: ['article', 'articulo', 'noticia', '/contenido/'] },
  { category: 'content', name: 'unknown', words: ['content', 'contenido'] },
]

/** What kind of endpoint an address is, for the statistics of requests. */
export function classifyEndpoint(url: string, siteDomain: string): PerformanceEndpointInfo {
  const host = hostOf(url)
  const path = parsed(url)?.pathname ?? ''
  const text = `${host} ${path.toLowerCase()}`
  const rule = rules.find(({ words }) => words.some((word) => text.includes(word)))
  if (rule) return { category: rule.category, name: rule.name }
  const isOwnSite = siteDomain !== '' && host.endsWith(siteDomain.toLowerCase())
  return { category: isOwnSite ? 'content' : 'other', name: 'unknown' }
}

function parsed(url: string): URL | undefined {
  try {
    return new URL(url)
  } catch {
    return undefined
  }
}

export const hostOf = (url: string) => parsed(url)?.hostname.toLowerCase() ?? ''

/** The address without user information, query, fragment and whatever in its path is somebody's own. */
export function cleanMetricUrl(url: string): string {
  const redacted = redactForReport(url)
  const { protocol, host, pathname } = parsed(redacted) ?? {}
  const address = host ? `${protocol}//${host}${pathname}` : redacted.replace(/[?#].*/s, '')
  return address.replace(/\[(\w+)\]/g, ':$1')
}

/** True when the host is one of the list or a subdomain of one. The list's letter case doesn't matter. */
export function isListedHost(host: string, hosts: readonly string[]): boolean {
  return host !== '' && hosts.some((listed) => `.${host}`.endsWith(`.${listed.toLowerCase()}`))
}
