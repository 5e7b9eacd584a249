import { log } from '@/core/diagnostics/log'
import { decodeText, parseLink, withoutTrailingSlash } from '../links/parseLink'

/** What the developer's log says of links. Secrets in it are blacked out by the log itself. */

type Facts = Readonly<Record<string, unknown>>

let locationText = () => 'router=null'

/** Each line says where the reader is by now. */
export function tellRouterLocation(tell: () => string) {
  locationText = tell
}

export const mapText = (facts: Facts) =>
  `{${Object.entries(facts)
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => `${key}: ${value}`)
    .join(', ')}}`

export function printColdStartNavEvent(
  event: string,
  { url, route, extra = {} }: { url?: string; route?: string; extra?: Facts } = {},
) {
  if (!log.isEnabled) return
  log.debug(
    [
      `[KVNAV_COLD_START][URL] ${event}`,
      url !== undefined && `url=${url}`,
      route !== undefined && `route=${route}`,
      `routerLoc=${locationText()}`,
      Object.keys(extra).length > 0 && `extra=${mapText(extra)}`,
    ]
      .filter(Boolean)
      .join(' '),
  )
}

const affinityTest = '/elecciones-colombia-2026/afinidad-electoral'
const affinityMark = '[KV-AFINIDAD-2026] '

/** The affinity test of the elections is followed closely: its lines are found by their mark. */
export function isAffinityTest(urlOrRoute: string): boolean {
  const [, embedded] = /^\/render-web-view\/(.*)$/.exec(urlOrRoute.trim()) ?? []
  const link = parseLink(embedded === undefined ? urlOrRoute : (decodeText(embedded) ?? ''))
  return link !== undefined && withoutTrailingSlash(link.path.toLowerCase()) === affinityTest
}

export function affinityFlowLog(message: string, ...about: readonly string[]) {
  log.debug((about.some(isAffinityTest) ? affinityMark : '') + message)
}
