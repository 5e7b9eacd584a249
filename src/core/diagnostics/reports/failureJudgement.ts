import { normaliseRequestId } from './contextSanitising'
import type { ErrorDescriptor } from './ErrorDescriptor'
import { endpointTemplateOf } from './endpointTemplate'
import { enumText, parseEnumText } from './enumText'
import { combinedErrorText, isEffectivelyFatal, isPlatformViewLayoutError } from './errorClassification'
import { fingerprintOf } from './errorFingerprint'
import { fatalDowngradeMarkers, nonFatalMarkers } from './errorMarkers'
import { ErrorOriginLayer, ErrorReportPolicy } from './reportWords'
import { firstMatchingMarker } from './serverPhrases'

export interface ReportedFailure {
  readonly error: unknown
  readonly descriptor: ErrorDescriptor
  readonly reason: string
  readonly stack: string
  readonly requestedFatal: boolean
}

/** What the reporter has to know before it decides between report, breadcrumb and silence. */
export interface Judgement {
  /** The descriptor with its request fields in order, and corrected for known platform failures. */
  readonly descriptor: ErrorDescriptor
  readonly effectiveFatal: boolean
  /** The mark by which the failure is recognised as noise of network or platform. */
  readonly noiseMarker: string | undefined
  /** The mark of a platform failure that is never a crash of the app. */
  readonly downgradeMarker: string | undefined
  readonly fingerprint: string
  readonly policy: ErrorReportPolicy
}

export const SAMPLE_RATE_PERCENT = 10
const LAYOUT_FAILURE = 'platform_view_layout_scheduler_error'

export function judgeFailure(reported: ReportedFailure): Judgement {
  const { error, reason, stack } = reported
  const isLayoutFailure = isPlatformViewLayoutError({ ...reported, keys: reported.descriptor.toMap() })
  const described = isLayoutFailure ? asLayoutFailure(reported.descriptor) : reported.descriptor
  const descriptor = described.copyWith({
    endpointTemplate: endpointTemplateOf(described.fields.endpointTemplate),
    requestId: normaliseRequestId(described.fields.requestId),
  })

  const failure = { error, reason, stack, keys: descriptor.toMap() }
  const text = combinedErrorText(failure)
  const downgradeMarker = firstMatchingMarker(text, fatalDowngradeMarkers)
  return {
    descriptor,
    effectiveFatal: reported.requestedFatal && !isLayoutFailure && isEffectivelyFatal(failure),
    noiseMarker: firstMatchingMarker(text, nonFatalMarkers),
    downgradeMarker: downgradeMarker ?? (isLayoutFailure ? LAYOUT_FAILURE : undefined),
    fingerprint: fingerprintOf({ descriptor, error, reason, stack }),
    policy:
      descriptor.fields.reportPolicy ??
      parseEnumText(descriptor.context.report_policy, ErrorReportPolicy) ??
      'report',
  }
}

function asLayoutFailure(descriptor: ErrorDescriptor): ErrorDescriptor {
  return descriptor.copyWith({
    context: { ...descriptor.context, platform_view_error_family: 'layout_scheduler' },
    userImpact: 'degraded_experience',
    failureReason: LAYOUT_FAILURE,
    recoveryState: 'recovered_with_fallback',
    owner: 'platform',
    severity: 'P3',
    isRecovered: true,
  })
}

/** For the log, in the names of the code. */
export function verdictOf({ descriptor, policy }: Judgement): string {
  const layer = enumText('ErrorOriginLayer', ErrorOriginLayer, descriptor.fields.originLayer)
  return `${layer} ${enumText('ErrorReportPolicy', ErrorReportPolicy, policy)}`
}

/** Decided by the fingerprint, so that a failure is in or out of the sample for every reader. */
export function isInSample(fingerprint: string): boolean {
  const start = fingerprint.slice(0, 8)
  return !/^[0-9a-f]{8}$/.test(start) || Number.parseInt(start, 16) % 100 < SAMPLE_RATE_PERCENT
}
