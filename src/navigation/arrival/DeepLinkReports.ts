import { log } from '@/core/diagnostics/log'
import { ErrorDescriptor } from '@/core/diagnostics/reports/ErrorDescriptor'
import type { ErrorReporter } from '@/core/diagnostics/reports/ErrorReporter'
import { endpointTemplateOf } from '@/core/diagnostics/reports/endpointTemplate'
import { linkFields, putRouteFields, putUrlFields } from '../links/linkFields'
import { linkTargetKind } from '../links/linkTargetKind'
import type { OwnSite } from '../links/ownSite'
import { type Link, parseLink } from '../links/parseLink'
import { mapText } from './linkLog'

type Facts = Readonly<Record<string, unknown>>

interface Failure {
  operation: string
  message: string
  link?: Link
  source?: string
  /** Where the reader was led instead. */
  fallbackRoute?: string
  route?: string
  /** Where the link was to lead, when not even the last resort could be reached. */
  originalRoute?: string
  isRecovered?: boolean
}

/** What the handler of links tells of its work: lines for developers, breadcrumbs, failures. */
export class DeepLinkReports {
  constructor(
    private readonly reporter: Pick<ErrorReporter, 'recordError' | 'logEventWithFields'>,
    private readonly site: OwnSite,
    /** The state of the handler, and where the reader is. */
    private readonly state: () => { flags: Facts; location: string },
  ) {}

  trace(step: string, { link, ...extra }: { link?: Link } & Facts = {}) {
    if (!log.isEnabled) return
    const line = [`[KVNAV_COLD_START][DL] ${step}`, link && `uri=${link.text}`]
    const flags = Object.entries(this.state().flags).map(([name, value]) => `${name}=${value}`)
    const rest = Object.keys(extra).length > 0 && `extra=${mapText(extra)}`
    log.debug([...line, ...flags, rest].filter(Boolean).join(' '))
  }

  note(message: string, link?: Link, fields: Facts = {}) {
    this.reporter.logEventWithFields(`KVNAV DL: ${message}`, { ...(link && linkFields(link)), ...fields })
  }

  async reportDeepLinkError(error: unknown, failure: Failure): Promise<void> {
    const { operation, message, link, route, isRecovered = false } = failure
    const context = this.contextOf(failure)
    this.note('error context', link, { recovered: isRecovered, ...context })
    const descriptor = new ErrorDescriptor({
      feature: 'deep_link',
      originLayer: 'app_domain',
      action: operation,
      endpointTemplate: endpointTemplateOf(link?.text ?? route),
      isRecovered,
      userImpact: isRecovered ? 'degraded_experience' : 'navigation_blocked',
      failureReason: operation,
      recoveryState: isRecovered ? 'recovered_with_fallback' : 'not_recovered',
      owner: 'app',
      severity: isRecovered ? 'P3' : 'P2',
      context,
    })
    await this.reporter.recordError(error, descriptor, { reason: message })
  }

  private contextOf(failure: Failure): Record<string, string> {
    const { operation, link, source, route, fallbackRoute, originalRoute } = failure
    const { flags, location } = this.state()
    const context: Record<string, string> = { deep_link_action: operation }
    for (const [name, value] of Object.entries(flags)) context[name] = `${value}`
    if (source) Object.assign(context, { source, deep_link_source: source })
    if (link) {
      putUrlFields(context, 'deep_link', link)
      context.deep_link_target = linkTargetKind(link, this.site)
    }
    if (route) putRouteFields(context, 'route', route)
    const here = parseLink(location)
    if (here) putUrlFields(context, 'current_route', here, false)
    if (fallbackRoute) {
      context.fallback_attempted = 'true'
      putRouteFields(context, 'fallback_route', fallbackRoute)
    }
    if (originalRoute) context.original_route_path = endpointTemplateOf(originalRoute) ?? ''
    return context
  }
}
