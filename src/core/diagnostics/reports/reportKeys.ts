import type { CrashReport } from '@/platform/crashReports/CrashReportSink'
import { contextKeyValues } from './contextSanitising'
import { descriptorKeys } from './ErrorDescriptor'
import { failureReasonForMarker } from './errorMarkers'
import type { Judgement, ReportedFailure } from './failureJudgement'

/** What one crash report says of itself. A later entry wins over an earlier one of the same name. */
export function reportKeys(
  { reason, requestedFatal }: Pick<ReportedFailure, 'reason' | 'requestedFatal'>,
  { descriptor, effectiveFatal, downgradeMarker, fingerprint, policy }: Judgement,
  buildKeys: Readonly<Record<string, string>>,
): Pick<CrashReport, 'keys' | 'details'> {
  const markerReason = downgradeMarker && failureReasonForMarker(downgradeMarker)
  const context = Object.entries(contextKeyValues(descriptor.context))
  // The context may know better than the fields.
  const named = context.filter(([key]) => key in descriptorKeys)
  const keys = {
    error_reason: reason,
    error_fingerprint: fingerprint,
    ...buildKeys,
    // What the descriptor leaves open
    user_impact: effectiveFatal ? 'app_crash' : 'degraded_experience',
    recovery_state: descriptor.fields.isRecovered ? 'recovered_with_fallback' : 'not_recovered',
    owner: 'unknown',
    severity: effectiveFatal ? 'P0' : 'P3',
    ...(markerReason && { failure_reason: markerReason }),
    ...descriptor.copyWith({ context: Object.fromEntries(named) }).toMap(),
    requested_fatal: String(requestedFatal),
    effective_fatal: String(effectiveFatal),
    report_policy: policy === 'sampled' ? policy : 'report',
    ...(downgradeMarker && { fatal_downgrade_marker: downgradeMarker }),
  }
  return { keys, details: Object.fromEntries(context.filter(([key]) => !(key in keys))) }
}
