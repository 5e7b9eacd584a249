import { decodeText, withoutTrailingSlash } from './links/parseLink'
import { type Route, type RouteName, routeNamed, routes } from './routes'

/** An address inside the app, taken apart. */
export interface Place {
  route: Route
  /** Path and query as written in the address bar. */
  location: string
  path: string
  params: Record<string, string>
  query: Record<string, string>
}

/** Path and query of a location. One with a scheme or a host of its own is no place of the app. */
function parse(location: string) {
  if (!/^\/(?![/\\])/.test(location)) return undefined
  try {
    // Any address of the web will do: below a scheme of our own, Chrome finds no path before 130.
    const url = new URL(location, 'https://kovarelo.example')
    const path = url.pathname === '/index.html' ? '/' : url.pathname
    return { path, search: url.search, query: Object.fromEntries(url.searchParams) }
  } catch {
    return undefined
  }
}

function matchPath(template: string, path: string): Record<string, string> | undefined {
  const wanted = template.split('/')
  const given = path.split('/')
  if (wanted.length !== given.length) return undefined
  const params: Record<string, string> = {}
  for (const [index, part] of wanted.entries()) {
    const segment = given[index]!
    if (!part.startsWith(':')) {
      if (part !== segment) return undefined
    } else {
      if (!segment) return undefined
      params[part.slice(1)] = decodeText(segment) ?? segment
    }
  }
  return params
}

/** The screen that an address names, or nothing. The query never takes part in the choice. */
export function placeOf(location: string): Place | undefined {
  const address = parse(location)
  if (!address) return undefined
  const { search, query } = address
  const path = withoutTrailingSlash(address.path)
  for (const route of routes) {
    const params = matchPath(route.path, path)
    if (params) return { route, location: path + search, path, params, query }
  }
  return undefined
}

/** The address of a named screen, with its parameters encoded. */
export function locationOf(
  name: RouteName,
  params: Record<string, string | number> = {},
  query: Record<string, string | number | boolean | undefined> = {},
): string {
  const path = routeNamed(name).path.replace(/:(\w+)/g, (_, key: string) => {
    const value = params[key]
    if (value === undefined) throw new Error(`The address of "${name}" needs "${key}"`)
    return encodeURIComponent(value)
  })
  const pairs = Object.entries(query).filter((pair) => pair[1] !== undefined) as [string, string][]
  return pairs.length
    ? `${path}?${new URLSearchParams(pairs.map(([key, value]) => [key, `${value}`]))}`
    : path
}
