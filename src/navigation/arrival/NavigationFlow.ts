import type { ErrorReporter } from '@/core/diagnostics/reports/ErrorReporter'
import { hashSha256Hex } from '@/core/diagnostics/reports/hashSha256Hex'
import { routePathKey, routeQueryKeys } from '@/core/diagnostics/reports/routeKeys'
import { localIsoText } from '@/core/time/localIsoText'
import { bareHost, isExternalUrl, type OwnSite } from '../links/ownSite'
import type { Link } from '../links/parseLink'
import type { NavigationTarget } from '../links/targetLocation'
import { isAffinityTest } from './linkLog'

/** What a crash report says about the link that was being followed. */
const flowKeys = [
  'flow_id',
  'flow_type',
  'flow_source',
  'flow_source_detail',
  'flow_target',
  'flow_stage',
  'flow_started_at',
  'entry_url_host',
  'entry_url_path',
  'entry_url_hash',
  'flow_fallback_to_home',
  'flow_content_kind',
  'flow_content_id',
  'flow_content_section',
  'flow_content_url_hash',
  'flow_route_path',
  'flow_route_query_keys',
  'flow_block_reason',
  'flow_abort_reason',
  'flow_home_first_target',
  'flow_error_origin',
]

type Fields = Readonly<Record<string, unknown>>
type Reporter = Pick<ErrorReporter, 'applyContextKeys' | 'clearContextKeys' | 'logEventWithFields'>

/** Follows a link from its arrival to its screen, so that a crash on the way says how far it came. Nobody waits for it. */
export class NavigationFlow {
  private id: string | undefined
  /** A phone takes its time for each key: a later stage must not be overtaken by an earlier one. */
  private written: Promise<unknown> = Promise.resolve()

  constructor(
    private readonly reporter: Reporter,
    private readonly clock: () => number = Date.now,
    private readonly random: () => number = Math.random,
  ) {}

  start(link: Link | undefined, source: string, context: Fields) {
    const now = this.clock()
    this.id = `flow_navigation_${now}_${Math.floor(this.random() * 2 ** 32)}`
    const facts = {
      flow_id: this.id,
      flow_type: 'navigation',
      flow_source: source,
      flow_stage: 'url_received',
    }
    const entry = link && {
      entry_url_host: link.host,
      entry_url_path: routePathKey(link.path),
      entry_url_hash: hashSha256Hex(link.text).slice(0, 16),
    }
    const flow_started_at = localIsoText(now)
    this.write(() => this.reporter.clearContextKeys(flowKeys))
    this.write(() => this.reporter.applyContextKeys({ ...facts, flow_started_at, ...entry, ...context }))
    this.reporter.logEventWithFields('diagnostic_flow_started', { ...facts, ...context })
  }

  update(stage: string, fields: Fields = {}) {
    this.write(() => this.reporter.applyContextKeys({ flow_stage: stage, ...fields }))
  }

  /** For the stages with which a flow ends: they are events of their own. */
  announce(stage: string, fields: Fields = {}) {
    this.update(stage, fields)
    const facts = { flow_id: this.id, flow_stage: stage, ...fields }
    this.reporter.logEventWithFields('diagnostic_flow_update', facts)
  }

  private write(keys: () => Promise<void>) {
    this.written = this.written.then(keys, keys).catch(() => {})
  }
}

export function flowContentFields({
  kind,
  articleId,
  benefitId,
  challengeId,
  section,
  url,
}: NavigationTarget): Fields {
  return {
    flow_target: kind,
    flow_content_kind: kind,
    flow_content_id: challengeId || benefitId || articleId || undefined,
    flow_content_section: section || undefined,
    flow_content_url_hash: url ? hashSha256Hex(url) : undefined,
  }
}

export function routeFlowFields(route: string): Fields {
  return { flow_route_path: routePathKey(route), flow_route_query_keys: routeQueryKeys(route) }
}

/** How measurements group links. */
export function linkTypeLabel(link: Link, site: OwnSite): string {
  const path = link.path.toLowerCase()
  if (isAffinityTest(link.text)) return 'afinidad'
  if (isExternalUrl(link, site)) return 'external'
  if (/login|sesion/.test(path)) return 'auth'
  const club = site.clubDomain.replace(/\.[^.]*$/, '')
  if (path.includes('club') || (club !== '' && bareHost(link.host).includes(club))) return 'club'
  if (/buscar|search/.test(path)) return 'search'
  return path.split('/').filter(Boolean).length < 2 ? 'other' : 'content'
}
