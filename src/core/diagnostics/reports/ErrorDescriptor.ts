/**
 * What every reported failure says about itself: where it happened, what it cost the reader, who is
 * responsible and how it is to be reported. The values of the six enumerations are the texts that
 * leave the app with each report; dashboards read them, so they are fixed.
 */

export const ErrorOriginLayer = {
  ui: 'app_ui',
  domain: 'app_domain',
  data: 'app_data',
  nativeBridge: 'native_bridge',
  globalHandler: 'global_handler',
} as const
export type ErrorOriginLayer = ValueOf<typeof ErrorOriginLayer>

export const ErrorReportPolicy = {
  report: 'report',
  breadcrumbOnly: 'breadcrumb_only',
  drop: 'drop',
  dropDuplicate: 'drop_duplicate',
  sampled: 'sampled',
} as const
export type ErrorReportPolicy = ValueOf<typeof ErrorReportPolicy>

export const ErrorUserImpact = {
  none: 'none',
  degradedExperience: 'degraded_experience',
  contentNotLoaded: 'content_not_loaded',
  noAudioList: 'no_audio_list',
  playbackFailed: 'playback_failed',
  navigationBlocked: 'navigation_blocked',
  sessionLost: 'session_lost',
  purchaseBlocked: 'purchase_blocked',
  startupFailed: 'startup_failed',
  appCrash: 'app_crash',
} as const
export type ErrorUserImpact = ValueOf<typeof ErrorUserImpact>

export const ErrorRecoveryState = {
  notRecovered: 'not_recovered',
  recoveredWithCache: 'recovered_with_cache',
  recoveredWithRetry: 'recovered_with_retry',
  recoveredWithFallback: 'recovered_with_fallback',
  recoveredWithDefault: 'recovered_with_default',
  userRetryRequired: 'user_retry_required',
  notApplicable: 'not_applicable',
} as const
export type ErrorRecoveryState = ValueOf<typeof ErrorRecoveryState>

export const ErrorOwner = {
  app: 'app',
  backend: 'backend',
  sdk: 'sdk',
  platform: 'platform',
  content: 'content',
  config: 'config',
  network: 'network',
  user: 'user',
  unknown: 'unknown',
} as const
export type ErrorOwner = ValueOf<typeof ErrorOwner>

/** P0 is the gravest. */
export const ErrorSeverity = { p0: 'P0', p1: 'P1', p2: 'P2', p3: 'P3', p4: 'P4', p5: 'P5' } as const
export type ErrorSeverity = ValueOf<typeof ErrorSeverity>

type ValueOf<T> = T[keyof T]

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

/** A copy never changes where a failure happened or how it is reported: those stay the caller's word. */
type ReplaceableField =
  | 'action'
  | 'endpointTemplate'
  | 'requestId'
  | 'isRecovered'
  | 'userImpact'
  | 'failureReason'
  | 'recoveryState'
  | 'owner'
  | 'severity'
  | 'context'

export class ErrorDescriptor implements ErrorDescriptorFields {
  readonly feature: string
  readonly originLayer: ErrorOriginLayer
  readonly screen?: string
  readonly action?: string
  readonly endpointTemplate?: string
  readonly httpStatus?: number
  readonly requestId?: string
  readonly isRecovered?: boolean
  readonly userImpact?: ErrorUserImpact
  readonly failureReason?: string
  readonly recoveryState?: ErrorRecoveryState
  readonly owner?: ErrorOwner
  readonly severity?: ErrorSeverity
  readonly reportPolicy?: ErrorReportPolicy
  readonly suppressionReason?: string
  readonly context: Readonly<Record<string, string>>

  constructor(fields: ErrorDescriptorFields) {
    this.feature = fields.feature
    this.originLayer = fields.originLayer
    this.screen = fields.screen
    this.action = fields.action
    this.endpointTemplate = fields.endpointTemplate
    this.httpStatus = fields.httpStatus
    this.requestId = fields.requestId
    this.isRecovered = fields.isRecovered
    this.userImpact = fields.userImpact
    this.failureReason = fields.failureReason
    this.recoveryState = fields.recoveryState
    this.owner = fields.owner
    this.severity = fields.severity
    this.reportPolicy = fields.reportPolicy
    this.suppressionReason = fields.suppressionReason
    this.context = fields.context ?? {}
  }

  /** A field left out or given as undefined keeps its value. */
  copyWith(changes: Pick<ErrorDescriptorFields, ReplaceableField>): ErrorDescriptor {
    return new ErrorDescriptor({
      ...this,
      action: changes.action ?? this.action,
      endpointTemplate: changes.endpointTemplate ?? this.endpointTemplate,
      requestId: changes.requestId ?? this.requestId,
      isRecovered: changes.isRecovered ?? this.isRecovered,
      userImpact: changes.userImpact ?? this.userImpact,
      failureReason: changes.failureReason ?? this.failureReason,
      recoveryState: changes.recoveryState ?? this.recoveryState,
      owner: changes.owner ?? this.owner,
      severity: changes.severity ?? this.severity,
      context: changes.context ?? this.context,
    })
  }

  /** The flat keys of a crash report. The context comes last: it may override a field. */
  toMap(): Record<string, string> {
    const fields: [key: string, value: string | undefined][] = [
      ['diagnostics_schema_version', DIAGNOSTICS_SCHEMA_VERSION],
      ['feature', this.feature],
      ['origin_layer', this.originLayer],
      ['screen', this.screen || undefined],
      ['action', this.action || undefined],
      ['endpoint_template', this.endpointTemplate || undefined],
      ['http_status', this.httpStatus?.toString()],
      ['request_id', this.requestId || undefined],
      ['is_recovered', this.isRecovered?.toString()],
      ['user_impact', this.userImpact],
      ['failure_reason', this.failureReason?.trim() || undefined],
      ['recovery_state', this.recoveryState],
      ['owner', this.owner],
      ['severity', this.severity],
      ['report_policy', this.reportPolicy],
      ['suppression_reason', this.suppressionReason?.trim() || undefined],
    ]
    const present = fields.filter((field): field is [string, string] => field[1] !== undefined)
    return { ...Object.fromEntries(present), ...this.context }
  }
}
