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

interface RouteContextSources {
  readonly reporter: ErrorReporter
  readonly startup: StartupSession
  readonly navigation: () => NavigationSource
  /** Which content a location shows; empty when it shows none that is known. */
  readonly contentOf: (location: string) => Readonly<Record<string, string>>
}

const CONTENT_KEYS = ['content_kind', 'content_id', 'content_host', 'content_url_hash', 'content_route_path']

/** Keeps every crash report told of where the reader is and came from. */
export class RouteContextObserver {
  /** One change after the other: the reader can be faster than the crash-report service. */
  private lastChange: Promise<void> = Promise.resolve()

  constructor(private readonly sources: RouteContextSources) {}

  /** The router's location, path and query, is observable: "/home?section=deportes". */
  attach(router: { readonly location: string }) {
    reaction(() => router.location, this.onRouteChanged, { fireImmediately: true })
  }

  private readonly onRouteChanged = (location: string, previous: string | undefined) => {
    const navigation = this.sources.navigation()
    this.lastChange = this.lastChange
      .then(() => this.tell(location, previous, navigation))
      .catch((error) => log.debug(`RouteContextObserver: Error: ${error}`))
  }

  private async tell(
    location: string,
    previous: string | undefined,
    { sessionId, source }: NavigationSource,
  ) {
    const { reporter, startup } = this.sources
    const route = {
      current_route_path: routePathKey(location),
      current_route_query_keys: routeQueryKeys(location),
      previous_route_path: previous && routePathKey(previous),
      previous_route_query_keys: previous && routeQueryKeys(previous),
      nav_session_id: sessionId || undefined,
      nav_source: source || undefined,
    }
    await this.replaceKeys(Object.keys(route), route)
    await this.replaceKeys(CONTENT_KEYS, this.sources.contentOf(location))
    reporter.logEventWithFields('runtime_route_change', { ...route, flow_id: reporter.contextKey('flow_id') })
    await startup.recordFirstRoute(location, source)
  }

  /** A key without a value is emptied: the previous route's value would be a false trail. */
  private async replaceKeys(keys: readonly string[], values: Readonly<Record<string, string | undefined>>) {
    await this.sources.reporter.clearContextKeys(keys.filter((key) => !values[key]))
    await this.sources.reporter.applyContextKeys(values)
  }
}
