import { linkKey } from '../links/linkKey'
import { parseLink } from '../links/parseLink'
import { type Place, placeOf } from '../location'

/** Where the reader came from, and when, makes no other place of it. */
const circumstances = /^(?:isFrom.*|imageUrl|return.*|_dlv|fromDeepLink)$/

export function isSamePlace(one: string, other: string): boolean {
  const [here, there] = [placeOf(one), placeOf(other)]
  return here !== undefined && there !== undefined && placeKey(here) === placeKey(there)
}

function placeKey({ route, params, query }: Place): string {
  const page = params.url && parseLink(params.url)
  const facts = Object.entries(query).filter(([name, value]) => value !== '' && !circumstances.test(name))
  return JSON.stringify([route.name, page ? linkKey(page) : params, facts.sort()])
}
