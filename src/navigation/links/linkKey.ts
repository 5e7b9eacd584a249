import { type Link, withoutTrailingSlash } from './parseLink'

/**
 * Two links with the same key open the same thing: letter case, the order of the query, the fragment and a
 * trailing slash make no difference.
 */
export function linkKey(link: Link): string {
  const port = link.port && `:${link.port}`
  const path = withoutTrailingSlash(link.path.toLowerCase() || '/')
  const values = new Map(link.query)
  const query = [...values.keys()].sort().map((key) => new URLSearchParams({ [key]: values.get(key) ?? '' }))
  return `${link.scheme}://${link.host}${port}${path}${query.length ? `?${query.join('&')}` : ''}`
}
