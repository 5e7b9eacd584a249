import { type Link, parseLink } from './parseLink'

const tracking = /^(?:utm_.*|source|medium|campaign|ref|origin)$/

/** The page itself, without the marks of those who sent the reader there. */
export function removeTrackingParameters(link: Link): Link {
  const names = [...link.query.keys()].filter((name) => tracking.test(name))
  if (names.length === 0) return link
  const url = new URL(link.text)
  for (const name of names) url.searchParams.delete(name)
  return parseLink(url.href) ?? link
}
