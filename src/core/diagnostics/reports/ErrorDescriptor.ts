import type { ErrorOriginLayer, ErrorReportPolicy } from './reportWords'

export type { ErrorOriginLayer }

/**
 * What every reported failure says about itself: where it happened, what it cost the reader, who is
 * responsible and how it is to be reported. The values of the six lists are the texts that
 * leave the app with each report; dashboards read them, so they are fixed.
 */

export type ErrorUserImpact =
  | 'none'
  | 'degraded_experience'
  | 'content_not_loaded'
  | 'no_audio_list'
  | 'playback_failed'
  | 'navigation_blocked'
  | 'session_lost'
  | 'purchase_blocked'
  | 'startup_failed'
  | 'app_crash'

export type ErrorRecoveryState =
  | 'not_recovered'
  | 'recovered_with_cache'
  | 'recovered_with_retry'
  | 'recovered_with_fallback'
  | 'recovered_with_default'
  | 'user_retry_required'
  | 'not_applicable'

export type ErrorOwner =
  'app' | 'backend' | 'sdk' | 'platform' | 'content' | 'config' | 'network' | 'user' | 'unknown'

/** P0 is the gravest. */
export type ErrorSeverity = 'P0' | 'P1' | 'P2' | 'P3' | 'P4' | 'P5'

/** The version of the key names below; dashboards tell old reports from new ones by it. */
export const DIAGNOSTICS_SCHEMA_VERSION = '2'

export interface ErrorDescriptorFields {
  /** The functional area, lower snake case: "ads", "auth", "deep_link". */
  readonly feature: string
  readonly originLayer: ErrorOriginLayer
  /** The screen or component where it happened. */
  readonly screen?: string
  /** The operation within the feature, lower snake case: "banner_load". */
  readonly action?: string
  readonly endpointTemplate?: string
  readonly httpStatus?: number
  readonly requestId?: string
  readonly isRecovered?: boolean
  readonly userImpact?: ErrorUserImpact
  /** A stable lower snake-case code of the failure: "background_task_failed". */
  readonly failureReason?: string
  readonly recoveryState?: ErrorRecoveryState
  readonly owner?: ErrorOwner
  readonly severity?: ErrorSeverity
  readonly reportPolicy?: ErrorReportPolicy
  readonly suppressionReason?: string
  /** Further facts (ids, counts, flags), lower snake-case keys. */
  readonly context?: Readonly<Record<string, string>>
}

/** The keys of a report, in the order in which they are told, and the field that each tells. */
export const descriptorKeys = {
  feature: 'feature',
  origin_layer: 'originLayer',
  screen: 'screen',
  action: 'action',
  endpoint_template: 'endpointTemplate',
  http_status: 'httpStatus',
  request_id: 'requestId',
  is_recovered: 'isRecovered',
  user_impact: 'userImpact',
  failure_reason: 'failureReason',
  recovery_state: 'recoveryState',
  owner: 'owner',
  severity: 'severity',
  report_policy: 'reportPolicy',
  suppression_reason: 'suppressionReason',
} as const satisfies Record<string, keyof ErrorDescriptorFields>

export class ErrorDescriptor {
  readonly context: Readonly<Record<string, string>>

  constructor(readonly fields: ErrorDescriptorFields) {
    this.context = fields.context ?? {}
  }

  /** A field left out or given as undefined keeps its value. */
  copyWith(changes: Partial<ErrorDescriptorFields>): ErrorDescriptor {
    const given = Object.entries(changes).filter(([, value]) => value !== undefined)
    return new ErrorDescriptor({ ...this.fields, ...Object.fromEntries(given) })
  }

  /** The flat keys of a crash report. The context comes last: it may override a field. */
  toMap(): Record<string, string> {
    const told: Record<string, string> = { diagnostics_schema_version: DIAGNOSTICS_SCHEMA_VERSION }
    for (const [key, field] of Object.entries(descriptorKeys)) {
      const text = this.fields[field]?.toString().trim()
      if (text) told[key] = text
    }
    return { ...told, ...this.context }
  }
}
