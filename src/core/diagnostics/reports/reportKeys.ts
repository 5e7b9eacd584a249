import { contextKeyValues } from './contextSanitising'
import { failureReasonForMarker } from './errorMarkers'
import type { Judgement, ReportedFailure } from './failureJudgement'

/** The keys of one crash report. A later entry wins over an earlier one of the same name. */
export function reportKeys(
  { reason, requestedFatal }: Pick<ReportedFailure, 'reason' | 'requestedFatal'>,
  { descriptor, effectiveFatal, downgradeMarker, fingerprint, policy }: Judgement,
  buildKeys: Readonly<Record<string, string>>,
): Record<string, string> {
  const markerReason = downgradeMarker && failureReasonForMarker(downgradeMarker)
  return {
    error_reason: reason,
    error_fingerprint: fingerprint,
    ...buildKeys,
    // What the descriptor leaves open
    user_impact: effectiveFatal ? 'app_crash' : 'degraded_experience',
    recovery_state: descriptor.fields.isRecovered ? 'recovered_with_fallback' : 'not_recovered',
    owner: 'unknown',
    severity: effectiveFatal ? 'P0' : 'P3',
    ...(markerReason && { failure_reason: markerReason }),
    ...descriptor.copyWith({ context: contextKeyValues(descriptor.context) }).toMap(),
    requested_fatal: String(requestedFatal),
    effective_fatal: String(effectiveFatal),
    report_policy: policy === 'sampled' ? policy : 'report',
    ...(downgradeMarker && { fatal_downgrade_marker: downgradeMarker }),
  }
}
