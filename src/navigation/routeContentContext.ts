import { embeddedUrlContentContext } from '@/core/diagnostics/reports/routeKeys'
import { placeOf } from './location'
import { home } from './placeRules'

type ContentContext = Readonly<Record<string, string>>

const numbered = [
  ['/home/article-detail/', 'article'],
  ['/detail-benefit-view/', 'club_benefit'],
  ['/detail-challenge-view/', 'club_challenge'],
] as const

const embedded = [
  ['/pdf-viewer-view/', 'pdf'],
  ['/render-web-view/', 'web_view'],
] as const

/** Which content a location shows, for crash reports; empty when it shows none that is known. */
export function routeContentContext(location: string): ContentContext {
  const path = location.replace(/[?#].*$/s, '').trim() || '/'
  for (const [prefix, content_kind] of numbered) {
    const [content_id] = path.startsWith(prefix) ? (/^\d+/.exec(path.slice(prefix.length)) ?? []) : []
    if (content_id) return { content_kind, content_id, content_route_path: path }
  }
  for (const [prefix, kind] of embedded) {
    if (path.startsWith(prefix)) return embeddedUrlContentContext(path, kind, prefix)
  }
  const section = path === home ? placeOf(location)?.query.section : undefined
  return section ? { content_kind: 'home_section', content_id: section, content_route_path: path } : {}
}
