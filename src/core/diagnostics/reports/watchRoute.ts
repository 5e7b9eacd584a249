import { reaction } from 'mobx'
import { log } from '../log'
import type { StartupSession } from '../startup/StartupSession'
import type { ErrorReporter } from './ErrorReporter'
import { routePathKey, routeQueryKeys } from './routeKeys'

/** How the reader came to where they are. */
interface NavigationSource {
  readonly sessionId?: string
  readonly source?: string
}

interface RouteContext {
  /** Path and query: "/home?section=deportes". Observable. */
  readonly router: { readonly location: string }
  readonly reporter: ErrorReporter
  readonly startup: StartupSession
  readonly navigation: () => NavigationSource
  /** Which content a location shows; empty when it shows none that is known. */
  readonly contentOf: (location: string) => Readonly<Record<string, string>>
}

const CONTENT_KEYS = ['content_kind', 'content_id', 'content_host', 'content_url_hash', 'content_route_path']

/** Keeps every crash report told of where the reader is and came from. */
export function watchRoute({ router, reporter, startup, navigation, contentOf }: RouteContext) {
  /** A key without a value is emptied: the previous route's value would be a false trail. */
  const replaceKeys = async (
    keys: readonly string[],
    values: Readonly<Record<string, string | undefined>>,
  ) => {
    await reporter.clearContextKeys(keys.filter((key) => !values[key]))
    await reporter.applyContextKeys(values)
  }

  const tell = async (
    location: string,
    previous: string | undefined,
    { sessionId, source }: NavigationSource,
  ) => {
    const route = {
      current_route_path: routePathKey(location),
      current_route_query_keys: routeQueryKeys(location),
      previous_route_path: previous && routePathKey(previous),
      previous_route_query_keys: previous && routeQueryKeys(previous),
      nav_session_id: sessionId || undefined,
      nav_source: source || undefined,
    }
    await replaceKeys(Object.keys(route), route)
    await replaceKeys(CONTENT_KEYS, contentOf(location))
    reporter.logEventWithFields('runtime_route_change', { ...route, flow_id: reporter.contextKey('flow_id') })
    await startup.recordFirstRoute(location, source)
  }

  // One change after the other: the reader can be faster than the crash-report service.
  let lastChange: Promise<void> = Promise.resolve()
  const follow = (location: string, previous: string | undefined) => {
    const way = navigation()
    lastChange = lastChange
      .then(() => tell(location, previous, way))
      .catch((error) => log.debug(`The route is not told: ${error}`))
  }
  reaction(() => router.location, follow, { fireImmediately: true })
}
