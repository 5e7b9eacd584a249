import { decodeText } from './links/parseLink'
import { type Place, placeOf } from './location'

export const home = '/home'

/** What the app adds to the route table. */
export interface RouterRules {
  /** Where a place leads instead for this reader, at this moment. */
  redirect?(place: Place): string | undefined
  /** Where a location leads that names no screen. */
  recover?(location: string): string
  /** Whether an address from outside may show this web page inside the app. */
  mayShowFromOutside?(embedded: string): boolean
}

const redirectLimit = 5

/** The location at which a reader truly lands; the home when there is no better one. */
export function landingLocation(
  asked: string,
  extra: unknown,
  rules: RouterRules,
  isFromOutside = false,
): string {
  let location = isFromOutside ? withoutForeignAddresses(asked, rules) : asked
  for (let step = 0; step < redirectLimit; step++) {
    const place = placeOf(location)
    if (place && !canOpen(place, extra)) return home
    if (place?.params.url && isFromOutside && rules.mayShowFromOutside?.(place.params.url) === false)
      return home
    const next = place ? rules.redirect?.(place) : (rules.recover?.(location) ?? home)
    if (next === undefined) return location
    location = next
  }
  return home
}

/** What a screen would show, or ask somebody's server for. */
const addressesInQuery = ['returnUrl', 'imageUrl']

function withoutForeignAddresses(location: string, { mayShowFromOutside }: RouterRules): string {
  const [path = '', query = ''] = location.split(/\?(.*)/s)
  const parameters = [...new URLSearchParams(query)]
  const kept = parameters.filter(
    ([name, value]) => !addressesInQuery.includes(name) || mayShowFromOutside?.(value) !== false,
  )
  if (kept.length === parameters.length) return location
  return kept.length > 0 ? `${path}?${new URLSearchParams(kept)}` : path
}

const isWholeNumber = (text: string) => /^\d{1,15}$/.test(text)

const parameterRules: Record<string, (value: string) => boolean> = {
  idArticle: isWholeNumber,
  idBenefit: isWholeNumber,
  url: mayNameWebPage,
}

/** Whether the screen can do with what the place brings along. */
export function canOpen({ route, params, query }: Place, extra: unknown): boolean {
  if (Object.entries(params).some(([name, value]) => parameterRules[name]?.(value) === false)) return false
  if (!route.needsExtra || extra !== undefined) return true
  return typeof route.needsExtra === 'string' && Boolean(query[route.needsExtra])
}

/** A web page or a bare path of the site, encoded once or twice; no other scheme. */
function mayNameWebPage(delivered: string): boolean {
  return [delivered, decodeText(delivered) ?? ''].every((text) => {
    // Browsers pass over control characters inside a scheme.
    // biome-ignore lint/suspicious/noControlCharactersInRegex: they are what is taken out
    const scheme = /^([a-z][a-z0-9+.-]*):/i.exec(text.replace(/[\u0000-\u0020]/g, ''))?.[1]?.toLowerCase()
    return scheme === undefined || scheme === 'http' || scheme === 'https'
  })
}
