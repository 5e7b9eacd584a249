import { leftCookie } from './siteReader'

/**
 * Nobody can see who has written a cookie, and others behind our host name can write them as well. So of two with one name
 * none counts; only the mark of a sign-out always does, or a second one would undo it.
 */
export function soleCookies(cookies: string): string {
  // What is empty is as good as absent.
  const pairs = [...new Set(cookies.split(/; */))].filter((pair) => !/^[^=]*=?$/.test(pair))
  const nameOf = (pair: string) => pair.split('=', 1)[0]!.trim()
  const counts = new Map<string, number>()
  for (const name of pairs.map(nameOf)) counts.set(name, (counts.get(name) ?? 0) + 1)
  return pairs.filter((pair) => nameOf(pair) === leftCookie || counts.get(nameOf(pair)) === 1).join('; ')
}
